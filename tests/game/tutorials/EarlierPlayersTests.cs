using Engine;
using Vostle;

namespace Tests;

/// <summary>Saves from the time before there were tutorials, of several ages.</summary>
public sealed class EarlierPlayersTests : IDisposable
{
    private readonly Host host = Host.Headless(date: new(2026, 1, 10, 12, 0, 0, DateTimeKind.Utc));

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public void Dispose() => host.Dispose();

    private static byte[] Read(string name)
    {
        using var file = typeof(EarlierPlayersTests).Assembly.GetManifestResourceStream("saves/" + name)!;
        using var bytes = new MemoryStream();
        file.CopyTo(bytes);
        return bytes.ToArray();
    }

    [Theory]
    [InlineData("minute")]
    [InlineData("hour")]
    [InlineData("weeks")]
    [InlineData("months")]
    [InlineData("months2")]
    [InlineData("months4")]
    public void They_are_asked_once_and_go_on(string age)
    {
        Storage.Write("DELETEME", Read(age));
        Game.Open();
        var data = Profile.data;
        var player = new Newcomer(host);
        File.AppendAllText("/tmp/first/old.txt", $"{age}: {string.Join(' ', data.tutorial_progress.Select(p => p.Key + "=" + p.Value))} | own {data.character_inventory.Count} gold {data.gold} map {data.furthest_map_reached_idx} outpost {data.furthest_outpost_reached_idx}\n");
        string last = "";
        for (int i = 0; i < 2 * 300; i++)
        {
            string done = player.Act();
            string line = $"{i / 2f,6} {VostleUtil.GetWorld()?.GetCurrentChunk()?.idx.distance_idx} own {data.character_inventory.Count} | {done} | {Newcomer.Asked}";
            if (line[6..] != last) File.AppendAllText("/tmp/first/old.txt", line + "\n");
            last = line[6..];
            host.Run(0.5f, 1 / 30f);
        }
    }
}
