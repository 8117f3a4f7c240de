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
    public void Whatever_is_pressed_nothing_hangs_and_nothing_is_lost(int seed) => Play(seed, 60);

    /// <summary>A fault that it finds can be found again.</summary>
    [Fact]
    public void One_seed_plays_the_same_game_twice() => Assert.Equal(Play(4, 20), Play(4, 20));

    /// <summary>The player may stop the game for as long as he likes, but nothing else may.</summary>
    [Theory]
    [InlineData(TravelModifierControls.pause_tag, false)]
    [InlineData("something else", true)]
    public void Only_the_players_own_pause_is_no_hang(string tag, bool is_hang)
    {
        using var host = Host.Headless();
        if (is_hang) host.ExpectError("the game stands still");
        ReadyPlayer.Open();
        host.Run(5);
        Pauser.instance.Pause(true, tag);
        var watch = new Watch(longest_pause: 60);
        for (int i = 0; i < 700; i++)
        {
            host.Frame(0.1f);
            watch.Look(VostleUtil.GetPlayScene()!);
        }
    }

    /// <summary>What the player owns at the end.</summary>
    private static string Play(int seed, int seconds)
    {
        using var host = Host.Headless(seed);
        ReadyPlayer.Open();
        var player = new RestlessPlayer(host, seed);
        for (int i = 0; i < seconds * 30; i++)
        {
            host.Frame(1 / 30f);
            player.Step();
        }
        Assert.Empty(host.Errors);
        Assert.False(App.IsQuitting);
        var data = VostleUtil.GetProfile().data;
        // Months of progress are still there.
        Assert.True(seed % 2 == 1 || data.character_inventory.Count + data.num_characters_sold + data.num_characters_consumed >= 60);
        return ProfileJson.Write(data.character_inventory) + data.gold + data.last_visited_map_idx;
    }
}
