using System.Text.Json.Nodes;
using Vostle;

namespace Tests;

public sealed class UpgradeTests : ProfileFixture
{
    private static VostleProfileData Upgrade(int version, Action<JsonObject> change)
    {
        var save = JsonNode.Parse(ProfileJson.Write(new VostleProfileData { parties = [new(), new()] }))!.AsObject();
        save["save_version"] = version;
        change(save);
        return ProfileJson.Read<VostleProfileData>(VostleProfileUpgrader.Upgrade(save.ToJsonString()));
    }

    private static JsonNode At(int depth, int distance) => JsonNode.Parse($$"""{"depth_idx":{{depth}},"distance_idx":{{distance}},"world_id":0}""")!;

    [Fact]
    public void The_oldest_saves_can_still_be_played()
    {
        var data = Upgrade(0, static save =>
        {
            save.Remove("save_version");
            save.Remove("ab_groups");
            save["last_visited_map_idx"] = 7;
            save["furthest_map_reached_idx"] = 9;
            save["furthest_outpost_reached_idx"] = 0;
            save["auto_sell_trait_whitelist"] = new JsonArray(4, 9);
        });
        Assert.Equal((15, new(0, 7, WorldID.REGULAR), new(0, 9, WorldID.REGULAR), 3), (data.save_version, data.last_visited_map_idx, data.mono_furthest_map_reached_idx, data.parties.Count));
        Assert.Equal(["PLUMROW4", "FORKNAB9", "GLIDEROPES6", "TUNDRA8"], data.redeemed_promo_codes);
        Assert.Equal([((TraitID)4, AutoSellType.ANY), ((TraitID)9, AutoSellType.ANY)], data.auto_sell_trait_whitelist.Select(static pref => (pref.trait_id, pref.type)));
        Assert.All(data.ab_groups, static pair => Assert.Equal(ABGroup.A, pair.group));
    }

    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(0, 5, 5, 6)]
    [InlineData(0, 13, 5, 6)]
    [InlineData(0, 24, 12, 13)]
    [InlineData(1, 141, 108, 109)]
    [InlineData(1, 142, 108, 109)]
    public void A_claimed_outpost_moves_to_its_new_place(int depth, int old, int outpost, int map)
    {
        var data = Upgrade(11, save =>
        {
            save["furthest_outpost_reached_idx"] = At(depth, old);
            save["furthest_map_reached_idx"] = At(depth, old);
        });
        Assert.Equal((outpost, map), (data.furthest_outpost_reached_idx.distance_idx, data.furthest_map_reached_idx.distance_idx));
    }

    [Fact]
    public void Later_saves_keep_what_they_have()
    {
        Assert.Equal(new(1, 0, WorldID.TOWER), Upgrade(8, static save => save["furthest_tower_map_reached_idx"] = JsonNode.Parse("""{"depth_idx":0,"distance_idx":20,"world_id":1}""")).furthest_tower_map_reached_idx);
        Assert.Equal(["OWN"], Upgrade(1, static save =>
        {
            save["furthest_map_reached_idx"] = At(2, 3);
            save["redeemed_promo_codes"] = new JsonArray("OWN");
            save.Remove("ab_groups");
        }).redeemed_promo_codes);
        Assert.Equal(2, Upgrade(15, static _ => { }).parties.Count);
    }
}
