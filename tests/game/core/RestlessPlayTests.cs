using Engine;
using Vostle;

namespace Tests;

/// <summary>A minute each; <c>--headless --fast --restless --seconds 3600 --seed N</c> plays an hour.</summary>
public sealed class RestlessPlayTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    [InlineData(6)]
    [InlineData(8)]
    [InlineData(10)]
    public void Whatever_is_pressed_nothing_hangs_and_nothing_is_lost(int seed)
    {
        using var host = Host.Headless(seed);
        ReadyPlayer.Open();
        var player = new RestlessPlayer(host, seed);
        for (int i = 0; i < 60 * 30; i++)
        {
            host.Frame(1 / 30f);
            player.Step();
        }
        Assert.Empty(host.Errors);
        Assert.False(App.IsQuitting);
    }
}
