using Vostle;
using static Vostle.BuildingID;

namespace Tests;

public sealed class BuildingPriceTests : ProfileFixture
{
    /// <summary>In double precision, two of them would be one less or more.</summary>
    [Theory]
    [InlineData(MERCHANT, 0, 5_000)]
    [InlineData(ALTAR, 1, 410_000)]
    [InlineData(ALCHEMIST, 2, 2_691_199)]
    [InlineData(NONE, 3, 0)]
    public void Each_level_costs_more_gold(BuildingID building, int level, long gold) => Assert.Equal(gold, BuildingHelpers.GetLevelPrice(building, level).gold);

    [Theory]
    [InlineData(MERCHANT, 0, "", true)]
    [InlineData(BARRACKS, 0, "REQUIRES MERCHANT", false)]
    [InlineData(MERCHANT, 2, "REACH MAP 40", false)]
    [InlineData(APOTHECARY, 6, "REACH TOWER 6", false)]
    [InlineData(SECRET_LAB, 0, "REACH DIMENSION 2", false)]
    [InlineData(MERCHANT, 2, "", true, 0, 39)]
    [InlineData(MERCHANT, 9, "", true, 1, 0)]
    [InlineData(SECRET_LAB, 0, "", true, 1, 0)]
    [InlineData(SECRET_LAB, 7, "REACH TOWER 11", false, 1, 0)]
    [InlineData(MERCHANT, 10, "", false, 1, 0)]
    public void A_level_waits_for_what_must_be_reached(BuildingID building, int level, string said, bool can_afford, int depth = 0, int distance = 0)
    {
        Data.gold = long.MaxValue;
        Data.mono_furthest_map_reached_idx = new(depth, distance, WorldID.REGULAR);
        var price = BuildingHelpers.GetLevelPrice(building, level);
        Assert.Equal((said, can_afford), (BuildingHelpers.Describe(BuildingHelpers.GetMissing(profile, price), price), BuildingHelpers.CanAffordLevelUp(profile, building, level)));
    }

    [Fact]
    public void Exactly_the_price_is_enough_and_the_last_hindrance_is_named()
    {
        Data.gold = 4_999;
        Assert.False(BuildingHelpers.CanAffordLevelUp(profile, MERCHANT, 0));
        Data.gold++;
        Assert.True(BuildingHelpers.CanAffordLevelUp(profile, MERCHANT, 0));
        Assert.Equal(BuildingRequirement.TOWER, BuildingHelpers.GetMissing(profile, new(1) { min_furthest_map_reached_idx = 5, min_tower_map_reached = 5 }));
    }
}
