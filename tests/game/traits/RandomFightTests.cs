using Vostle;

namespace Tests;

/// <summary>Nothing throws, hangs or overflows.</summary>
public sealed class RandomFightTests
{
    private const int fights = 150;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Anybody_can_meet_anybody(int seed)
    {
        using var stage = new RandomFights();
        stage.Run(seed, fights, 15, 1, 60, 2_000, 1_000_000_000_000);
        Assert.InRange(VostleUtil.GetProfile().data.num_characters_killed, fights, fights * 5);
    }

    /// <summary>But for a few who are immune to each other: there the player is told to turn back.</summary>
    [Fact]
    public void Fights_among_equals_come_to_an_end()
    {
        using var stage = new RandomFights();
        Assert.InRange(stage.Run(1, 100, 400, 60), 95, 100);
    }
}
