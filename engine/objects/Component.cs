namespace Engine;

/// <summary>A piece of behaviour on a <see cref="SceneObject"/>. The hooks are called in the order in which they stand here.</summary>
public abstract class Component
{
    private bool enabled = true;

    internal long Serial;
    internal int HookPlace, TweenCount;
    internal bool HasStarted, IsEnding, IsGone, WasCreated;

    /// <summary>When it last became live, by the real clock.</summary>
    internal double LiveSince;

    /// <summary>None until the component is added: a setter in a nested initialiser runs before that.</summary>
    public SceneObject Owner { get; internal set; } = null!;

    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            if (WasCreated) Life.Refresh(this);
        }
    }

    /// <summary>Enabled, on an object that is active together with all its parents.</summary>
    public bool IsLive { get; internal set; }

    /// <summary>For the engine's own parts, which their object must know at once: called when the component is added, before the tree stands.</summary>
    internal virtual void Attached() { }

    /// <summary>Once, when the whole new tree stands; parents first, also on inactive objects.</summary>
    protected virtual void Created() { }

    /// <summary>Each time it becomes live.</summary>
    protected virtual void TurnedOn() { }

    /// <summary>Once, before its first frame.</summary>
    protected virtual void Started() { }

    /// <summary>Each time it stops being live, also before <see cref="Destroyed"/>.</summary>
    protected virtual void TurnedOff() { }

    /// <summary>Once. The component can still read itself, its parents and its children.</summary>
    protected virtual void Destroyed() { }

    // The engine's way to the hooks, which only subclasses see.
    internal void CallCreated() => Created();
    internal void CallTurnedOn() => TurnedOn();
    internal void CallStarted() => Started();
    internal void CallTurnedOff() => TurnedOff();
    internal void CallDestroyed() => Destroyed();

    public T? Get<T>() where T : class => Owner.Get<T>();

    /// <summary>Starts a routine that lives as long as this component is live. It runs up to its first wait inside this call.</summary>
    public Routine Run(IEnumerator<Wait> steps) => Routines.Start(this, steps);

    protected static void Destroy(SceneObject? x) => Objects.Destroy(x);

    protected static void Destroy(Component? x) => Objects.Destroy(x);

    protected static void DestroyNow(SceneObject? x) => Objects.DestroyNow(x);
}
