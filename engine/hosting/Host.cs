namespace Engine;

/// <summary>
/// One running game: its frames, and everything static that belongs to it. A process holds one at a time;
/// a new one starts clean, since whatever static is no constant table has registered itself with <see cref="OnReset"/>.
/// </summary>
public sealed partial class Host : IDisposable
{
    /// <summary>Physics steps in one frame.</summary>
    private const int MostStepsAFrame = 5;

    private static readonly List<Action> resets = [];
    private readonly IPainter painter;
    private readonly Batch batch;

    public static Host? Current { get; private set; }

    /// <summary>Off: nothing is drawn, and nothing else changes.</summary>
    public bool Draws { get; set; }

    public Batch Batch => batch;

    private Host(IPainter painter, bool draws)
    {
        (this.painter, Draws) = (painter, draws);
        batch = new(painter);
        ResetStatics();
        Current = this;
    }

    /// <summary>Registers how a static is put back to its beginning. At the start several threads wake classes at once.</summary>
    public static void OnReset(Action reset)
    {
        lock (resets) resets.Add(reset);
    }

    private static void ResetStatics()
    {
        Life.Reset();
        Objects.Reset();
        Scenes.Reset();
        Routines.Reset();
        Tweens.Reset();
        Clock.Reset();
        MainThread.Reset();
        LayoutQueue.Reset();
        Canvas.All.Clear();
        Camera.Reset();
        Smooth.Reset();
        Pool.Reset();
        Physics.Reset();
        Action[] all;
        lock (resets) all = [.. resets];
        foreach (var reset in all) reset();
    }

    /// <summary>One frame, in the order that every rule of the game leans on.</summary>
    internal void RunFrame(float realDt)
    {
        App.HearQuit();
        Clock.Advance(realDt);
        MainThread.RunPosted();
        Scenes.RunAsked();
        Wipe.Run();
        Input.Deliver();
        Life.RunStarts();
        RunPhysics();
        Tweens.Run();
        Life.RunStarts();
        Life.RunFrames(Clock.Dt);
        Routines.RunFrame();
        Life.RunStarts();
        Life.RunLates(Clock.Dt);
        Life.RunStarts();
        Objects.Bury();
        LayoutQueue.Run();
        if (Draws) Painting.Draw(batch);
        Routines.RunFrameEnd();
        Objects.Bury();
        Mixer.Main.Advance(Clock.RealDt);
    }

    private static void RunPhysics()
    {
        Smooth.BeforeSteps();
        for (int i = 0; i < MostStepsAFrame && Clock.Owed >= Clock.Step - Clock.Due; i++)
        {
            Clock.Owed -= Clock.Step;
            Smooth.BeforeStep();
            Life.RunSteps();
            Physics.TestOverlaps();
            Routines.RunStep();
        }
        // What can't be caught up with is lost, or a slow moment would go on for long after it.
        if (Clock.Owed >= Clock.Step) Clock.Owed %= Clock.Step;
        Smooth.AfterSteps();
    }

    public void Dispose()
    {
        if (Current == this) Current = null;
        (painter as CardPainter)?.Release();
        speaker?.Dispose();
        window?.Dispose();
        ResetStatics();
        EndTest();
    }
}
