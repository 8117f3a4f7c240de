using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vostle;

/// <summary>Brings saves of older games into the present form, one version after another.</summary>
public static class VostleProfileUpgrader
{
    private const string version_key = "save_version", codes = "redeemed_promo_codes", tutorials = "tutorial_progress", groups = "ab_groups",
        furthest_map = "furthest_map_reached_idx", furthest_outpost = "furthest_outpost_reached_idx", furthest_floor = "furthest_tower_map_reached_idx";

    /// <summary>Each brings the save from the version that is its place to the next.</summary>
    private static readonly Action<JsonObject>[] steps =
    [
        StructureAddresses, GivePromoCodes, TypeAutoSell, save => GiveCodeToBeginner(save, "GLIDEROPES6"), ToTributes,
        save => save.Add(groups, new JsonArray(Group("lite_tutorial"))),
        save => Join(save, "starter_monster", "locked_features"),
        SkipTravelTutorials, MoveTower, KnowTower,
        save => Join(save, "daily_quest_streak"),
        MoveOutposts,
        static save => save["last_rating_request_response"] = -1,
        static save => save["mono_furthest_map_reached_idx"] = save[furthest_map]!.DeepClone(),
        static save => save["parties"]!.AsArray().Add(ToNode(new PartyInstance())),
    ];

    public static JsonObject Upgrade(string data)
    {
        var save = SaveText.Parse(data);
        int version = save[version_key]?.GetValue<int>() ?? 0;
        if (version < 0) return save;
        for (; version < steps.Length; version++)
        {
            steps[version](save);
            save[version_key] = version + 1;
        }
        return save;
    }

    private static void StructureAddresses(JsonObject save)
    {
        foreach (string key in new[] { "last_visited_map_idx", furthest_map, furthest_outpost })
            save[key] = ToNode(new WorldChunkIndex(0, save[key]!.GetValue<int>(), WorldID.REGULAR));
    }

    private static void GivePromoCodes(JsonObject save)
    {
        int depth = Depth(save);
        if (depth <= 1) save[codes] = depth < 1 ? new JsonArray("PLUMROW4", "FORKNAB9") : new JsonArray("FORKNAB9");
    }

    private static void GiveCodeToBeginner(JsonObject save, string code)
    {
        if (Depth(save) < 1) save[codes]!.AsArray().Add(code);
    }

    private static void TypeAutoSell(JsonObject save)
    {
        const string key = "auto_sell_trait_whitelist";
        save[key] = new JsonArray([.. save[key]!.AsArray().Select(static trait => ToNode(new AutoSellPref((TraitID)trait!.GetValue<int>(), AutoSellType.ANY)))]);
    }

    private static void ToTributes(JsonObject save)
    {
        int mastered = save["formations"]!.AsArray().Count(static formation => formation!["mastery_complete"]?.GetValue<bool>() == true);
        if (mastered > 0) save["last_tribute_claimed"] = mastered - 1;
        Know(save, "startup", "leveling", "gacha", "equipping", "traits", "natural_drops");
        GiveCodeToBeginner(save, "TUNDRA8");
        if (Has(save, "has_drop_boost")) save["drop_booster_level"] = 1;
        if (Has(save, "has_gold_boost")) save["gold_booster_level"] = 1;
    }

    private static void SkipTravelTutorials(JsonObject save)
    {
        if (IsInOldGroup(save, "starter_monster")) Know(save, "return_home", "travel_options");
    }

    private static void MoveTower(JsonObject save)
    {
        Join(save, "hundred_maps", "second_party_delay", "dimensional_difficulty");
        if (save[furthest_floor] is not { } floor || floor["distance_idx"]!.GetValue<int>() <= 19) return;
        floor["depth_idx"] = 1;
        floor["distance_idx"] = 0;
    }

    private static void KnowTower(JsonObject save)
    {
        if (save[furthest_map]!["distance_idx"]!.GetValue<int>() > 48 || Depth(save) > 0) save[tutorials]!.AsArray().Add(ToNode(new TutorialProgressPair("tower", 1)));
    }

    /// <summary>The regular world has been laid out anew: the player goes on behind the same outpost, counted from the start.</summary>
    private static void MoveOutposts(JsonObject save)
    {
        Join(save, "furthest_map_pricing");
        var old = save[furthest_outpost].Deserialize<WorldChunkIndex>(ProfileJson.Options);
        if (!IsInOldGroup(save, "hundred_maps") || old.distance_idx <= 0) return;

        int nth = new RegularSegmentDefStore2().GetOutpostCardinality(old);
        if (old.depth_idx == 0 && nth > 0) nth--;
        var maps = new RegularSegmentDefStore();
        var outpost = maps.GetIthOutpostIdx(old.depth_idx, nth, old.world_id);
        // A far one may have no counterpart any more.
        while (nth > 0 && outpost.distance_idx >= maps.GetWorldLength(old.depth_idx)) outpost = maps.GetIthOutpostIdx(old.depth_idx, --nth, old.world_id);
        save[furthest_outpost] = ToNode(outpost);
        save[furthest_map] = ToNode(new WorldChunkIndex(outpost.depth_idx, outpost.distance_idx + 1, outpost.world_id));
    }

    private static int Depth(JsonObject save) => save[furthest_map]!["depth_idx"]!.GetValue<int>();

    private static bool Has(JsonObject save, string key) => save[key]?.GetValue<bool>() == true;

    private static void Know(JsonObject save, params string[] names)
    {
        var known = save[tutorials]!.AsArray();
        foreach (string name in names)
            if (!known.Any(pair => pair!["Key"]!.GetValue<string>() == name)) known.Add(ToNode(new TutorialProgressPair(name, 1)));
    }

    private static void Join(JsonObject save, params string[] experiments)
    {
        foreach (string name in experiments) save[groups]!.AsArray().Add(Group(name));
    }

    private static bool IsInOldGroup(JsonObject save, string experiment) =>
        save[groups]!.AsArray().FirstOrDefault(pair => pair!["experiment_name"]!.GetValue<string>() == experiment)?["group"]!.GetValue<int>() is null or (int)ABGroup.A;

    private static JsonNode Group(string experiment) => ToNode(new ABPair(experiment, ABGroup.A));

    private static JsonNode ToNode<T>(T value) => JsonNode.Parse(ProfileJson.Write(value))!;
}
