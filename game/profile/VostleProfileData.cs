/*
 * Holds the player's state as plain public fields without logic; the rules for their values are
 * kept by the model, which reads and changes them through its data. A new record starts from the
 * initialisers here, as the base Reset sets only fields of CoreProfileData, so changing a default
 * changes how new games begin. At a save, StartWrite stamps the base fields, takes a copy through
 * RecordCopy and has that written as JSON, on a slow disk beside the running game.
 */
using System.Text.Json.Serialization;

namespace Vostle;

/// <summary>
/// Everything the player owns and has done: the save file and the cloud save hold exactly this, in this order.
/// Times are seconds on the clocks of <c>QVTime</c>, -1 for never.
/// </summary>
public sealed partial class VostleProfileData : CoreProfileData
{
    // Currencies
    [JsonNumberHandling(ProfileJson.AsText)] public long gold;
    /// <summary>
    /// Carries the same number handling as gold and tickets, which the other long fields lack. The
    /// attribute sets the form of the number in the file, so it can't be dropped without changing
    /// what is written.
    /// </summary>
    [JsonNumberHandling(ProfileJson.AsText)] public long gems;
    [JsonNumberHandling(ProfileJson.AsText)] public long tickets;

    // Monsters, items and their lists
    public List<CharacterInstance> character_inventory = [];
    /// <summary>
    /// GetTotalNumCharactersInBag doesn't look here or at fusion_fodder, so a monster that lies
    /// only in one of these takes no room in the bag.
    /// </summary>
    public List<CharacterInstance> character_vault = [];
    public List<ItemInstance> item_inventory = [];
    public int last_created_character_id;
    /// <summary>
    /// Party members stay in character_inventory as well, where the bag count skips them by id: 25
    /// monsters there, 5 of them in parties, count as 20.
    /// </summary>
    public List<PartyInstance> parties = [];
    public List<FormationInstance> formations = [];
    public List<InventorySortPref> preferred_sorts = [];
    public int last_researched_formation_idx;
    public List<RerollAccum> character_reroll_accums = [];
    /// <summary>
    /// Each capture here takes a slot: 18 counted in the inventory and 2 here make 20, which fills
    /// a bag with room for 20. If any are left one second after the host has started, it calls
    /// KeepStaleRerolls.
    /// </summary>
    public List<CharacterInstance> reroll_inventory = [];
    public CharacterInstance? fusion_fodder;
    public long fusion_target_id = -1;
    public double fusion_start_time = -1;
    public double fusion_complete_time = -1;
    /// <summary>
    /// The number of levels bought, one at a time. Each level adds its own slots, so at 3 the bag
    /// gains those of levels 1, 2 and 3 together, and at 0 none.
    /// </summary>
    public int inventory_expander_level;
    public bool auto_sell_enabled;
    public CharacterRarity auto_sell_min_rarity = CharacterRarity.RARE;
    public bool avoid_selling_needed_for_tributes = true;
    public List<AutoSellPref> auto_sell_trait_whitelist = [];
    public InventoryFilterParams preferred_inventory_filter = new(InventoryFilterID.UNEQUIPPED);

    // Parties
    public PartyID active_party_id = PartyID.PARTY_0;

    // Map progress
    public WorldChunkIndex last_visited_map_idx = new(0, 0, WorldID.REGULAR);
    public WorldChunkIndex furthest_map_reached_idx = new(0, 0, WorldID.REGULAR);
    /// <summary>
    /// Its depth_idx also widens the bag in GetMaxNumCharacters: depth 1 adds 3 slots, 2 adds 6, 3
    /// adds 10 and 5 adds 12. Setting it back would shrink the bag.
    /// </summary>
    public WorldChunkIndex mono_furthest_map_reached_idx = new(0, 0, WorldID.REGULAR);
    public WorldChunkIndex furthest_outpost_reached_idx = new(0, 0, WorldID.REGULAR);
    public TravelMode travel_mode = TravelMode.PUSH;
    public WorldChunkIndex furthest_tower_map_reached_idx = new(0, 0, WorldID.TOWER);
    public int num_tower_keys;
    public int num_paid_tower_attempts_today;
    public bool has_tower_boost;
    public double last_tower_reset_time = -1;
    /// <summary>
    /// Starts in WorldID.NONE, where the indices above start in REGULAR or TOWER, so code that
    /// reads its world must expect NONE in a new game.
    /// </summary>
    public WorldChunkIndex furthest_aether_map_reached_idx = new(0, 0, WorldID.NONE);
    public int num_aether_keys;
    public int num_paid_aether_attempts_today;
    public int daily_aether_keys = 1;
    public double last_aether_reset_time = -1;
    public string last_started_event_instance_id = "";
    public string last_engaged_event_instance_id = "";
    public int num_wormholes_used;

    // Clocks
    public double last_checkin_time;
    public int num_failed_checkins;
    public double last_local_checkin_time;
    /// <summary>
    /// What is still to be paid out is this less last_synced_warp_offset: 5400 here and 3600 there
    /// leave 1800 seconds.
    /// </summary>
    public double time_warp_offset;
    /// <summary>The part of <see cref="time_warp_offset"/> whose offline progress was paid out.</summary>
    [AddedLater] public double last_synced_warp_offset;
    public int offline_capture_seed;

    // Buildings and timers
    public List<BuildingInstance> buildings = [];
    public double apothecary_start_time;
    public double apothecary_scroll_start_time;
    /// <summary>
    /// Starts at -1 so that a new record differs from one that holds 0, as
    /// last_ad_milestone_claimed does further down.
    /// </summary>
    public int last_tribute_claimed = -1;
    public double tribute_start_time = -1;
    public double tribute_complete_time = -1;
    public AlchemistState alchemist_state = new();

    // Statistics
    public long most_gold_held;
    public long total_gold_acquired;
    public int most_active_formations;
    public int num_characters_captured;
    public int num_character_level_events;
    public int num_stickers_peeled;
    public long highest_level_achieved;
    public long highest_common_level_achieved;
    public long highest_rare_level_achieved;
    public long highest_epic_level_achieved;
    public long highest_legendary_level_achieved;
    public long highest_master_level_achieved;
    public int num_characters_reached_sixty;
    public int num_trait_level_events;
    public int num_characters_sold;
    public int num_items_used;
    public long total_num_taps;
    public double time_spent_at_6x;
    public long num_characters_killed;
    public long num_bosses_killed;
    public long total_num_maps_travelled;
    public long total_num_outposts_travelled;
    /// <summary>
    /// The statistics snapshot leaves out this one, num_gacha_pulls, num_times_home_button_used and
    /// num_traits_learned, so they read 0 there whatever the live record holds. A statistic that is
    /// to be read from the snapshot needs its own line in the copy constructor.
    /// </summary>
    public int num_dailies_completed;
    public int num_gacha_pulls;
    public int num_times_home_button_used;
    public int num_characters_consumed;
    public int num_traits_learned;

    // Achievements and daily quests
    public List<AchievementRecord> achievement_levels = [];
    public List<DailyAchievementDef> daily_achievement_defs = [];
    public bool has_redeemed_meta_daily;
    public double next_daily_refresh_time;
    public int meta_daily_gem_reward;
    public int meta_daily_gold_reward;
    public int meta_daily_streak;

    // Stickers
    public double last_sticker_gem_time;
    public double last_sticker_gem_ad_time;
    public long last_sticker_gem_amount;
    public double last_sticker_gold_time;
    public double last_sticker_gold_ad_time;
    public long last_sticker_gold_amount;

    // Cloud save
    public bool has_checked_for_initial_cloud_save;
    public bool cloud_save_enabled;
    public string? last_cloud_revision;
    public double last_cloud_save_time = -1;
    public CloudSaveStatus last_cloud_save_status = CloudSaveStatus.NONE;
    public string? save_session_id;
    public double save_session_start_time = -1;
    public string? last_used_auth_code;
    public string last_username = "";

    // Capsule-box histories
    public List<GachaHistoryEntry> spawn_box_history = [];
    public List<GachaHistoryEntry> offline_capture_box_history = [];
    public List<GachaHistoryEntry> common_capture_box_history = [];
    public List<GachaHistoryEntry> rare_capture_box_history = [];
    public List<GachaHistoryEntry> epic_capture_box_history = [];
    public List<GachaHistoryEntry> legendary_capture_box_history = [];
    public List<GachaHistoryEntry> master_capture_box_history = [];

    // Shop, boosters and adverts
    public ShopState shop_state = new();
    public int auto_tapper_level;
    public int gold_booster_level;
    public int drop_booster_level;
    public bool has_no_ads;
    public List<PromotionHistoryEntry> promotion_history = [];
    /// <summary>
    /// The placement is named here because this and speed_ad_boost are of one type, and
    /// placement_id is what the initialisers tell them apart by.
    /// </summary>
    public AdBoostableKernel gold_ad_boost = new() { placement_id = "gold" };
    public AdBoostableKernel speed_ad_boost = new() { placement_id = "speed" };
    public double last_ad_boost_reset_time = -1;
    public int num_ads_watched;
    public int last_ad_milestone_claimed = -1;
    public bool has_tapped_warp_ad;
    public bool has_viewed_discord;

    // Events, tutorials, codes and experiments
    public AccursedEventState accursed_event_state = new();
    public List<ForcedSpawnDef> forced_spawns = [];
    public List<TutorialProgressPair> tutorial_progress = [];
    public List<string> redeemed_promo_codes = [];
    public List<ABPair> ab_groups = [];

    // Consent, notifications and rating
    public bool has_given_gdpr_consent;
    public bool has_sent_opt_out_to_partners;
    /// <summary>
    /// On in a new game; without the initialiser a bool would start as false.
    /// </summary>
    public bool notifications_enabled = true;
    public double last_rating_request_response_time = -1;
    /// <summary>
    /// Starts at -1 because a bare int would start at 0 and look like a response of 0.
    /// </summary>
    public int last_rating_request_response = -1;
    public bool is_bloop;
}
