namespace Engine;

/// <summary>The four clocks: game time, real time, physics steps, and the date.</summary>
public static class Clock
{
    /// <summary>Length of a physics step in seconds of game time.</summary>
    public const float Step = 0.02f;

    /// <summary>Whatever has less left than this is due, so that 0.45 s are 27 frames at 60 a second.</summary>
    public const double Due = 0.0005;

    /// <summary>Seconds of game time that one frame lets pass at most.</summary>
    private const float LongestFrame = 0.1f;

    /// <summary>Seconds of game time in this frame: at most 0.1, times <see cref="Scale"/>.</summary>
    public static float Dt { get; private set; }

    /// <summary>Game time since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Seconds of real time in this frame, however many.</summary>
    public static float RealDt { get; private set; }

    public static double RealNow { get; private set; }

    /// <summary>0 freezes the game; dialogs go on by the real clock.</summary>
    public static float Scale { get; set; } = 1;

    public static long FrameNumber { get; private set; }

    /// <summary>The computer's date. Only the game's own clock service reads it.</summary>
    public static DateTime Utc => UtcSource();

    /// <summary>The computer has slept: times read from the network are stale.</summary>
    public static event Action? Slept;

    internal static Func<DateTime> UtcSource = static () => DateTime.UtcNow;

    /// <summary>Game time that physics still has to catch up with.</summary>
    internal static double Owed;

    internal static void Reset()
    {
        (Now, RealNow, Owed, Dt, RealDt, Scale, FrameNumber) = (0, 0, 0, 0, 0, 1, 0);
        Slept = null;
        UtcSource = static () => DateTime.UtcNow;
    }

    internal static void Advance(float realDt)
    {
        RealDt = realDt;
        RealNow += realDt;
        Dt = MathF.Min(realDt, LongestFrame) * Scale;
        Now += Dt;
        Owed += Dt;
        FrameNumber++;
    }

    internal static void TellSlept() => Slept.Raise();
}
