/*
 * Feeds saves of older versions through VostleProfileUpgrader.Upgrade and checks what comes out,
 * mostly after ProfileJson has read it into a VostleProfileData. Save builds the few fields that
 * the steps touch in the shape of the version asked for, At builds a map position, and a test
 * overrides single fields before Read or Upgrade. The later tests turn to saves whose version is
 * damaged, unknown or newer, and to fields that a step can't read.
 */
using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

public class VostleProfileUpgraderTests
{
    /// <summary>What the steps touch, as a game of that version wrote it.</summary>
    private static JsonObject Save(int version, string changes = "{}")
    {
        var save = JsonNode.Parse("""
            {
              "last_visited_map_idx": 7, "furthest_map_reached_idx": 9, "furthest_outpost_reached_idx": 0,
              "auto_sell_trait_whitelist": [], "formations": [], "tutorial_progress": [], "redeemed_promo_codes": [], "parties": [{}, {}]
            }
            """)!.AsObject();
        if (version > 0) save["save_version"] = version;
        // Without a version the positions are plain numbers; from version 1 on they are objects,
        // so 7 becomes depth 0, distance 7, world 0.
        if (version > 0) foreach (string key in new[] { "last_visited_map_idx", "furthest_map_reached_idx", "furthest_outpost_reached_idx" }) save[key] = At(0, (int)save[key]!);
        if (version > 5) save["ab_groups"] = new JsonArray();
        // The changes come last and so win over the defaults. A node can have one parent, hence
        // the clone; a JSON null stays null.
        foreach (var (key, value) in JsonNode.Parse(changes)!.AsObject()) save[key] = value?.DeepClone();
        return save;
    }

    private static JsonObject At(int depth, int distance, int world = 0) =>
        new() { ["depth_idx"] = depth, ["distance_idx"] = distance, ["world_id"] = world };

    private static JsonObject Upgrade(JsonObject save) => VostleProfileUpgrader.Upgrade(save.ToJsonString());

    private static VostleProfileData Read(JsonObject save) => ProfileJson.Read<VostleProfileData>(Upgrade(save));

    [Fact]
    public void A_save_without_a_version_comes_all_the_way()
    {
        // The old forms to be carried over: plain trait numbers become pairs with ANY, the two
        // flags become levels 1 and 0, and the two parties become three.
        var data = Read(Save(0, """{ "auto_sell_trait_whitelist": [16, 3], "has_gold_boost": true, "has_drop_boost": false }"""));
        WorldChunkIndex visited = new(0, 7, WorldID.REGULAR), furthest = new(0, 9, WorldID.REGULAR);
        Assert.Equal((visited, furthest, furthest, VostleProfileUpgrader.current_version), (data.last_visited_map_idx, data.furthest_map_reached_idx, data.mono_furthest_map_reached_idx, data.save_version));
        Assert.Equal([((TraitID)16, AutoSellType.ANY), ((TraitID)3, AutoSellType.ANY)], data.auto_sell_trait_whitelist.Select(pref => (pref.trait_id, pref.type)));
        Assert.Equal((1, 0, 3, -1), (data.gold_booster_level, data.drop_booster_level, data.parties.Count, data.last_rating_request_response));
        Assert.Equal(
            ["startup", "leveling", "gacha", "equipping", "traits", "natural_drops", "return_home", "travel_options"],
            data.tutorial_progress.Select(pair => pair.Key));
        Assert.Equal(
            ["lite_tutorial", "starter_monster", "locked_features", "hundred_maps", "second_party_delay", "dimensional_difficulty", "daily_quest_streak", "furthest_map_pricing"],
            data.ab_groups.Select(pair => pair.experiment_name));
        Assert.All(data.ab_groups, pair => Assert.Equal(ABGroup.A, pair.group));
    }

    [Theory]
    [InlineData(0, "PLUMROW4 FORKNAB9 GLIDEROPES6 TUNDRA8")]
    [InlineData(1, "FORKNAB9")]
    [InlineData(2, "MINE")]
    public void Codes_follow_from_the_depth(int depth, string codes)
    {
        var save = Save(1, """{ "redeemed_promo_codes": ["MINE"] }""");
        // Depths 0 and 1 replace the list, so MINE is lost; at depth 2 it is left as it was.
        save["furthest_map_reached_idx"] = At(depth, 3);
        Assert.Equal(codes, string.Join(" ", Read(save).redeemed_promo_codes));
    }

    [Theory]
    [InlineData(0, 20, 1, 0)]
    [InlineData(0, 19, 0, 19)]
    public void The_last_floor_of_the_old_tower_leads_on(int depth, int distance, int new_depth, int new_distance)
    {
        // Floor 20 of depth 0 becomes the start of depth 1, while 19 stays where it is.
        var save = Save(8);
        save["furthest_tower_map_reached_idx"] = At(depth, distance, 1);
        Assert.Equal(new(new_depth, new_distance, WorldID.TOWER), Read(save).furthest_tower_map_reached_idx);
    }

    [Theory]
    [InlineData(0, 5, "A", 5)]
    [InlineData(0, 13, "A", 5)]
    [InlineData(0, 13, null, 5)]
    [InlineData(0, 24, "A", 12)]
    [InlineData(1, 141, "A", 108)]
    [InlineData(1, 142, "A", 108)]
    [InlineData(1, int.MaxValue, "A", 108)]
    [InlineData(0, 13, "B", null)]
    [InlineData(0, 0, "A", null)]
    public void Outposts_move_to_their_new_places(int depth, int old_distance, string? group, int? distance)
    {
        var save = Save(11);
        // With no group the list stays empty, and the outposts move as for group A.
        if (group is not null) save["ab_groups"] = new JsonArray(new JsonObject { ["experiment_name"] = "hundred_maps", ["group"] = group == "A" ? 0 : 1 });
        save["furthest_outpost_reached_idx"] = At(depth, old_distance);
        save["furthest_map_reached_idx"] = At(depth, 77);
        var data = Read(save);
        // A null distance means that nothing moves. The + binds more tightly than ??, so null + 1
        // stays null and gives 77; with group A, 13 becomes outpost 5 and furthest map 6.
        Assert.Equal(
            (new WorldChunkIndex(depth, distance ?? old_distance, WorldID.REGULAR), new WorldChunkIndex(depth, distance + 1 ?? 77, WorldID.REGULAR)),
            (data.furthest_outpost_reached_idx, data.furthest_map_reached_idx));
        Assert.Equal(data.furthest_map_reached_idx, data.mono_furthest_map_reached_idx);
    }

    [Theory]
    [InlineData(0, 48, 1)]
    [InlineData(0, 49, 2)]
    [InlineData(1, 0, 2)]
    public void Whoever_has_reached_the_tower_knows_it(int depth, int distance, int entries)
    {
        // One entry is there beforehand, so 2 means that the step has added another: from distance
        // 49 at depth 0, and at depth 1 even from distance 0.
        var save = Save(9, """{ "tutorial_progress": [{ "Key": "tower", "Value": 3 }] }""");
        save["furthest_map_reached_idx"] = At(depth, distance);
        Assert.Equal(entries, Read(save).tutorial_progress.Count(pair => pair.Key == "tower"));
    }

    [Fact]
    public void Mastered_formations_count_as_tributes()
    {
        const string formations = """{ "last_tribute_claimed": -1, "formations": [{ "mastery_complete": true }, { "mastery_complete": false }, { "mastery_complete": true }] }""";
        // Two of the three formations are mastered, which gives 1, the index of the second tribute
        // when counted from 0. Without mastered ones it stays at -1.
        Assert.Equal((1, -1), (Read(Save(4, formations)).last_tribute_claimed, Read(Save(4)).last_tribute_claimed));
    }

    [Fact]
    public void Other_versions_stay_as_they_are()
    {
        foreach (int version in (int[])[-1, VostleProfileUpgrader.current_version, VostleProfileUpgrader.current_version + 1])
        {
            string text = new JsonObject { ["save_version"] = version, ["anything"] = 1 }.ToJsonString();
            Assert.Equal(text, VostleProfileUpgrader.Upgrade(text).ToJsonString());
        }
    }

    /// <summary>New things must not be changed as if they were old.</summary>
    [Theory]
    [InlineData("0")]
    [InlineData("11")]
    [InlineData("\"15\"")]
    [InlineData("\"1%\"")]
    [InlineData("null")]
    [InlineData("{}")]
    public void The_shape_tells_more_than_a_damaged_version(string version)
    {
        // The values are ones that an older step would visibly alter: a third party, a tribute of
        // 7 although one formation is mastered, and an outpost at 60 with its map at 61. They must
        // come through whatever save_version claims.
        var save = Save(15, """{ "parties": [{}, {}, {}], "last_tribute_claimed": 7, "formations": [{ "mastery_complete": true }] }""");
        (save["furthest_outpost_reached_idx"], save["furthest_map_reached_idx"], save["mono_furthest_map_reached_idx"]) = (At(2, 60), At(2, 61), At(2, 61));
        save["save_version"] = JsonNode.Parse(version);
        var data = Read(save);
        Assert.Equal((new(2, 61, WorldID.REGULAR), 3, 7, VostleProfileUpgrader.current_version), (data.furthest_map_reached_idx, data.parties.Count, data.last_tribute_claimed, data.save_version));
    }

    /// <summary>A new player's save has the fewest signs of its age. Where the newest version has none, its step would go over it a second time.</summary>
    [Fact]
    public void A_save_of_this_game_is_known_by_its_shape()
    {
        using var host = Host.Headless(draw: false);
        var profile = new VostleProfileModel();
        profile.Reset();
        var save = JsonNode.Parse(ProfileJson.Write(profile.data))!.AsObject();
        // A version that is no number forces Upgrade to go by the shape, which has to lead to the
        // current version without running a step.
        save["save_version"] = "1%";
        Assert.Equal(profile.data.save_version, (int)Upgrade(save)["save_version"]!);
        Assert.False(Upgrade(save).ContainsKey(VostleProfileUpgrader.origin_key), "the newest version has no sign in VostleProfileUpgrader.marks");
    }

    [Fact]
    public void What_a_step_can_not_read_is_left_to_the_repair()
    {
        var save = Upgrade(Save(4, """{ "parties": null, "tutorial_progress": 7, "formations": [3], "furthest_outpost_reached_idx": "far" }"""));
        // The unreadable fields come back as they were. ToString indents arrays, so line breaks
        // and blanks are taken out before comparing.
        Assert.Equal("null 7 [3] far", string.Join(" ", new[] { "parties", "tutorial_progress", "formations", "furthest_outpost_reached_idx" }.Select(key => save[key]?.ToString().Replace("\n", "").Replace(" ", "") ?? "null")));
        // A key that occurs twice leaves open which value counts, so the text is refused outright.
        Assert.ThrowsAny<Exception>(() => VostleProfileUpgrader.Upgrade("""{ "save_version": 15, "gold": 1, "gold": 2 }"""));
    }
}
