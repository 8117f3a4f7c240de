using Vostle;

namespace Tests;

public class RegularSegmentDefStoreTests
{
    private const int None = int.MaxValue;
    private static readonly RegularSegmentDefStore store = new();

    private static WorldChunkIndex At(int depth, int distance) => new(depth, distance, WorldID.REGULAR);

    [Fact]
    public void The_last_dimension_repeats_for_ever()
    {
        Assert.Equal([100, 125, 150, 150, 150], new[] { 0, 1, 2, 3, 7 }.Select(store.GetWorldLength));
        Assert.Equal([235, 375, 532], new[] { At(2, 10), At(3, 0), At(4, 7) }.Select(store.GetAbsoluteIdx));
        Assert.Equal(At(5, 25), store.GetIthOutpostIdx(5, 1, WorldID.REGULAR));
    }

    [Theory]
    [InlineData(0, BiomeID.INTRO)]
    [InlineData(-3, BiomeID.INTRO)]
    [InlineData(5, BiomeID.FOREST_OUTPOST)]
    [InlineData(18, BiomeID.CITY)]
    [InlineData(99, BiomeID.UNDERWORLD_BOSS)]
    [InlineData(100, null)]
    [InlineData(1000, null)]
    public void Finds_the_segment_of_a_map(int distance, BiomeID? biome) => Assert.Equal(biome, store.GetSegmentDefForIdx(At(0, distance))?.biome);

    [Theory]
    [InlineData(0, new[] { 5, 12, 21, 32, 43, 55, 68, 83 }, new[] { 17, 38, 62, 99 })]
    [InlineData(1, new[] { 8, 18, 32, 47, 62, 77, 93, 108 }, new[] { 27, 56, 87, 124 })]
    [InlineData(2, new[] { 11, 25, 44, 61, 81, 98, 117, 132 }, new[] { 36, 73, 111, 149 })]
    public void Outposts_and_bosses_stand_in_their_places(int depth, int[] outposts, int[] bosses)
    {
        Assert.Equal([.. outposts, None, outposts[0]], Enumerable.Range(0, 10).Select(i => store.GetIthOutpostIdx(depth, i, WorldID.REGULAR).distance_idx));
        Assert.Equal(Enumerable.Range(0, 8), outposts.Select(distance => store.GetOutpostCardinality(At(depth, distance))));

        int boss = 0;
        Assert.Equal([.. bosses, None], Enumerable.Range(0, 5).Select(_ => boss = store.GetNextBossIdx(At(depth, boss))));
        Assert.Equal([0, 1, 2, 3], bosses.Select(distance => store.GetNumBossesPriorToIdx(At(depth, distance))));
        Assert.Equal(4, store.GetNumBossesPriorToIdx(At(depth, bosses[3] + 1)));
    }

    [Theory]
    [InlineData(4, 5)]
    [InlineData(5, 12)]
    [InlineData(98, None)]
    [InlineData(100, 5)]
    public void The_next_outpost_is_never_the_one_we_stand_on(int distance, int next) => Assert.Equal(next, store.GetNextOutpostIdx(At(0, distance)));

    [Theory]
    [InlineData(0, 5)]
    [InlineData(12, 17)]
    [InlineData(17, 21)]
    public void The_next_point_of_interest_is_an_outpost_or_a_boss(int distance, int next) => Assert.Equal(next, store.GetIdxOfNextPOI(At(0, distance)));

    [Theory]
    [InlineData(0, BiomeID.CITY, 18)]
    [InlineData(18, BiomeID.CITY, 22)]
    [InlineData(98, BiomeID.CITY, 0)]
    [InlineData(5, BiomeID.INTRO, 0)]
    public void Finds_the_next_map_of_a_biome(int distance, BiomeID biome, int next) => Assert.Equal(next, store.GetIdxOfNextBiomeOccurence(At(0, distance), biome));

    [Theory]
    [InlineData(0, 0)]
    [InlineData(6, 1)]
    [InlineData(13, 2)]
    [InlineData(99, 8)]
    public void Counts_the_outposts_behind_us(int distance, int outposts) => Assert.Equal(outposts, store.GetOutpostCardinality(At(0, distance)));

    [Theory]
    [InlineData(5, 0)]
    [InlineData(6, 1)]
    [InlineData(13, 1)]
    [InlineData(14, 2)]
    [InlineData(141, 7)]
    [InlineData(142, 8)]
    public void Old_saves_find_their_outpost(int distance, int outposts)
    {
        var old_store = new RegularSegmentDefStore2();
        Assert.Equal(168, old_store.GetWorldLength(1));
        Assert.Equal(outposts, old_store.GetOutpostCardinality(At(1, distance)));
    }
}
