/*
 * Edits the JSON tree of an older save in place, one change of the game's rules or data layout per
 * method. Later changes build on earlier ones: Depth finds a depth only once the furthest map is
 * an address object, and the group checks look for entries of the kind that Join adds.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vostle;

public static partial class VostleProfileUpgrader
{
    private const int last_old_tower_floor = 19, last_map_without_tower = 48, last_outpost = 7;

    private static void StructureMapAddresses(JsonObject save)
    {
        // A bare 12 becomes depth 0, distance 12 in the regular world.
        foreach (string key in new[] { "last_visited_map_idx", "furthest_map_reached_idx", "furthest_outpost_reached_idx" })
            save[key] = ToNode(new WorldChunkIndex(0, Number(save, key), WorldID.REGULAR));
    }

    private static void GiveCodesByDepth(JsonObject save)
    {
        // The assignment replaces the whole list, so codes added before it would be gone. From
        // depth 2 on, the list stays as it is.
        int depth = Depth(save);
        if (depth < 1) save["redeemed_promo_codes"] = new JsonArray("PLUMROW4", "FORKNAB9");
        else if (depth == 1) save["redeemed_promo_codes"] = new JsonArray("FORKNAB9");
    }

    private static void GiveCodeAtFirstDepth(JsonObject save, string code)
    {
        if (Depth(save) < 1) List(save, "redeemed_promo_codes").Add(code);
    }

    /// <summary>
    /// Expects bare numbers: an entry that is already an object fails the cast.
    /// </summary>
    private static void TypeAutoSellTraits(JsonObject save) =>
        save["auto_sell_trait_whitelist"] = ToNode(
            List(save, "auto_sell_trait_whitelist").Select(trait => new AutoSellPref((TraitID)(int)trait!, AutoSellType.ANY)).ToList());

    private static void CountTributes(JsonObject save)
    {
        int mastered = List(save, "formations").Count(formation => IsTrue(formation?["mastery_complete"]));
        // Three mastered formations give 2. With none the key is left alone, so -1 is never
        // stored.
        if (mastered > 0) save["last_tribute_claimed"] = mastered - 1;
        PassTutorials(save, "startup", "leveling", "gacha", "equipping", "traits", "natural_drops");
        GiveCodeAtFirstDepth(save, "TUNDRA8");
        if (IsTrue(save["has_drop_boost"])) save["drop_booster_level"] = 1;
        if (IsTrue(save["has_gold_boost"])) save["gold_booster_level"] = 1;
    }

    private static void PassStarterTutorials(JsonObject save)
    {
        if (IsInGroupA(save, "starter_monster")) PassTutorials(save, "return_home", "travel_options");
    }

    /// <summary>Whoever stood on its last floor goes on in the new part.</summary>
    private static void WidenTower(JsonObject save)
    {
        Join(save, "hundred_maps", "second_party_delay", "dimensional_difficulty");
        // Floor 19 stays where it is, while 20 becomes depth 1, distance 0.
        if (save["furthest_tower_map_reached_idx"] is not JsonObject floor || Number(floor, "distance_idx") <= last_old_tower_floor) return;
        floor["depth_idx"] = 1;
        floor["distance_idx"] = 0;
    }

    private static void PassTowerTutorial(JsonObject save)
    {
        // At depth 0, distance 49 is the first that counts.
        if (Number(Address(save, "furthest_map_reached_idx"), "distance_idx") > last_map_without_tower || Depth(save) > 0)
            List(save, "tutorial_progress").Add(ToNode(new TutorialProgressPair("tower", 1)));
    }

    /// <summary>The regular world has a new layout: the player keeps the outpost, not its old distance.</summary>
    private static void MoveOutposts(JsonObject save)
    {
        // Comes before the return below, so players whose outpost stays put join too.
        Join(save, "furthest_map_pricing");
        var old = Address(save, "furthest_outpost_reached_idx").Deserialize<WorldChunkIndex>(ProfileJson.Options);
        if (!IsInGroupA(save, "hundred_maps") || old.distance_idx <= 0) return;

        // The old layout turns the distance into an ordinal, the new one turns that back into a
        // place. At depth 0 an ordinal of 9 drops to 8 and is then capped at 7.
        int depth = Math.Max(0, old.depth_idx), ordinal = new RegularSegmentDefStore2().GetOutpostCardinality(old with { depth_idx = depth });
        if (depth == 0 && ordinal > 0) ordinal--;
        // Places beyond the last outpost would lead nowhere.
        var outpost = new RegularSegmentDefStore().GetIthOutpostIdx(depth, Math.Min(ordinal, last_outpost), old.world_id);
        save["furthest_outpost_reached_idx"] = ToNode(outpost);
        // The furthest map is reset to the one right behind the outpost, whatever was reached
        // beyond it.
        save["furthest_map_reached_idx"] = ToNode(outpost with { distance_idx = outpost.distance_idx + 1 });
    }
}
