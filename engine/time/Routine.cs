namespace Engine;

/// <summary>A running sequence of steps. See <see cref="Component.Run"/>.</summary>
public sealed class Routine : IPending
{
    internal readonly IEnumerator<Wait> Steps;
    internal readonly Component Host;
    internal Wait Wait;
    internal double DueAt;
    internal long AskedIn, AskedInPass;
    internal bool IsBusy;
    internal List<Routine>? Waiting;

    internal Routine(Component host, IEnumerator<Wait> steps) => (Host, Steps) = (host, steps);

    public bool IsOver { get; internal set; }

    /// <summary>Ends it for good; its finally blocks run, and those who wait for it go on.</summary>
    public void Stop() => Routines.End(this);
}
