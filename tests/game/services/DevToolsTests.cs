using Engine;
using Vostle;

namespace Tests;

public sealed class DevToolsTests : GameFixture
{
    [Fact]
    public void The_workshop_gives_jumps_and_warps()
    {
        PlayAtHome();
        Uncover();
        var tree = Templates.Make(Templates.Get("cheats"), Scene.work_area.Owner.Parent);
        var cheats = tree.Get<CheatsInterface>()!;
        host.Frame();
        int last_id = Profile.data.last_created_character_id;
        cheats.legendary_button.Press();
        var given = Profile.data.reroll_inventory.Single();
        Assert.Equal((CharacterRarity.LEGENDARY, 1L, last_id + 1), (given.def.rarity, given.level, Profile.data.last_created_character_id));

        double warp = Profile.data.time_warp_offset;
        cheats.one_hour_button.Press();
        Assert.Equal(3600, Profile.data.time_warp_offset - warp);

        Assert.True(host.RunUntil(() => !Pauser.instance.IsPaused(), 30));
        cheats.swamp_button.Press();
        Assert.True(host.RunUntil(() => Scene.world.GetCurrentChunk()?.GetBiome() == BiomeID.SWAMP, 5));
        var map = Scene.world.GetCurrentChunk()!.idx;
        Assert.Equal(map.distance_idx, Scene.world.GetSegmentDefStore(WorldID.REGULAR)!.GetIdxOfNextBiomeOccurence(new(0, 0, WorldID.REGULAR), BiomeID.SWAMP));
    }

    [Fact]
    public void A_test_ad_lets_the_game_go_on_before_it_rewards()
    {
        Play();
        List<string> heard = [];
        new TestAdShower().ShowAd("gold", success => heard.Add($"{success} {Clock.Scale}"), () => heard.Add("closed"));
        host.Frame();
        // Something else pauses meanwhile, and has ended when the ad goes.
        Pauser.instance.Pause(true, "card");
        Assert.Equal(0, Clock.Scale);
        Pauser.instance.Pause(false, "card");
        Assert.Equal(0, Clock.Scale);
        var back = Objects.Find<TestAd>()!.back_button;
        back.Press();
        back.Press();
        Assert.Equal(["True 1", "closed"], heard);
    }
}
