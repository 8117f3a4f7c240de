namespace Engine;

/// <summary>Something that ends some day: a routine, a tween, a web request, the loading of a scene.</summary>
public interface IPending { bool IsOver { get; } }

/// <summary>What a routine waits for.</summary>
public readonly struct Wait
{
    internal enum Kind : byte { Frame, FrameEnd, Step, Game, Real, Until, For }

    internal readonly Kind What;
    internal readonly float Span;
    internal readonly object? Subject;
    internal readonly Tween Tween;

    private Wait(Kind what, float span = 0, object? subject = null, Tween tween = default) => (What, Span, Subject, Tween) = (what, span, subject, tween);

    /// <summary>The next frame, never this one.</summary>
    public static readonly Wait Frame = new(Kind.Frame);

    /// <summary>After drawing. Asked there, it is the next frame's end.</summary>
    public static readonly Wait FrameEnd = new(Kind.FrameEnd);

    public static readonly Wait PhysicsStep = new(Kind.Step);

    public static Wait Seconds(float s) => new(Kind.Game, s);

    public static Wait RealSeconds(float s) => new(Kind.Real, s);

    /// <summary>Tested at once, then in every frame.</summary>
    public static Wait Until(Func<bool> test) => new(Kind.Until, subject: test);

    /// <summary>Goes on when it has ended, however it did; at once if it already has.</summary>
    public static Wait For(IPending? x) => new(Kind.For, subject: x);

    public static Wait For(Tween x) => new(Kind.For, tween: x);
}
