using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine;
using Vostle;

namespace Desktop;

/// <summary>One run of the program, with a window or without.</summary>
internal sealed class Session(Options options)
{
    /// <summary>Seconds that the game plays where there is no display.</summary>
    private const float UnseenSeconds = 60;

    /// <summary>Milliseconds between two looks for another start of the game with the same data folder.</summary>
    private const int BetweenKnocks = 500;

    /// <summary>The date of a restless game: always the same, so that one seed finds the same faults tomorrow.</summary>
    private static readonly DateTime restlessDate = new(2026, 1, 10, 12, 0, 0, DateTimeKind.Utc);

    private readonly string folder = options.Data
        ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify), "vostle");

    private bool isLeaving;

    /// <summary>Whether nothing is written to disk. The bench plays with made-up monsters, and the restless player sells real ones.</summary>
    private bool KeepsNothing => (options.Scene != null || options.Restless) && options.Data == null;

    /// <summary>The date at the start; none for the computer's clock. A fast game lives through days, so it has a date of its own.</summary>
    private DateTime? FirstDate => options.Date ?? (options.Restless ? restlessDate : options.Fast ? DateTime.UtcNow : null);

    public int Run()
    {
        // The first picture waits for these, so they are read while the window opens.
        Task.Run(static () =>
        {
            Sprites.Preload("gui_atlas");
            Sprites.Preload("loading");
        });
        Log.Written += (message, stack, kind) =>
        {
            if (kind != LogKind.Info) Console.Error.WriteLine(kind == LogKind.Error && stack.Length > message.Length ? stack : message);
        };
        using var claim = KeepsNothing ? null : FolderClaim.Take(folder);
        if (claim == null && !KeepsNothing && !options.IsUnseen)
        {
            FolderClaim.Knock(folder);
            Console.WriteLine($"The game is already running with the data folder {folder}: its window comes forward. "
                + "Another folder can be given with --data DIR.");
            return 0;
        }
        if (claim == null && !KeepsNothing)
        {
            Console.Error.WriteLine($"The game is already running with the data folder {folder}. "
                + "Close it first, or give this one another folder with --data DIR.");
            return 2;
        }

        IFiles disk = KeepsNothing ? new MemoryFiles() : new DiskFiles(folder);
        var held = options.Fast ? new HeldFiles(disk) : null;
        var start = new GameStart(held ?? disk, options.Seed ?? (options.Restless ? 0 : null), FirstDate);
        string reason = "";
        var window = options.IsUnseen ? null : Host.Windowed("Vostle", start, out reason, meanwhile: Game.Prepare);
        using var host = window ?? Host.Unseen(start);
        string? pictures = options.Shots ?? (reason != "" ? Path.Combine(folder, "screenshots") : null);
        if (reason != "")
            Console.WriteLine($"There is no display here ({reason}), so the game plays a minute without one and leaves screenshots in {pictures}.");
        using var door = new Timer(_ =>
        {
            if (claim?.WasKnocked() == true) App.ComeForwardSoon();
        }, null, 0, BetweenKnocks);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
        using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
        using var closedTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Leave);
        // A first minute without a display isn't kept: the player shall still see how the game begins.
        if (reason != "" && !File.Exists(Path.Combine(folder, VostleProfileModel.file_name))) Storage.Files = new MemoryFiles();
        if (!Open(withButtons: window != null && pictures == null, isWatched: window != null)) return 2;

        var shots = pictures == null ? null : new Shots(host, pictures);
        if (window != null) RunWindow(window, shots);
        else RunUnseen(host, shots, options.Seconds ?? (reason != "" ? UnseenSeconds : float.PositiveInfinity));
        try { held?.Flush(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Error($"The game can't be saved: {e.Message}"); }
        return host.Errors.Count > 0 ? 1 : 0;
    }

    /// <summary>Ends the game after it has saved. A second signal ends it at once.</summary>
    private void Leave(PosixSignalContext signal)
    {
        signal.Cancel = !isLeaving;
        isLeaving = true;
        App.QuitSoon();
    }

    private bool Open(bool withButtons, bool isWatched)
    {
        if (options.Scene == null)
        {
            if (isWatched) Game.Open();
            else ReadyPlayer.Open();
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
        MusicMaker? music = null;
        host.RunWindow(options.Seconds, () =>
        {
            if (music == null)
            {
                // Making music keeps the processor busy, so it waits for the first picture.
                music = AudioClips.MakeMusic(Path.Combine(folder, "music"), "home", "forest");
                App.SetIcon(Picture.Load(Path.Combine(Sprites.Folder, "icon.png")));
                App.SetSurroundings(Picture.Load(Path.Combine(Sprites.Folder, "surroundings.png")));
            }
            shots?.Step();
        });
        music?.Dispose();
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
        if (restless != null && App.IsQuitting && !isLeaving) Log.Error($"Something has ended the game after {Clock.Now:0} seconds.");
        shots?.End();
        App.Quit();
        host.Close();
    }
}
