using Engine;

namespace Tests;

public sealed class RandomTests : IDisposable
{
    public void Dispose() => StartSeed.Set(null);

    /// <summary>Saved seeds lead back to the same shop offers only as long as these numbers stay.</summary>
    [Fact]
    public void A_seed_gives_the_same_draws_for_ever()
    {
        var random = new SeededRandom(42);
        Assert.Equal([83, 378, 680, 924, 991], Draws(5, () => random.Next(1000)));
    }

    [Fact]
    public void The_start_seed_fixes_every_source()
    {
        static double[] Play()
        {
            StartSeed.Set(7);
            return
            [
                EngineRandom.Value, EngineRandom.Range(0, 1000), EngineRandom.Range(0f, 5f), new CryptoRandom().NextDouble(),
                new SeededRandom().NextDouble(), StartSeed.SourceFor("x").NextDouble(),
            ];
        }
        double[] first = Play();
        Assert.Equal(first, Play());
        Assert.Equal(first.Length, first.Distinct().Count());
    }

    [Fact]
    public void Ranges_hold_their_ends()
    {
        var random = new SeededRandom(1);
        int[] counts = new int[6];
        for (int i = 0; i < 60_000; i++) counts[random.Next(-3, 3) + 3]++;
        Assert.All(counts, count => Assert.InRange(count, 9_500, 10_500));
        Assert.Equal(int.MaxValue - 1, new Steered(0.9999999999).Next(int.MaxValue));
        Assert.Equal(int.MinValue, new Steered(0).Next(int.MinValue, int.MaxValue));
        Assert.Equal(0, random.Next(0));
        Assert.Throws<ArgumentOutOfRangeException>(() => random.Next(-1));
    }

    [Fact]
    public void The_shared_source_reaches_both_ends()
    {
        EngineRandom.Source = new Steered(0);
        Assert.Equal((0f, 0.1f), (EngineRandom.Value, EngineRandom.Range(0.1f, -7.3f)));
        EngineRandom.Source = new Steered(1 - 1e-12);
        Assert.Equal((1f, -7.3f), (EngineRandom.Value, EngineRandom.Range(0.1f, -7.3f)));
    }

    [Fact]
    public void Secret_draws_spread_evenly_below_one()
    {
        StartSeed.Set(null);
        var random = new CryptoRandom();
        double[] draws = Draws(20_000, random.NextDouble);
        Assert.All(draws, draw => Assert.InRange(draw, 0, 1 - 1.0 / (1L << 32)));
        Assert.InRange(draws.Average(), 0.48, 0.52);
        Assert.All(draws, draw => Assert.Equal(0, draw * (1L << 32) % 1));
    }

    private static T[] Draws<T>(int count, Func<T> draw) => [.. Enumerable.Range(0, count).Select(_ => draw())];

    private sealed class Steered(double draw) : RandomSource
    {
        public override double NextDouble() => draw;
    }
}
