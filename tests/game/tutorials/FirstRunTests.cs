using Engine;
using Vostle;

namespace Tests;

public sealed class FirstRunTests : GameFixture
{
    public FirstRunTests() : base(is_new: true) { }

    [Fact]
    public void A_new_player_is_led_to_a_team()
    {
        var player = new Newcomer(host);
        string last = "";
        for (int i = 0; i < 2 * 600 && Profile.GetTutorialProgress("startup") < 1; i++)
        {
            string done = player.Act();
            string line = $"{i / 2f,6} {Scene?.world.GetCurrentChunk()?.idx.distance_idx} gold {Profile.data.gold} own {Profile.data.character_inventory.Count} | {done} | {Newcomer.Asked}";
            if (line[6..] != last && Environment.GetEnvironmentVariable("FIRST") is { } f) { File.AppendAllText(f + "/log.txt", line + "\n"); }
            if (Environment.GetEnvironmentVariable("FIRST") is { } g) host.Shot().Save($"{g}/{i:0000}.png");
            last = line[6..];
            host.Run(0.5f, 1 / 30f);
        }
        Assert.Equal(1, Profile.GetTutorialProgress("startup"));
    }
}
