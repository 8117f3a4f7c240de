using Engine;
using Vostle;

namespace Tests;

/// <summary>Saves from the time before there were tutorials, of several ages.</summary>
public sealed class EarlierPlayersTests : IDisposable
{
    private const string main_file = "DELETEME";

    private readonly List<string> told = [];
    private Host host = Host.Headless(date: new(2026, 1, 10, 12, 0, 0, DateTimeKind.Utc));

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public void Dispose() => host.Dispose();

    private static byte[] Read(string name)
    {
        using var file = typeof(EarlierPlayersTests).Assembly.GetManifestResourceStream("saves/" + name)!;
        using var bytes = new MemoryStream();
        file.CopyTo(bytes);
        return bytes.ToArray();
    }

    /// <summary>With what they know.</summary>
    [Theory]
    [InlineData("minute", "startup offline_progress")]
    [InlineData("hour", "startup offline_progress return_home natural_drops")]
    [InlineData("weeks", "startup offline_progress return_home natural_drops consumption locking")]
    [InlineData("season", "startup offline_progress return_home natural_drops consumption locking outposts rarity_boost ulterbrink tower CITY")]
    [InlineData("year", "startup offline_progress return_home natural_drops consumption locking outposts rarity_boost ulterbrink tower CITY SWAMP UNDERWORLD items prestige")]
    public void They_are_asked_once_keep_everything_and_go_on(string age, string known)
    {
        Storage.Write(main_file, Read(age));
        Open();
        var (monsters, gold) = (Profile.data.character_inventory.Select(static one => one.id).ToHashSet(), Profile.data.gold);
        Assert.True(host.RunUntil(static () => Objects.Find<GDPROverlay>() != null, 10));
        Assert.Equal(350, Mixer.Main["frequency"]);
        Play(30);
        Assert.True(told.Count <= 2, string.Join(' ', told));
        Play(600);
        Assert.Empty(told.Intersect(known.Split(' ')));
        Assert.Equal(22000, Mixer.Main["frequency"]);
        Assert.Subset(Profile.data.character_inventory.Select(static one => one.id).ToHashSet(), monsters);

        App.Quit();
        host.Close();
        var disk = Storage.Files;
        host.Dispose();
        host = Host.Headless(date: new(2026, 1, 10, 12, 30, 0, DateTimeKind.Utc));
        Storage.Files = disk;
        Open();
        host.Run(10);
        Assert.Null(Objects.Find<GDPROverlay>());
        Assert.Subset(Profile.data.character_inventory.Select(static one => one.id).ToHashSet(), monsters);
    }

    private void Open()
    {
        Game.Open();
        VostleAnalytics.sink = (name, fields) =>
        {
            if (name == "start_tutorial") told.Add((string)fields["what"]);
        };
    }

    private void Play(float seconds)
    {
        var player = new Newcomer(host);
        for (float time = 0; time < seconds; time += 0.5f)
        {
            player.Act();
            Assert.Null(Objects.Find<OpeningCutscene>());
            host.Run(0.5f, 1 / 30f);
        }
    }
}
