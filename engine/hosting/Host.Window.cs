using System.Diagnostics;

namespace Engine;

public sealed partial class Host
{
    private const double SleepGap = 5;

    private SdlWindow? window;

    /// <summary>A window with the game in it. None without a display: the reason tells why.</summary>
    public static Host? Windowed(string title, out string reason)
    {
        var window = SdlWindow.Open(title, out reason);
        if (window == null) return null;
        var host = new Host(window.HasCard ? new CardPainter(window) : new Raster(), draws: true) { window = window };
        App.Shell = new SdlShell(window);
        return host;
    }

    /// <summary>Runs until the game or the player ends it.</summary>
    public void RunWindow()
    {
        long last = Stopwatch.GetTimestamp();
        double date = Seconds(Clock.Utc);
        for (long frame = 0; !App.IsQuitting; frame++)
        {
            bool wasMinimised = window!.IsMinimised;
            PumpEvents();
            if (window.IsMinimised)
            {
                if (!wasMinimised) Pause(true);
                Thread.Sleep(50);
                continue;
            }
            if (wasMinimised) Pause(false);

            double gap = Stopwatch.GetElapsedTime(last).TotalSeconds, now = Seconds(Clock.Utc);
            bool hasSlept = now - date - gap > SleepGap;
            if (hasSlept) gap = now - date;
            (last, date) = (Stopwatch.GetTimestamp(), now);
            if (hasSlept) WakeUp();

            Draws = window.HasFocus || frame % 3 == 0;
            RunFrame((float)gap);
            if (Draws && painter is Raster raster) window.Upload(raster.Target);
            window.Present();
            KeepRate(last);
        }
        Pause(true);
    }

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
        if (paused) App.TellLeaving();
        Life.TellPaused(paused);
    }

    /// <summary>At most 60 frames a second on any display: several rules of the game count frames.</summary>
    private static void KeepRate(long start)
    {
        double rest = 1 / 60.0 - Stopwatch.GetElapsedTime(start).TotalSeconds - 0.0005;
        if (rest > 0) Thread.Sleep(TimeSpan.FromSeconds(rest));
    }
}
