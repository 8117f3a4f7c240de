using Vostle;

namespace Tests;

public sealed class ProbabilityMassFunctionTests
{
    private static ProbabilityMassFunction Table(float a = 0.5f, float b = 0.3f, float c = 0.2f) =>
        new(new Dictionary<int, float> { [3] = c, [1] = a, [2] = b });

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.55, 2)]
    [InlineData(0.81, 3)]
    public void The_likeliest_come_first(double draw, int expected)
    {
        var table = Table();
        table.random = new SteeredRandom(draw);
        Assert.Equal(expected, table.Roll());
    }

    [Fact]
    public void What_is_missing_to_one_goes_to_the_least_likely()
    {
        var table = Table(c: 0.19f);
        table.random = new SteeredRandom(0.999);
        Assert.Equal(3, table.Roll());
    }

    [Fact]
    public void Adjusting_keeps_the_total()
    {
        var table = Table();
        table.EvenAdjust(1, 0.2f);
        AssertOptions(table, 0.7f, 0.2f, 0.1f);
        table.Reset();
        table.ProportionalAdjust(1, 0.25f);
        AssertOptions(table, 0.75f, 0.15f, 0.1f);
        table.EvenAdjust(9, 0.2f);
        AssertOptions(table, 0.75f, 0.15f, 0.1f);
        table.Reset();
        AssertOptions(table, 0.5f, 0.3f, 0.2f);
    }

    private static void AssertOptions(ProbabilityMassFunction table, float a, float b, float c)
    {
        Assert.Equal(a, table.GetProbability(1), 5);
        Assert.Equal(b, table.GetProbability(2), 5);
        Assert.Equal(c, table.GetProbability(3), 5);
    }
}
