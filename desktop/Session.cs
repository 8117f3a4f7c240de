using System.Diagnostics;
using Engine;
using Vostle;

namespace Desktop;

/// <summary>One run of the program, with a window or without.</summary>
internal sealed class Session(Options options)
{
    private const float ShotEvery = 5, UnseenSeconds = 60;

    private readonly string folder = options.Data
        ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.Create), "vostle");

    public int Run()
    {
        Log.Written += (message, stack, kind) =>
        {
            if (kind != LogKind.Info) Console.Error.WriteLine(kind == LogKind.Error && stack.Length > message.Length ? stack : message);
        };
        // The bench plays with made-up monsters, which must not end up in the player's own game.
        var start = new GameStart(options.Scene != null && options.Data == null ? new MemoryFiles() : new DiskFiles(folder), options.Seed, options.Date);
        string reason = "";
        using var host = options.Headless ? Host.Unseen(start) : Host.Windowed("Vostle", start, out reason) ?? Host.Unseen(start);
        if (reason != "") Console.WriteLine($"There is no display here ({reason}), so the game plays a minute without one and leaves screenshots in {Shots(true)}.");
        if (!Open()) return 2;

        if (options.Headless || reason != "") RunUnseen(host, isReplacement: reason != "");
        else
        {
            using var music = AudioClips.MakeMusic(Path.Combine(folder, "music"), "home", "forest");
            host.RunWindow(options.Seconds);
        }
        return host.Errors.Count > 0 ? 1 : 0;
    }

    private bool Open()
    {
        if (options.Scene == null)
        {
            Game.Open();
            return true;
        }
        var scene = SceneTest.AllIn(typeof(Game).Assembly).FirstOrDefault(scene => scene.Name.Equals(options.Scene, StringComparison.OrdinalIgnoreCase));
        if (scene == null)
        {
            Console.Error.WriteLine($"No scene is called {options.Scene}; --list names them.");
            return false;
        }
        Game.Prepare();
        scene.Show();
        return true;
    }

    private string? Shots(bool isReplacement) => options.Shots ?? (isReplacement ? Path.Combine(folder, "screenshots") : null);

    private void RunUnseen(Host host, bool isReplacement)
    {
        float seconds = options.Seconds ?? (isReplacement ? UnseenSeconds : float.PositiveInfinity), step = options.Fast ? 1 / 30f : 1 / 60f;
        string? shots = Shots(isReplacement);
        if (shots != null) Directory.CreateDirectory(shots);
        double next = ShotEvery;
        long begin = Stopwatch.GetTimestamp();
        var walker = new Walker();
        var restless = options.Restless ? new RestlessPlayer(host, options.Seed ?? 0) : null;
        for (long frame = 1; Clock.Now < seconds - Clock.Due && !App.IsQuitting; frame++)
        {
            host.Frame(step);
            if (restless == null) walker.Step();
            else restless.Step();
            if (shots != null && Clock.Now >= next - Clock.Due)
            {
                host.Shot().Save(Path.Combine(shots, $"{next:0000}.png"));
                next += ShotEvery;
            }
            double early = frame * step - Stopwatch.GetElapsedTime(begin).TotalSeconds;
            if (!options.Fast && early > 0.002) Thread.Sleep(TimeSpan.FromSeconds(early));
        }
        if (shots != null) host.Shot().Save(Path.Combine(shots, "end.png"));
        App.Quit();
        host.Close();
    }
}
