using System.Globalization;
using System.Text.Json.Nodes;

namespace Vostle;

/// <summary>
/// Brings saves of older games into the present form, one version after another.
/// What a step can't read stays as it is, for the repair to find.
/// </summary>
public static class VostleProfileUpgrader
{
    /// <summary>The version that an upgraded save had. Games of that age didn't know everything.</summary>
    internal const string origin_key = "upgraded_from";

    private const string version_key = "save_version", codes = "redeemed_promo_codes", tutorials = "tutorial_progress",
        groups = "ab_groups", parties = "parties", whitelist = "auto_sell_trait_whitelist",
        furthest_map = "furthest_map_reached_idx", furthest_outpost = "furthest_outpost_reached_idx",
        furthest_floor = "furthest_tower_map_reached_idx", furthest_ever = "mono_furthest_map_reached_idx";

    /// <summary>The first one makes version 1 of version 0, and so on.</summary>
    private static readonly Action<JsonObject>[] steps =
    [
        StructureAddresses, GivePromoCodes, TypeAutoSell, save => GiveCodeToBeginner(save, "GLIDEROPES6"), ToTributes,
        save => Join(save, "lite_tutorial"),
        save => Join(save, "starter_monster", "locked_features"),
        SkipTravelTutorials, MoveTower, KnowTower,
        save => Join(save, "daily_quest_streak"),
        MoveOutposts,
        static save => save["last_rating_request_response"] = -1,
        static save => save[furthest_ever] = save[furthest_map]?.DeepClone(),
        static save => (save[parties] as JsonArray)?.Add(ToNode(new PartyInstance())),
    ];

    /// <summary>The version of the saves that this game writes.</summary>
    public static int current_version => steps.Length;

    /// <summary>
    /// Signs of a save's age: each is found only in saves of its version or a later one. The newest comes first. The newest version needs one that
    /// every save of it has, or a save whose version number is damaged goes through its step twice.
    /// </summary>
    private static readonly (int version, Func<JsonObject, bool> is_there)[] marks =
    [
        (15, static save => save[parties] is JsonArray { Count: > 2 }),
        (14, static save => save.ContainsKey(furthest_ever)),
        (12, static save => IsIn(save, "furthest_map_pricing")),
        (11, static save => IsIn(save, "daily_quest_streak")),
        (9, static save => IsIn(save, "hundred_maps")),
        (7, static save => IsIn(save, "starter_monster")),
        (6, static save => save[groups] is JsonArray),
        (3, static save => save[whitelist] is JsonArray { Count: > 0 } traits && traits[0] is JsonObject),
        (1, static save => save[furthest_map] is JsonObject),
    ];

    public static JsonObject Upgrade(string data)
    {
        var save = SaveText.Parse(data);
        int version = FindVersion(save);
        if (version < 0 || version >= steps.Length) return save;
        save[origin_key] = version;
        for (; version < steps.Length; version++)
        {
            steps[version](save);
            save[version_key] = version + 1;
        }
        return save;
    }

    /// <summary>A damaged number must not cost the save, nor bring old changes over new things: then its shape tells its age.</summary>
    private static int FindVersion(JsonObject save)
    {
        var written = save[version_key];
        bool is_readable = int.TryParse($"{written}", CultureInfo.InvariantCulture, out int version);
        if (is_readable && (version < 0 || version >= steps.Length)) return version;
        int shown = marks.FirstOrDefault(mark => mark.is_there(save)).version;
        if (is_readable && shown <= version) return version;
        save[version_key] = shown;
        return shown;
    }

    private static void StructureAddresses(JsonObject save)
    {
        foreach (string key in new[] { "last_visited_map_idx", furthest_map, furthest_outpost })
            if (Read<int?>(save, key) is { } distance) save[key] = ToNode(new WorldChunkIndex(0, distance, WorldID.REGULAR));
    }

    private static void GivePromoCodes(JsonObject save)
    {
        int depth = Depth(save);
        if (depth <= 1) save[codes] = depth < 1 ? new JsonArray("PLUMROW4", "FORKNAB9") : new JsonArray("FORKNAB9");
    }

    private static void GiveCodeToBeginner(JsonObject save, string code)
    {
        if (Depth(save) < 1) List(save, codes).Add(code);
    }

    private static void TypeAutoSell(JsonObject save)
    {
        if (save[whitelist] is not JsonArray traits) return;
        for (int i = 0; i < traits.Count; i++)
            if (traits[i] is JsonValue value && value.TryGetValue(out int trait)) traits[i] = ToNode(new AutoSellPref((TraitID)trait, AutoSellType.ANY));
    }

    private static void ToTributes(JsonObject save)
    {
        int mastered = (save["formations"] as JsonArray)?.Count(static formation => Read<bool>(formation, "mastery_complete")) ?? 0;
        if (mastered > 0) save["last_tribute_claimed"] = mastered - 1;
        Know(save, "startup", "leveling", "gacha", "equipping", "traits", "natural_drops");
        GiveCodeToBeginner(save, "TUNDRA8");
        if (Read<bool>(save, "has_drop_boost")) save["drop_booster_level"] = 1;
        if (Read<bool>(save, "has_gold_boost")) save["gold_booster_level"] = 1;
    }

    private static void SkipTravelTutorials(JsonObject save)
    {
        if (IsInOldGroup(save, "starter_monster")) Know(save, "return_home", "travel_options");
    }

    private static void MoveTower(JsonObject save)
    {
        Join(save, "hundred_maps", "second_party_delay", "dimensional_difficulty");
        if (save[furthest_floor] is not JsonObject floor || Read<int>(floor, "distance_idx") <= 19) return;
        floor["depth_idx"] = 1;
        floor["distance_idx"] = 0;
    }

    private static void KnowTower(JsonObject save)
    {
        if (Read<int>(save[furthest_map], "distance_idx") > 48 || Depth(save) > 0) List(save, tutorials).Add(ToNode(new TutorialProgressPair("tower", 1)));
    }

    /// <summary>The regular world has been laid out anew: the player goes on behind the same outpost, counted from the start.</summary>
    private static void MoveOutposts(JsonObject save)
    {
        Join(save, "furthest_map_pricing");
        var outpost = save[furthest_outpost];
        var old = new WorldChunkIndex(Read<int>(outpost, "depth_idx"), Read<int>(outpost, "distance_idx"), WorldID.REGULAR);
        if (!IsInOldGroup(save, "hundred_maps") || old.distance_idx <= 0) return;

        int nth = new RegularSegmentDefStore2().GetOutpostCardinality(old);
        if (old.depth_idx == 0 && nth > 0) nth--;
        var maps = new RegularSegmentDefStore();
        var moved = maps.GetIthOutpostIdx(old.depth_idx, nth, old.world_id);
        // A far one may have no counterpart any more.
        while (nth > 0 && moved.distance_idx >= maps.GetWorldLength(old.depth_idx)) moved = maps.GetIthOutpostIdx(old.depth_idx, --nth, old.world_id);
        save[furthest_outpost] = ToNode(moved);
        save[furthest_map] = ToNode(new WorldChunkIndex(moved.depth_idx, moved.distance_idx + 1, moved.world_id));
    }

    private static int Depth(JsonObject save) => Read<int>(save[furthest_map], "depth_idx");

    private static void Know(JsonObject save, params string[] names)
    {
        var known = List(save, tutorials);
        foreach (string name in names)
            if (!known.Any(pair => Read<string>(pair, "Key") == name)) known.Add(ToNode(new TutorialProgressPair(name, 1)));
    }

    private static void Join(JsonObject save, params string[] experiments)
    {
        foreach (string name in experiments) List(save, groups).Add(ToNode(new ABPair(name, ABGroup.A)));
    }

    private static bool IsIn(JsonObject save, string experiment) => FindGroup(save, experiment) is not null;

    private static bool IsInOldGroup(JsonObject save, string experiment) => Read<int>(FindGroup(save, experiment), "group") == (int)ABGroup.A;

    private static JsonNode? FindGroup(JsonObject save, string experiment) =>
        (save[groups] as JsonArray)?.FirstOrDefault(pair => Read<string>(pair, "experiment_name") == experiment);

    /// <summary>A new one where the game had none yet. What is added to a damaged one is lost with it.</summary>
    private static JsonArray List(JsonObject save, string key)
    {
        if (!save.ContainsKey(key)) save[key] = new JsonArray();
        return save[key] as JsonArray ?? [];
    }

    /// <summary>None, 0 or false for whatever is missing or something else.</summary>
    private static T? Read<T>(JsonNode? record, string key) =>
        record is JsonObject known && known[key] is JsonValue value && value.TryGetValue(out T? found) ? found : default;

    private static JsonNode ToNode<T>(T value) => JsonNode.Parse(ProfileJson.Write(value))!;
}
