using System.Diagnostics;

namespace Engine;

/// <summary>What a game begins with: its data folder, and for repeatable runs a seed and a date.</summary>
public sealed record GameStart(IFiles Files, int? Seed = null, DateTime? Date = null);

public sealed partial class Host
{
    /// <summary>Seconds between two frames from which on the computer must have slept.</summary>
    private const double SleepGap = 5;
    private const string KeptSize = "window_size", KeptFullScreen = "full_screen";

    private SdlWindow? window;
    private AudioDevice? speaker;
    private bool hasAskedForSound;

    /// <summary>
    /// A window with the game in it. None without a display: the reason tells why. Opening it takes the system a while;
    /// <paramref name="meanwhile"/> is done by then.
    /// </summary>
    public static Host? Windowed(string title, GameStart start, out string reason, Action? meanwhile = null)
    {
        Storage.Files = start.Files;
        var kept = Task.Run(static () => (Prefs.GetText(KeptSize), Prefs.GetInt(KeptFullScreen) != 0));
        var other = Task.Run(meanwhile ?? (static () => { }));
        var window = SdlWindow.Open(title, kept, out reason);
        kept.GetAwaiter().GetResult();
        other.GetAwaiter().GetResult();
        if (window == null) return null;
        var host = Begin(window.HasCard ? new CardPainter(window) : new Raster(), start, draws: true);
        host.window = window;
        App.Shell = new SdlShell(window);
        return host;
    }

    private void OpenSpeaker()
    {
        hasAskedForSound = true;
        speaker = AudioDevice.Open(out string problem);
        if (speaker == null) Log.Warning($"There is no sound here ({problem}).");
        else Mixer.Main.Speaker = speaker;
    }

    /// <summary>The game without window and sound device, but with its own data folder and the real network.</summary>
    public static Host Unseen(GameStart start) => Begin(new Raster(), start, draws: false);

    private static Host Begin(IPainter painter, GameStart start, bool draws)
    {
        StartSeed.Set(start.Seed);
        var host = new Host(painter, draws) { ToleratesErrors = true };
        Storage.Files = start.Files;
        if (start.Date is { } date) Clock.UtcSource = () => date.AddSeconds(Clock.RealNow);
        Log.Written += host.Note;
        return host;
    }

    /// <summary>Runs until the game or the player ends it, or so many seconds of game time are over.</summary>
    public void RunWindow(float? seconds = null, Action? afterFrame = null)
    {
        long last = Stopwatch.GetTimestamp();
        double date = Seconds(Clock.Utc);
        for (long frame = 0; !App.IsQuitting && !(Clock.Now >= seconds); frame++)
        {
            bool wasMinimised = window!.IsMinimised;
            if (App.HearCall()) window.ComeForward();
            PumpEvents();
            if (window.IsMinimised)
            {
                if (!wasMinimised) Pause(true);
                App.HearQuit();
                Reminders.ShowDue(Clock.Utc);
                Thread.Sleep(50);
                continue;
            }
            if (wasMinimised) Pause(false);

            double gap = Stopwatch.GetElapsedTime(last).TotalSeconds, now = Seconds(Clock.Utc);
            // While the computer sleeps, this clock stands still on some systems and runs on on others.
            bool stoodStill = now - date - gap > SleepGap, hasSlept = stoodStill || gap > SleepGap && !wasMinimised;
            if (stoodStill) gap = now - date;
            (last, date) = (Stopwatch.GetTimestamp(), now);
            if (hasSlept) WakeUp();

            Draws = window.HasFocus || frame % 3 == 0;
            // A fault in one frame must not cost the player the game.
            try { RunFrame((float)gap); }
            catch (Exception e) { Log.Error(e); }
            if (Draws)
            {
                if (painter is Raster raster) window.Upload(raster.Target);
                window.Present();
            }
            // Some systems take long to answer, and the first picture doesn't need it.
            if (!hasAskedForSound) OpenSpeaker();
            afterFrame?.Invoke();
            KeepRate(last);
        }
        KeepPlace();
        Close();
    }

    /// <summary>Keeps the window's size, so that the next game opens as this one was left.</summary>
    private void KeepPlace()
    {
        Prefs.Set(KeptFullScreen, window!.IsFullScreen ? 1 : 0);
        if (!window.IsFullScreen) Prefs.Set(KeptSize, $"{window.Size.Width}x{window.Size.Height}");
    }

    /// <summary>Tells the game that it ends: its last chance to save.</summary>
    public void Close() => Pause(true);

    private static double Seconds(DateTime date) => date.Ticks / (double)TimeSpan.TicksPerSecond;

    /// <summary>The computer has slept: the same as minimised and restored, or the time away would not be paid.</summary>
    private static void WakeUp()
    {
        Life.TellPaused(true);
        Life.TellPaused(false);
        Clock.TellSlept();
    }

    internal static void Pause(bool paused)
    {
        if (paused)
        {
            Mixer.Main.Rest();
            App.TellLeaving();
        }
        Life.TellPaused(paused);
    }

    /// <summary>At most 60 frames a second on any display: several rules of the game count frames.</summary>
    private static void KeepRate(long start)
    {
        double rest = 1 / 60.0 - Stopwatch.GetElapsedTime(start).TotalSeconds - 0.0005;
        if (rest > 0) Thread.Sleep(TimeSpan.FromSeconds(rest));
    }
}
