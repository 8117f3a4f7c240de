using Vostle;

namespace Tests;

public class DifficultyCurvesTests
{
    private static readonly WorldSegmentDefStore regular = new RegularSegmentDefStore();
    private static readonly WorldSegmentDefStore tower = new TowerSegmentDefStore();
    private static readonly WorldSegmentDefStore aether = new PiratesCoveSegmentDefStore();

    // Levels are kept for each map, whatever world it was first asked for.
    public DifficultyCurvesTests() => DifficultyCurves.Reset();

    private static WorldChunkIndex At(int depth, int distance) => new(depth, distance, WorldID.REGULAR);

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0, 1, 1)]
    [InlineData(0, 17, 18)]
    [InlineData(0, 18, 25)]
    [InlineData(0, 40, 75)]
    [InlineData(0, 80, 285)]
    [InlineData(0, 99, 342)]
    [InlineData(0, 100, 360)]
    [InlineData(1, 0, 360)]
    [InlineData(1, 10, 375)]
    [InlineData(1, 124, 985)]
    [InlineData(1, 125, 1012)]
    [InlineData(2, 0, 1012)]
    [InlineData(2, 150, 2159)]
    [InlineData(3, 0, 2159)]
    public void Regular(int depth, int distance, long level) => Assert.Equal(level, DifficultyCurves.Regular(At(depth, distance), regular));

    [Theory]
    [InlineData(0, 99, 1)]
    [InlineData(1, 0, 1)]
    [InlineData(1, 50, 1.159999966621399)]
    [InlineData(1, 125, 2)]
    [InlineData(2, 0, 3)]
    [InlineData(2, 75, 4)]
    [InlineData(2, 150, 6)]
    [InlineData(3, 75, 10)]
    public void RegularHP(int depth, int distance, double factor) => Assert.Equal(factor, DifficultyCurves.RegularHP(At(depth, distance), regular), 1e-15);

    [Theory]
    [InlineData(0, 0, 40, 3)]
    [InlineData(0, 1, 48, 3)]
    [InlineData(0, 5, 99, 3)]
    [InlineData(0, 6, 119, 4)]
    [InlineData(0, 19, 1277, 10)]
    [InlineData(1, 0, 1357, 10)]
    [InlineData(2, 0, 3992, 66)]
    [InlineData(2, 19, 8943, 514)]
    [InlineData(3, 0, 9263, 1026)]
    public void Tower(int depth, int floor, long level, double factor)
    {
        Assert.Equal(level, DifficultyCurves.Tower(At(depth, floor), tower));
        Assert.Equal(factor, DifficultyCurves.TowerHP(At(depth, floor), tower));
    }

    [Theory]
    [InlineData(0, 0, 30, 2)]
    [InlineData(0, 1, 32, 2)]
    [InlineData(0, 49, 817, 9)]
    [InlineData(1, 0, 922, 9)]
    [InlineData(2, 0, 2349, 65)]
    public void Aether(int depth, int distance, long level, double factor)
    {
        Assert.Equal(level, DifficultyCurves.Aether(At(depth, distance), aether));
        Assert.Equal(factor, DifficultyCurves.AetherHP(At(depth, distance), aether));
    }

    [Fact]
    public void Levels_stop_at_the_largest_number()
    {
        Assert.Equal(long.MaxValue, DifficultyCurves.Regular(At(150, 0), regular));
        Assert.Equal(long.MaxValue, DifficultyCurves.Tower(At(70, 0), tower));
        Assert.Equal(long.MaxValue, DifficultyCurves.Aether(At(100, 0), aether));
    }
}
