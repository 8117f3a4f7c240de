using Engine;

namespace Vostle;

/// <summary>Stops game time for whoever asks, until all have released it. Each play scene has its own: who held the last one is gone with it.</summary>
public sealed class Pauser : Component
{
    private static Pauser? current;

    private readonly HashSet<string> tagged_pauses = [];
    private bool is_paused;

    static Pauser() => Host.OnReset(() => current = null);

    public static Pauser instance => current.OrNone() ?? Templates.Place(new SceneObject("pauser") { new Pauser() }).Get<Pauser>()!;

    protected override void Created() => current = this;

    /// <summary>A pause without a tag ends with the next release that leaves no tag held.</summary>
    public void Pause(bool val, string tag = "")
    {
        if (val && tag != "") tagged_pauses.Add(tag);
        if (!val) tagged_pauses.Remove(tag);
        is_paused = val || tagged_pauses.Count > 0;
        Clock.Scale = is_paused ? 0 : 1;
    }

    public bool IsPaused() => is_paused;

    public bool IsHeldBy(string tag) => tagged_pauses.Contains(tag);
}
