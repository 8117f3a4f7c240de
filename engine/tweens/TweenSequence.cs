/*
 * Builds a time line by giving members their start times on one sequence tween, and passes other
 * settings on to that tween. Insert and Gap do nothing once it is over. The methods return the
 * same sequence, so calls can be chained.
 */
namespace Engine;

/// <summary>Several tweens on one time line. Its members no longer run by themselves.</summary>
public readonly struct TweenSequence
{
    private readonly Tween whole;

    internal TweenSequence(Tween whole) => this.whole = whole;

    public static implicit operator Tween(TweenSequence sequence) => sequence.whole;

    /// <summary>After all that is there.</summary>
    public TweenSequence Append(Tween member) => Insert(whole.Live?.Duration ?? 0, member);

    /// <summary>Together with the one added last.</summary>
    public TweenSequence Join(Tween member) => Insert(whole.Live?.LastAt ?? 0, member);

    public TweenSequence Insert(float at, Tween member)
    {
        if (whole.Live is { } m && member.Live is { } part) Tweens.Adopt(m, part, at);
        return this;
    }

    public TweenSequence Gap(float seconds)
    {
        // Append starts at Duration, so after 1 s a gap of 0.5 puts the next member at 1.5; Join
        // still uses LastAt.
        if (whole.Live is { } m) m.Duration += seconds;
        return this;
    }

    /// <summary>
    /// A member of no length, whose completion is the call.
    /// </summary>
    public TweenSequence Call(Action action) => Append(Tweens.Later(0, action));

    public TweenSequence Real()
    {
        whole.Real();
        return this;
    }

    public TweenSequence Loops(int count, LoopMode mode = LoopMode.Restart)
    {
        whole.Loops(count, mode);
        return this;
    }

    public TweenSequence Held()
    {
        whole.Held();
        return this;
    }

    public TweenSequence Bind(object x)
    {
        whole.Bind(x);
        return this;
    }

    public TweenSequence OnComplete(Action action)
    {
        whole.OnComplete(action);
        return this;
    }
}
