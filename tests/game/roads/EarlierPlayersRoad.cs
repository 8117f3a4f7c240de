/*
 * Starts the game on stored saves of five ages and checks that old players keep their monsters,
 * are asked for consent once, and are taught only what they don't know yet. Open restarts the game
 * and listens to its analytics, which fill the list of tutorials told. This road's own Play lets a
 * simulated newcomer act and takes a picture of each lesson.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Saves from the time before there were tutorials, of several ages.</summary>
public sealed class EarlierPlayersRoad : Road
{
    private readonly List<string> told = [];

    private static HashSet<long> Monsters => [.. Profile.data.character_inventory.Select(static one => one.id)];

    /// <summary>
    /// The saves are embedded in the test assembly; a name that is not there fails at the copying.
    /// </summary>
    private static byte[] Read(string name)
    {
        using var file = typeof(EarlierPlayersRoad).Assembly.GetManifestResourceStream("saves/" + name)!;
        using var bytes = new MemoryStream();
        file.CopyTo(bytes);
        return bytes.ToArray();
    }

    /// <summary>With what they are spared, and what they hear in the first minutes.</summary>
    [Theory]
    [InlineData("minute", "startup", "return_home natural_drops consumption")]
    [InlineData("hour", "startup return_home", "consumption natural_drops offline_progress")]
    [InlineData("weeks", "startup return_home", "consumption locking natural_drops")]
    [InlineData("season", "startup return_home rarity_boost", "consumption locking selling")]
    [InlineData("year", "startup return_home rarity_boost", "consumption locking selling prestige")]
    public void They_are_asked_once_keep_everything_and_learn_what_is_new(string age, string known, string news)
    {
        title += $" {age}";
        // The old save must lie on a fresh disk before Open, since the start reads it from there.
        Storage.Files = new MemoryFiles();
        Storage.Write(VostleProfileModel.file_name, Read(age));
        Open(hours: 5 * 24);
        Assert.Equal("", Profile.load_notice);
        var monsters = Monsters;
        Reach("asked", static () => Objects.Find<GDPROverlay>() != null && !HasLoadingPicture, 10);
        // The mixer is held at 350 while the question is open and has to be back at 22000 once it
        // is answered.
        Assert.Equal(350, Mixer.Main["frequency"]);
        Play(30);
        Station("half a minute");
        // Some news wait for an occasion, such as a sticker on the road.
        for (int i = 0; i < 3 && (i == 0 || news.Split(' ').Except(told).Any()); i++) Play(600);
        Station("ten minutes or more");
        Assert.Empty(told.Intersect(known.Split(' ')));
        // Each expected lesson must have been told; further ones are allowed, unless the line
        // above rules them out.
        Assert.Superset(news.Split(' ').ToHashSet(), told.ToHashSet());
        Assert.Equal(22000, Mixer.Main["frequency"]);
        // The first argument is the larger set: monsters may join, but none of the old ones may be
        // missing.
        Assert.Subset(Monsters, monsters);

        App.Quit();
        Open(hours: 0.5);
        host.Run(10);
        Station("the second time");
        Assert.Null(Objects.Find<GDPROverlay>());
        Assert.Subset(Monsters, monsters);
    }

    private void Open(double hours)
    {
        StartAgain(hours);
        VostleAnalytics.sink = (name, fields) =>
        {
            if (name == "start_tutorial") told.Add((string)fields["what"]);
        };
    }

    /// <summary>
    /// Takes the place of the play method in Road. It acts, then runs half a second at 30 frames a
    /// second, so Play(600) makes 1200 decisions.
    /// </summary>
    private new void Play(float seconds)
    {
        var player = new Newcomer(host);
        for (float time = 0; time < seconds; time += 0.5f)
        {
            int known = told.Count;
            player.Act();
            host.Run(0.5f, 1 / 30f);
            // Compares with the count before the step, so a lesson is pictured at the moment it
            // begins.
            if (told.Count > known) Station(told[^1]);
        }
    }
}
