namespace Engine;

public enum LoopMode { Restart, BackAndForth }

/// <summary>A handle by value. Once its tween is over it does nothing.</summary>
public readonly struct Tween
{
    private readonly Motion? motion;
    private readonly int version;

    internal Tween(Motion motion) => (this.motion, version) = (motion, motion.Version);

    internal Motion? Live => motion != null && motion.Version == version && !motion.IsDead ? motion : null;

    public bool IsAlive => Live != null;

    public bool IsPlaying => Live is { IsPlaying: true };

    public Tween Ease(EaseKind kind, float amount = 0)
    {
        if (Live is { } m) (m.Ease, m.EaseAmount) = (kind, amount);
        return this;
    }

    /// <summary>Jumps to this value now and goes from there to the tween's own end, whatever moved it before.</summary>
    public Tween From(float value) => From(new System.Numerics.Vector4(value, 0, 0, 0));

    public Tween From(System.Numerics.Vector2 value) => From(new System.Numerics.Vector4(value, 0, 0));

    private Tween From(System.Numerics.Vector4 value)
    {
        if (Live is not { } m) return this;
        m.Read();
        m.Start = value;
        m.Show(0);
        return this;
    }

    /// <summary>The end is the start plus the amount.</summary>
    public Tween Relative()
    {
        if (Live is { } m) m.IsRelative = true;
        return this;
    }

    /// <summary>Adds only its own steps, so that other moves of the same value survive.</summary>
    public Tween Additive()
    {
        if (Live is { } m) m.IsAdditive = true;
        return this;
    }

    /// <summary>Units a second instead of a duration.</summary>
    public Tween Speed(float units)
    {
        if (Live is { } m) m.Speed = units;
        return this;
    }

    public Tween Loops(int count, LoopMode mode = LoopMode.Restart)
    {
        if (Live is { } m) (m.Loops, m.GoesBack) = (count, mode == LoopMode.BackAndForth);
        return this;
    }

    /// <summary>By the real clock, for all that is used while the game is paused.</summary>
    public Tween Real()
    {
        if (Live is { } m) m.IsReal = true;
        return this;
    }

    public Tween Delay(float seconds)
    {
        if (Live is { } m) m.Delay = seconds;
        return this;
    }

    /// <summary>Waits paused until it is played.</summary>
    public Tween Held()
    {
        if (Live is { } m) m.IsPlaying = false;
        return this;
    }

    /// <summary>Counts for this object too, and ends with it.</summary>
    public Tween Bind(object x)
    {
        if (Live is { } m) m.Bind(x);
        return this;
    }

    /// <summary>At the natural end.</summary>
    public Tween OnComplete(Action action)
    {
        if (Live is { } m) m.OnComplete += action;
        return this;
    }

    /// <summary>At the end, or when it is killed.</summary>
    public Tween OnEnd(Action action)
    {
        if (Live is { } m) m.OnEnd += action;
        return this;
    }

    public void Play()
    {
        if (Live is { } m) m.IsPlaying = true;
    }

    public void Pause()
    {
        if (Live is { } m) m.IsPlaying = false;
    }

    /// <summary>Writes the values of that time at once, as if it had been played, but without callbacks.</summary>
    public void Seek(double seconds)
    {
        if (Live is not { } m) return;
        m.Position = seconds;
        m.Delay = 0;
        m.Show(seconds);
    }

    public void Kill(bool complete = false)
    {
        if (Live is { } m) Tweens.End(m, complete);
    }
}
