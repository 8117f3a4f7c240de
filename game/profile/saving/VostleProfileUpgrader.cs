using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vostle;

/// <summary>Brings saves of older games up to date, on the tree, where keys can still be read whose type has changed since.</summary>
public static partial class VostleProfileUpgrader
{
    public const int current_version = 15;

    /// <summary>Each leads from the version that is its place to the next one.</summary>
    private static readonly Action<JsonObject>[] steps =
    [
        StructureMapAddresses,
        GiveCodesByDepth,
        TypeAutoSellTraits,
        save => GiveCodeAtFirstDepth(save, "GLIDEROPES6"),
        CountTributes,
        save => save.Add("ab_groups", new JsonArray(Group("lite_tutorial"))),
        save => Join(save, "starter_monster", "locked_features"),
        PassStarterTutorials,
        WidenTower,
        PassTowerTutorial,
        save => Join(save, "daily_quest_streak"),
        MoveOutposts,
        save => save["last_rating_request_response"] = -1,
        save => save["mono_furthest_map_reached_idx"] = Address(save, "furthest_map_reached_idx").DeepClone(),
        save => List(save, "parties").Add(ToNode(new PartyInstance())),
    ];

    /// <summary>Fails when it is no save, or when something in it is missing or strange.</summary>
    public static JsonObject Upgrade(string data)
    {
        var save = SaveText.Parse(data);
        int version = save.ContainsKey("save_version") ? Number(save, "save_version") : 0;
        if (version < 0) return save;
        for (; version < steps.Length; version++)
        {
            steps[version](save);
            save["save_version"] = version + 1;
        }
        return save;
    }

    private static JsonNode? ToNode<T>(T value) => JsonSerializer.SerializeToNode(value, ProfileJson.Options);

    private static int Number(JsonNode from, string key) =>
        from[key] is JsonValue value && value.TryGetValue(out int number) ? number : throw new JsonException($"\"{key}\" is no number");

    private static JsonArray List(JsonObject save, string key) =>
        save[key] as JsonArray ?? throw new JsonException($"\"{key}\" is no list");

    private static JsonObject Address(JsonObject save, string key) =>
        save[key] as JsonObject ?? throw new JsonException($"\"{key}\" is no map address");

    private static int Depth(JsonObject save) => Number(Address(save, "furthest_map_reached_idx"), "depth_idx");

    private static JsonNode? Group(string experiment_name) => ToNode(new ABPair(experiment_name, ABGroup.A));

    private static void Join(JsonObject save, params ReadOnlySpan<string> experiments)
    {
        foreach (string experiment in experiments) List(save, "ab_groups").Add(Group(experiment));
    }

    /// <summary>Also when the player takes no part.</summary>
    private static bool IsInGroupA(JsonObject save, string experiment_name)
    {
        var group = List(save, "ab_groups").FirstOrDefault(pair => IsText(pair?["experiment_name"], experiment_name));
        return group is null || Number(group, "group") == (int)ABGroup.A;
    }

    private static void PassTutorials(JsonObject save, params ReadOnlySpan<string> names)
    {
        var progress = List(save, "tutorial_progress");
        foreach (string name in names)
            if (!progress.Any(pair => IsText(pair?["Key"], name))) progress.Add(ToNode(new TutorialProgressPair(name, 1)));
    }

    private static bool IsText(JsonNode? node, string text) => node is JsonValue value && value.TryGetValue(out string? found) && found == text;

    private static bool IsTrue(JsonNode? node) => node is JsonValue value && value.TryGetValue(out bool found) && found;
}
