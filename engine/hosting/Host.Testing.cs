namespace Engine;

/// <summary>The same engine without window, sound device and network; its clocks are moved by hand.</summary>
public sealed partial class Host
{
    /// <summary>Errors that are kept.</summary>
    private const int MostErrors = 100;

    private readonly List<string> errors = [], expected = [];
    private DateTime date;
    private double dateShift;

    public static Host Headless(int seed = 1, DateTime? date = null, bool draw = false, (int Width, int Height)? size = null)
    {
        (Screen.Width, Screen.Height) = size ?? (Screen.DefaultWidth, Screen.DefaultHeight);
        StartSeed.Set(seed);
        var host = new Host(new Raster(), draw) { date = date ?? new DateTime(2026, 1, 10, 12, 0, 0, DateTimeKind.Utc) };
        Clock.UtcSource = () => host.date.AddSeconds(Clock.RealNow + host.dateShift);
        Log.Written += host.Note;
        host.Isolate();
        return host;
    }

    /// <summary>What was logged as an error and not expected.</summary>
    public IReadOnlyList<string> Errors => errors;

    /// <summary>One frame of at most 0.1 s.</summary>
    public void Frame(float dt = 1 / 60f) => RunFrame(MathF.Min(dt, 0.1f));

    public void Run(float seconds, float dt = 1 / 60f)
    {
        for (int i = (int)MathF.Round(seconds / dt); i > 0; i--) Frame(dt);
    }

    /// <summary>Runs until it is true; false when it never is.</summary>
    public bool RunUntil(Func<bool> test, float seconds = 60, float dt = 1 / 60f)
    {
        for (int i = (int)MathF.Round(seconds / dt); i > 0 && !test(); i--) Frame(dt);
        return test();
    }

    public void Load(string scene) => Scenes.Load(scene);

    public void LoadAlone(string scene) => Scenes.LoadAlone(scene);

    /// <summary>Minimises the game for a while, in which it may remind the player, and restores it: one frame with the whole gap follows.</summary>
    public void Away(double hours)
    {
        Pause(true);
        Reminders.ShowDue(Clock.Utc.AddHours(hours));
        Pause(false);
        RunFrame((float)(hours * 3600));
    }

    /// <summary>The date goes on while the game sleeps, as when the computer is put to sleep.</summary>
    public void Sleep(double seconds)
    {
        dateShift += seconds;
        WakeUp();
    }

    /// <summary>Gives the screen another size. The game restarts itself when it notices.</summary>
    public void Resize(int width, int height) => (Screen.Width, Screen.Height) = (width, height);

    /// <summary>Allows one logged error that contains this text.</summary>
    public void ExpectError(string text) => expected.Add(text);

    /// <summary>Bytes allocated by this many frames.</summary>
    public long AllocatedBytes(int frames, float dt = 1 / 60f)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < frames; i++) Frame(dt);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>The screen as it is now, drawn in memory: the same on every machine.</summary>
    public Picture Shot()
    {
        var raster = new Raster();
        Painting.Draw(new Batch(raster));
        return raster.Target;
    }

    /// <summary>The screen as the window shows it; without one, the same as <see cref="Shot"/>.</summary>
    public Picture Seen() => window != null && painter is CardPainter card ? card.Read() : Shot();

    private void Note(string message, string stack, LogKind kind)
    {
        if (kind != LogKind.Error) return;
        int at = expected.FindIndex(message.Contains);
        if (at >= 0) expected.RemoveAt(at);
        // A fault that comes back in every frame must not fill the memory.
        else if (errors.Count < MostErrors) errors.Add(stack.Length > message.Length ? stack : message);
    }

    private void EndTest()
    {
        Log.Written -= Note;
        if (errors.Count > 0 && !ToleratesErrors) throw new InvalidOperationException("The game logged an error: " + string.Join("\n", errors.Take(3)));
        if (expected.Count > 0) throw new InvalidOperationException("The game never logged: " + string.Join(", ", expected));
    }

    /// <summary>On for the program, which counts errors itself.</summary>
    public bool ToleratesErrors { get; set; }
}
