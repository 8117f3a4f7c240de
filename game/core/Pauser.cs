using Engine;

namespace Vostle;

/// <summary>Stops game time for whoever asks, until all have released it, and slows it for a moment that shall be seen.</summary>
public sealed class Pauser : Component, IFrame
{
    private static Pauser? current;

    private readonly HashSet<string> tagged_pauses = [];
    private bool is_paused;
    private float pace = 1;
    private double slow_until;

    static Pauser() => Host.OnReset(() => current = null);

    public static Pauser instance => current.OrNone() ?? (current = Templates.Place(new SceneObject("pauser") { new Pauser() }).Get<Pauser>()!);

    /// <summary>Without a tag it ends at the next release of any kind that finds no tag held.</summary>
    public void Pause(bool val, string tag = "")
    {
        if (val && tag != "") tagged_pauses.Add(tag);
        if (!val) tagged_pauses.Remove(tag);
        is_paused = val || tagged_pauses.Count > 0;
        SyncClock();
    }

    public void Slow(float pace, float real_seconds)
    {
        (this.pace, slow_until) = (pace, Clock.RealNow + real_seconds);
        SyncClock();
    }

    private void SyncClock() => Clock.Scale = is_paused ? 0 : pace;

    public void Frame(float dt)
    {
        if (pace < 1 && Clock.RealNow >= slow_until) Slow(1, 0);
    }

    public bool IsPaused() => is_paused;

    public bool IsHeldBy(string tag) => tagged_pauses.Contains(tag);

    public bool IsHeldOnlyBy(string tag) => tagged_pauses.Count == 1 && IsHeldBy(tag);
}
