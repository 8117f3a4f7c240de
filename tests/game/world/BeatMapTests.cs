using Engine;
using Vostle;

namespace Tests;

public sealed class BeatMapTests : JourneyStage
{
    private void Beat()
    {
        PassTheEnd();
        host.Run(0.1f);
        Settle();
    }

    [Fact]
    public void The_party_leaves_home_with_the_players_view()
    {
        Scene.DespawnAndRespawnAtHome();
        host.Frame();
        Settle();
        Assert.Equal(10, Scene.world.GetNearestTileIdx(Party.GetLeader()!.Owner.Position));
        Party.Move(1);
        Assert.True(host.RunUntil(static () => Generator.IsTransitioning(), 5));
        Assert.Equal(12, Scene.world.GetNearestTileIdx(Party.GetLeader()!.Owner.Position));
        Settle();
        Assert.Equal(At(1), Map.idx);
    }

    [Theory]
    [InlineData(4, 1, 0)]
    [InlineData(5, 1, 1)]
    public void Maps_and_outposts_are_counted(int distance, int maps, int outposts)
    {
        Travel(At(distance));
        var (maps_before, outposts_before) = (Profile.data.total_num_maps_travelled, Profile.data.total_num_outposts_travelled);
        Beat();
        Assert.Equal(At(distance + 1), Map.idx);
        Assert.Equal((maps, outposts), (Profile.data.total_num_maps_travelled - maps_before, Profile.data.total_num_outposts_travelled - outposts_before));
    }

    [Theory]
    [InlineData(0, TravelMode.FARM, 0, 1)]
    [InlineData(0, TravelMode.PUSH, 5, 0)]
    [InlineData(5, TravelMode.FARM, 5, 0)]
    public void Hold_mode_turns_back_before_an_unclaimed_outpost(int claimed, TravelMode mode, int goes_to, int turns)
    {
        Profile.data.furthest_outpost_reached_idx = At(claimed);
        Travel(At(4));
        Generator.SetTravelMode(mode);
        long maps = Profile.data.total_num_maps_travelled;
        int turned = 0;
        // And whoever looks on is told why.
        Generator.on_farm += () => turned += VostleUtil.GetDialogue()!.active_messages.Count;
        Beat();
        Assert.Equal((At(goes_to), turns, maps + 1 - turns), (Map.idx, turned, Profile.data.total_num_maps_travelled));
    }

    [Fact]
    public void Who_walks_back_out_of_a_map_comes_home()
    {
        Travel(At(3));
        Party.Teleport(new(-0.9f, 0.5f));
        host.Run(0.1f);
        Settle();
        Assert.Equal(At(0), Map.idx);
    }

    [Fact]
    public void The_last_map_of_a_dimension_waits_for_the_players_answer()
    {
        int last = Scene.world.GetSegmentDefStore(WorldID.REGULAR)!.GetWorldLength(0) - 1;
        Travel(At(last));
        PassTheEnd();
        host.Run(3);
        Assert.Equal((true, true, At(last)), (Generator.awaiting_ascension, Party.GetIsDead(), Map.idx));
        Scene.DespawnAndRespawnAtHome();
        host.Frame();
        Settle();
        Assert.Equal((false, At(0)), (Generator.awaiting_ascension, Map.idx));
    }

    [Theory]
    [InlineData(0, 4, 0, 5)]
    [InlineData(0, 19, 1, 0)]
    public void A_floor_of_the_tower_pays_once_and_ends_at_home(int depth, int floor, int next_depth, int next_floor)
    {
        var idx = new WorldChunkIndex(depth, floor, WorldID.TOWER);
        Travel(idx);
        int bag = Profile.data.character_inventory.Count;
        var heard = new List<string>();
        Generator.on_payout_tower_level += (paid, gems, monsters) => heard.Add($"{paid.distance_idx} pays {monsters.Count}");
        Generator.on_beat_tower_level += beaten => heard.Add($"{beaten.distance_idx} beaten");
        PassTheEnd();
        host.Run(0.1f);
        Settle();
        int dummies = TowerRewards.GetRewardsForFloorIdx(idx)!.characters.Count;
        Assert.Equal([$"{floor} pays {dummies}", $"{floor} beaten"], heard);
        Assert.Equal((bag + dummies, At(0)), (Profile.data.character_inventory.Count, Map.idx));
        Assert.Equal(new(next_depth, next_floor, WorldID.TOWER), Profile.data.furthest_tower_map_reached_idx);
    }

    [Fact]
    public void Whoever_goes_to_the_shop_after_a_floor_finds_the_team_at_home()
    {
        Travel(new(0, 3, WorldID.TOWER));
        PassTheEnd();
        Assert.True(host.RunUntil(static () => Scene.is_respawning, 5));
        Scene.shop_overlay_launcher.Launch("", "");
        host.Run(5);
        Objects.Find<ShopCanvas>()!.Close(use_ripple: false);
        host.Run(5);
        Assert.Equal((true, At(0)), (HasParty, Map.idx));
    }

    /// <summary>One gust of wind opens it, and the new map is there when it closes.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.3f)]
    [InlineData(0.6f)]
    [InlineData(1)]
    public void The_shop_opens_at_once_while_a_map_changes(float seconds)
    {
        Travel(At(2));
        PassTheEnd();
        Assert.True(host.RunUntil(static () => Generator.IsTransitioning(), 5));
        host.Run(seconds);
        Scene.shop_overlay_launcher.Launch("", "");
        Assert.True(host.RunUntil(static () => Objects.Find<ShopCanvas>() != null, 0.7f));
        host.Run(5);
        Objects.Find<ShopCanvas>()!.Close(use_ripple: false);
        host.Run(5);
        Assert.Equal((true, At(3)), (HasParty, Map.idx));
    }

    [Theory]
    [InlineData(3, 0, 4)]
    [InlineData(-1, 1, 0)]
    public void An_event_world_leads_on_to_the_end_of_its_dimension(int distance, int next_depth, int next_distance)
    {
        int length = Scene.world.GetSegmentDefStore(WorldID.PIRATES_COVE)!.GetWorldLength(0);
        Travel(new(0, (distance + length) % length, WorldID.PIRATES_COVE));
        Beat();
        var next = new WorldChunkIndex(next_depth, next_distance, WorldID.PIRATES_COVE);
        Assert.Equal((next, next_depth == 0 ? next : At(0)), (Profile.data.furthest_aether_map_reached_idx, Map.idx));
    }
}
