/*
 * Note reads counters and furthest places from the save and enters a finished step for each lesson
 * they show to be needless. It leaves alone whoever has given consent or never got through the
 * startup lesson. Entries that exist already are kept, so a second call with the same save adds
 * nothing.
 */
namespace Vostle;

/// <summary>Those who played before there were tutorials. Nobody explains to them what their save shows to be in use.</summary>
internal static class EarlierPlayers
{
    private const int full_team = 5;

    /// <summary>
    /// Each serves twice: as the lesson's key and as the beginning of a biome's name.
    /// </summary>
    private static readonly string[] lands = ["CITY", "SWAMP", "UNDERWORLD"];

    public static void Note(VostleProfileData data)
    {
        // Since then nobody gets that far without having been asked.
        if (data.has_given_gdpr_consent || !data.tutorial_progress.Exists(static pair => pair is { Key: "startup", Value: > 0 })) return;
        bool has_outpost = data.num_wormholes_used > 0 || data.furthest_outpost_reached_idx.distance_idx > 0 || data.furthest_map_reached_idx.depth_idx > 0;
        // Six characters are more than a team holds, and whoever has reached an outpost counts as
        // having a team anyway.
        bool has_team = has_outpost || data.character_inventory.Count > full_team;
        (string name, bool is_known)[] lessons =
        [
            ("offline_progress", true),
            ("return_home", has_team),
            ("natural_drops", has_team),
            ("outposts", has_outpost),
            ("consumption", data.num_characters_consumed > 0),
            ("items", data.num_items_used > 0),
            ("stickers", data.num_stickers_peeled > 0),
            ("bosses", data.num_bosses_killed > 0),
            ("selling", data.num_characters_sold > 0),
            ("prestige", data.furthest_map_reached_idx.depth_idx > 0),
            ("locking", data.character_inventory.Exists(static monster => monster.is_locked)),
            ("tower", data.furthest_tower_map_reached_idx is { depth_idx: > 0 } or { distance_idx: > 0 }),
            .. lands.Select(land => (land, HasSeen(data.mono_furthest_map_reached_idx, land))),
        ];
        foreach (var (name, is_known) in lessons)
            if (is_known) Mark(data, name, 1);
        // Step 0 means begun but not finished: Tutorial starts a lesson only below 0 and calls it
        // finished only above 0.
        if (!has_outpost) Mark(data, LateRarityBoostTutorial.saved_name, 0);
    }

    private static bool HasSeen(WorldChunkIndex furthest, string land)
    {
        var maps = WorldSegmentDefStores.Get(WorldID.REGULAR)!;
        // Past the first depth all of its segments count as seen. Otherwise the furthest one is
        // included: distance 3 gives an end of 4, so 0 to 3 are searched.
        int end = furthest.depth_idx > 0 ? maps.GetWorldLength(0) : furthest.distance_idx + 1;
        // A missing segment yields null, which isn't true, and is passed over.
        return Enumerable.Range(0, end).Any(i => maps.GetSegmentDefForIdx(new(0, i, WorldID.REGULAR))?.chunks[0].biome.ToString().StartsWith(land, StringComparison.Ordinal) == true);
    }

    private static void Mark(VostleProfileData data, string name, int step)
    {
        if (!data.tutorial_progress.Exists(pair => pair.Key == name)) data.tutorial_progress.Add(new(name, step));
    }
}
