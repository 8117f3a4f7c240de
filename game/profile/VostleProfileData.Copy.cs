/*
 * Covers two ways in which a record comes about other than by play: as a partial copy for
 * statistics, and from JSON. The copy is filled field by field and takes nothing from
 * CoreProfileData, such as guid or revision, so it can't stand in for a save. On loading, the
 * serializer calls one hook before it fills the fields and one after, and the pair finds out
 * whether a key was missing.
 */
using System.Text.Json.Serialization;

namespace Vostle;

public sealed partial class VostleProfileData : IJsonOnDeserializing, IJsonOnDeserialized
{
    /// <summary>
    /// Must be written out, since the copy constructor below keeps the compiler from supplying one,
    /// and ProfileModel needs it for its new() constraint.
    /// </summary>
    public VostleProfileData() { }

    /// <summary>A snapshot for statistics: what they don't read keeps its default.</summary>
    public VostleProfileData(VostleProfileData b)
    {
        gold = b.gold;
        gems = b.gems;
        last_created_character_id = b.last_created_character_id;
        last_researched_formation_idx = b.last_researched_formation_idx;
        last_checkin_time = b.last_checkin_time;
        last_visited_map_idx = b.last_visited_map_idx;
        active_party_id = b.active_party_id;
        num_characters_consumed = b.num_characters_consumed;
        has_checked_for_initial_cloud_save = b.has_checked_for_initial_cloud_save;
        apothecary_start_time = b.apothecary_start_time;
        most_gold_held = b.most_gold_held;
        total_gold_acquired = b.total_gold_acquired;
        most_active_formations = b.most_active_formations;
        num_characters_captured = b.num_characters_captured;
        num_character_level_events = b.num_character_level_events;
        num_stickers_peeled = b.num_stickers_peeled;
        highest_level_achieved = b.highest_level_achieved;
        highest_common_level_achieved = b.highest_common_level_achieved;
        highest_rare_level_achieved = b.highest_rare_level_achieved;
        highest_epic_level_achieved = b.highest_epic_level_achieved;
        highest_legendary_level_achieved = b.highest_legendary_level_achieved;
        highest_master_level_achieved = b.highest_master_level_achieved;
        num_characters_reached_sixty = b.num_characters_reached_sixty;
        num_trait_level_events = b.num_trait_level_events;
        num_characters_sold = b.num_characters_sold;
        num_items_used = b.num_items_used;
        total_num_taps = b.total_num_taps;
        time_spent_at_6x = b.time_spent_at_6x;
        num_characters_killed = b.num_characters_killed;
        num_bosses_killed = b.num_bosses_killed;
        total_num_maps_travelled = b.total_num_maps_travelled;
        total_num_outposts_travelled = b.total_num_outposts_travelled;
        // New lists with new entries: sharing the list would let later changes in the live record
        // show up in the snapshot.
        achievement_levels = [.. b.achievement_levels.Select(record => new AchievementRecord(record))];
        daily_achievement_defs = [.. b.daily_achievement_defs.Select(def => new DailyAchievementDef(def))];
        has_redeemed_meta_daily = b.has_redeemed_meta_daily;
        next_daily_refresh_time = b.next_daily_refresh_time;
        meta_daily_gem_reward = b.meta_daily_gem_reward;
        meta_daily_gold_reward = b.meta_daily_gold_reward;
        last_sticker_gem_time = b.last_sticker_gem_time;
        cloud_save_enabled = b.cloud_save_enabled;
        last_cloud_revision = b.last_cloud_revision;
        last_cloud_save_time = b.last_cloud_save_time;
        last_cloud_save_status = b.last_cloud_save_status;
        time_warp_offset = b.time_warp_offset;
        auto_tapper_level = b.auto_tapper_level;
    }

    /// <summary>
    /// NaN marks the key as not read yet. 0 couldn't, since it is a valid offset that a save may
    /// hold.
    /// </summary>
    void IJsonOnDeserializing.OnDeserializing() => last_synced_warp_offset = double.NaN;

    /// <summary>Saves from before this key had paid out every warp at once.</summary>
    void IJsonOnDeserialized.OnDeserialized()
    {
        // A save with time_warp_offset 3600 and no such key gets 3600 here, so nothing is left to
        // pay out. If the key is there with 0, it stays 0 and the 3600 seconds are still owed.
        if (double.IsNaN(last_synced_warp_offset)) last_synced_warp_offset = time_warp_offset;
    }
}
