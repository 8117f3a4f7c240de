using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine;
using Vostle;

namespace Desktop;

/// <summary>One run of the program, with a window or without.</summary>
internal sealed class Session(Options options)
{
    private const float UnseenSeconds = 60;

    private readonly string folder = options.Data
        ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify), "vostle");

    private bool isLeaving;

    /// <summary>The bench plays with made-up monsters, which must not end up in the player's own game.</summary>
    private bool KeepsNothing => options.Scene != null && options.Data == null;

    public int Run()
    {
        // The first picture waits for these, so they are read while the window opens.
        foreach (string shelf in (string[])["gui_atlas", "loading"]) Sprites.Preload(shelf);
        Log.Written += (message, stack, kind) =>
        {
            if (kind != LogKind.Info) Console.Error.WriteLine(kind == LogKind.Error && stack.Length > message.Length ? stack : message);
        };
        using var claim = KeepsNothing ? null : FolderClaim.Take(folder);
        if (claim == null && !KeepsNothing)
        {
            Console.Error.WriteLine($"The game is already running with the data folder {folder}. Close it first, or give this one another folder with --data DIR.");
            return 2;
        }

        var start = new GameStart(KeepsNothing ? new MemoryFiles() : new DiskFiles(folder), options.Seed, options.Date);
        string reason = "";
        var window = options.IsUnseen ? null : Host.Windowed("Vostle", start, out reason, meanwhile: Game.Prepare);
        using var host = window ?? Host.Unseen(start);
        string? pictures = options.Shots ?? (reason != "" ? Path.Combine(folder, "screenshots") : null);
        if (reason != "") Console.WriteLine($"There is no display here ({reason}), so the game plays a minute without one and leaves screenshots in {pictures}.");
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
        using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
        using var closedTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Leave);
        if (!Open(withButtons: window != null && pictures == null)) return 2;

        var shots = pictures == null ? null : new Shots(host, pictures);
        if (window != null) RunWindow(window, shots);
        else RunUnseen(host, shots, options.Seconds ?? (reason != "" ? UnseenSeconds : float.PositiveInfinity));
        return host.Errors.Count > 0 ? 1 : 0;
    }

    /// <summary>Saves before it goes; whoever asks twice doesn't want to wait.</summary>
    private void Leave(PosixSignalContext signal)
    {
        signal.Cancel = !isLeaving;
        isLeaving = true;
        App.QuitSoon();
    }

    private bool Open(bool withButtons)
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
        if (withButtons) scene.Show();
        else scene.Open();
        return true;
    }

    private void RunWindow(Host host, Shots? shots)
    {
        App.SetIcon(Picture.Load(Path.Combine(Sprites.Folder, "icon.png")));
        using var music = AudioClips.MakeMusic(Path.Combine(folder, "music"), "home", "forest");
        host.RunWindow(options.Seconds, shots == null ? null : shots.Step);
        shots?.End();
    }

    private void RunUnseen(Host host, Shots? shots, float seconds)
    {
        float step = options.Fast ? 1 / 30f : 1 / 60f;
        long begin = Stopwatch.GetTimestamp();
        var walker = new Walker();
        if (options.Bot is { } length) VostleAIHost.Place(new() { session_length = length });
        var restless = options.Restless ? new RestlessPlayer(host, options.Seed ?? 0) : null;
        for (long frame = 1; Clock.Now < seconds - Clock.Due && !App.IsQuitting; frame++)
        {
            host.Frame(step);
            if (restless != null) restless.Step();
            else if (options.Bot == null) walker.Step();
            shots?.Step();
            double early = frame * step - Stopwatch.GetElapsedTime(begin).TotalSeconds;
            if (!options.Fast && early > 0.002) Thread.Sleep(TimeSpan.FromSeconds(early));
        }
        shots?.End();
        App.Quit();
        host.Close();
    }
}
