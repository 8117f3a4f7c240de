using Vostle;

namespace Tests;

public class ProgressTests : ProfileFixture
{
    [Fact]
    public void Going_back_moves_only_the_last_visited_map()
    {
        profile.NoteMapReached(new(1, 3, WorldID.REGULAR));
        profile.NoteMapReached(new(0, 9, WorldID.REGULAR));
        profile.NoteMapReached(new(0, 4, WorldID.TOWER));

        Assert.Equal(new(0, 9, WorldID.REGULAR), Data.last_visited_map_idx);
        Assert.Equal(new(1, 3, WorldID.REGULAR), Data.furthest_map_reached_idx);
        Assert.Equal(new(1, 3, WorldID.REGULAR), Data.mono_furthest_map_reached_idx);
        Assert.Equal(new(0, 4, WorldID.TOWER), Data.furthest_tower_map_reached_idx);
    }

    [Theory]
    [InlineData(0, 48, false)]
    [InlineData(0, 49, true)]
    [InlineData(1, 0, true)]
    public void The_tower_opens_behind_the_first_boss(int depth, int distance, bool is_open)
    {
        Data.mono_furthest_map_reached_idx = new(depth, distance, WorldID.REGULAR);
        Assert.Equal(is_open, profile.HasUnlockedTower());
    }

    [Fact]
    public void Buildings_rise_to_level_ten()
    {
        Data.gold = 100_000_000_000;
        profile.LevelBuilding(BuildingID.MERCHANT);
        Assert.Equal((1, 99_999_995_000), (profile.GetBuildingLevel(BuildingID.MERCHANT), Data.gold));
        for (int i = 0; i < 12; i++) profile.LevelBuilding(BuildingID.MERCHANT);
        Assert.Equal(10, profile.GetBuildingLevel(BuildingID.MERCHANT));
    }

    [Fact]
    public void Check_ins_without_network_are_counted_until_one_has_it()
    {
        for (int i = 0; i < 3; i++) profile.CheckIn();
        Assert.Equal((3, -1), (Data.num_failed_checkins, Data.last_checkin_time));
        Assert.Equal(-1, profile.GetWarpedNetworkTime());

        QVTime.instance.NetworkNowSecs = 5000;
        profile.CheckIn();
        profile.WarpTime(3600);
        Assert.Equal((0, 5000, 8600), (Data.num_failed_checkins, Data.last_checkin_time, profile.GetWarpedNetworkTime()));
    }

    [Fact]
    public void Keys_above_the_daily_number_stay()
    {
        (Data.has_tower_boost, Data.num_tower_keys, Data.num_paid_tower_attempts_today) = (true, 3, 2);
        profile.ReplenishTowerKeys();
        profile.ReplenishAetherKeys();
        Assert.Equal((3, 0, 0), (Data.num_tower_keys, Data.num_paid_tower_attempts_today, Data.num_aether_keys));

        profile.AddTowerKeys(-4, SourcesAndSinks.TOWER_ATTEMPT);
        QVTime.instance.NetworkNowSecs = 5000;
        profile.ReplenishAetherKeys();
        Assert.Equal((3, 1, 5000), (Data.num_tower_keys, Data.num_aether_keys, Data.last_aether_reset_time));
    }

    [Fact]
    public void What_boxes_gave_is_summed_up_by_capsule()
    {
        foreach (int pull in new[] { 2, 0, 2 }) profile.RecordCommonCaptureBoxPull(pull);
        Assert.Equal([(2, 2), (0, 1)], Data.common_capture_box_history.Select(entry => (entry.id, entry.quantity)));
    }
}
