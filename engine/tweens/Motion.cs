/*
 * Holds one tween's state and turns a time into written values. Show maps a position over all
 * loops to a time within one loop, and has Read fix the start on the first call. Apply then eases
 * between Start and End and lets Put write to the target, or hands the time on to the members of a
 * sequence. Values travel in a Vector4 whatever the channel. Motions are reused: Clear must come
 * before Aim, and raises the version that handles compare.
 */
using System.Numerics;

namespace Engine;

/// <summary>What a tween writes.</summary>
internal enum Channel : byte
{
    /// <summary>
    /// Nothing writes no value and serves delayed calls and sequences; Number hands its value to
    /// Set.
    /// </summary>
    Nothing, Number,
    X, Y, Position, AnchoredX, AnchoredY, Anchored,
    ScaleX, ScaleY, Scale, Rotation,
    Color, Alpha, GroupAlpha,
    Jump, PunchPosition, PunchScale,
}

/// <summary>The state of one tween. Pooled; whoever holds a handle knows by the version that it has passed on.</summary>
internal sealed class Motion
{
    public int Version;
    public Channel Channel;
    public SceneObject? Object;
    public Component? Part;
    public object? Bound;
    public Vector4 Start, End, Written;
    /// <summary>
    /// At is a member's place on its sequence's time line, and LastAt is where Join puts the next
    /// one.
    /// </summary>
    public float Duration, Delay, Speed, At, LastAt, Height, Elasticity, EaseAmount;
    public double Position;
    /// <summary>
    /// Count is the number of arcs in a jump or of half swings in a punch.
    /// </summary>
    public int Loops, Count;
    public long Born;
    public EaseKind Ease;
    public bool IsDead, IsPlaying, IsReal, IsRelative, IsAdditive, IsRead, IsMember, IsSequence, GoesBack;
    public Action? OnComplete, OnEnd;
    public Action<float>? Set;
    public readonly List<Motion> Members = [];

    public bool IsEndless => Loops < 0;

    /// <summary>With all loops and, inside a sequence, its delay.</summary>
    public double Length => (IsMember ? Delay : 0) + Duration * (double)Math.Max(1, Loops);

    public bool HasLostTarget =>
        Object is { IsGone: true } || Part != null && !Part.Exists()
        || Bound is SceneObject { IsGone: true } || Bound is Component bound && !bound.Exists();

    /// <summary>Whoever it concerns keeps count, since fights ask every monster many times a frame whether something moves it.</summary>
    public static void Tally(object? x, int by)
    {
        // Other kinds of object have no count, so MayConcern has to answer true for them.
        if (x is SceneObject o) o.TweenCount += by;
        else if (x is Component c) c.TweenCount += by;
    }

    /// <summary>False for certain, without a look at all tweens.</summary>
    public static bool MayConcern(object x) => x switch { SceneObject o => o.TweenCount > 0, Component c => c.TweenCount > 0, _ => true };

    public void Aim(SceneObject? x, Component? part)
    {
        (Object, Part) = (x, part);
        Tally(x, 1);
        Tally(part, 1);
    }

    public void Bind(object x)
    {
        // There is room for one bound object: a second Bind replaces the first.
        Tally(Bound, -1);
        Bound = x;
        Tally(x, 1);
    }

    public void Clear()
    {
        Tally(Object, -1);
        Tally(Part, -1);
        Tally(Bound, -1);
        // Handles made before this no longer match and do nothing.
        Version++;
        Members.Clear();
        (Object, Part, Bound, OnComplete, OnEnd, Set) = (null, null, null, null, null, null);
        (Delay, Speed, At, LastAt, Height, Elasticity, EaseAmount, Position, Count) = (0, 0, 0, 0, 0, 0, 0, 0, 0);
        (IsDead, IsReal, IsRelative, IsAdditive, IsRead, IsMember, IsSequence, GoesBack) = (false, false, false, false, false, false, false, false);
        (IsPlaying, Loops, Ease, Written) = (true, 1, EaseKind.OutQuad, default);
    }

    public bool Concerns(object x)
    {
        if (ReferenceEquals(Object, x) || ReferenceEquals(Part, x) || ReferenceEquals(Bound, x)) return true;
        for (int i = 0; i < Members.Count; i++)
            if (Members[i].Concerns(x)) return true;
        return false;
    }

    /// <summary>Writes the values of a point in time, counted over all loops.</summary>
    public void Show(double position)
    {
        if (IsMember) position = Math.Max(0, position - Delay);
        if (!IsRead) Read();
        // The small addition makes up for rounding: 0.3 s at a Duration of 0.1f gives 2.99999996,
        // which must count as loop 3. The time within is then a hair below 0, and Clamp lifts it.
        int loop = Duration <= 0 ? 0 : (int)(position / Duration + 1e-6);
        double within = position - loop * (double)Duration;
        // Past the end it stays at the end of the last loop. With two loops that go back, that is
        // loop 1, turned round to time 0, the start.
        if (!IsEndless && loop >= Loops) (loop, within) = (Loops - 1, Duration);
        Apply(Math.Clamp(GoesBack && (loop & 1) == 1 ? Duration - within : within, 0, Duration));
    }

    private void Apply(double time)
    {
        if (IsSequence)
        {
            // Backwards first: what hasn't begun yet returns to where it starts, the earliest last.
            for (int i = Members.Count - 1; i >= 0; i--)
                if (Members[i].IsRead && Members[i].At + Members[i].Delay > time) Members[i].Show(0);
            // In list order, so a member that begins where an earlier one ends reads its start
            // from what that one has just written.
            for (int i = 0; i < Members.Count; i++)
                if (Members[i].At + Members[i].Delay <= time && !Members[i].HasLostTarget) Members[i].Show(time - Members[i].At);
            return;
        }
        if (Channel == Channel.Nothing) return;
        float share = Duration <= 0 ? 1 : (float)(time / Duration);
        Put(Channel switch
        {
            Channel.Jump => Arc(Engine.Ease.Value(Ease, share, EaseAmount)),
            Channel.PunchPosition or Channel.PunchScale => Start + End * Swing(share),
            _ => Start + (End - Start) * Engine.Ease.Value(Ease, share, EaseAmount),
        });
    }

    private Vector4 Arc(float share)
    {
        // With two arcs, shares 0.25 and 0.75 both give 0.5, the top of an arc, where 4 * 0.5 *
        // 0.5 adds the full Height.
        float at = share * Count - MathF.Min(MathF.Floor(share * Count), Count - 1);
        return Start + (End - Start) * share + new Vector4(0, Height * 4 * at * (1 - at), 0, 0);
    }

    /// <summary>Half swings that die down; those to the other side are as strong as the elasticity says.</summary>
    private float Swing(float share)
    {
        if (share >= 1) return 0;
        // With Count 4 and Elasticity 0.5, share 0.375 is the middle of the second half swing:
        // strength 0.75, so -0.375.
        float at = share * Count;
        int half = Math.Min((int)at, Count - 1);
        float strength = 1 - half / (float)Count;
        return MathF.Sin((at - half) * MathF.PI) * strength * ((half & 1) == 0 ? 1 : -Elasticity);
    }

    /// <summary>The first step after the delay: from here on the start is fixed.</summary>
    public void Read()
    {
        IsRead = true;
        if (IsSequence || Channel == Channel.Nothing) return;
        if (Channel != Channel.Number) Start = Get();
        bool isPunch = Channel is Channel.PunchPosition or Channel.PunchScale;
        // End turns from an amount into a target once the start is known. A punch keeps its
        // amount, as Apply adds it to Start itself.
        if (IsRelative && !isPunch) End += Start;
        // 30 units at a Speed of 60 take 0.5 s; the duration given before is dropped.
        if (Speed > 0) Duration = (End - Start).Length() / Speed;
        Written = Start;
    }

    private Vector4 Get() => Channel switch
    {
        Channel.X => new(Object!.X, 0, 0, 0),
        Channel.Y => new(Object!.Y, 0, 0, 0),
        Channel.Position or Channel.Jump or Channel.PunchPosition => new(Object!.X, Object.Y, 0, 0),
        Channel.AnchoredX => new(Object!.Rect!.X, 0, 0, 0),
        Channel.AnchoredY => new(Object!.Rect!.Y, 0, 0, 0),
        Channel.Anchored => new(Object!.Rect!.X, Object.Rect.Y, 0, 0),
        Channel.ScaleX => new(Object!.ScaleX, 0, 0, 0),
        Channel.ScaleY => new(Object!.ScaleY, 0, 0, 0),
        Channel.Scale or Channel.PunchScale => new(Object!.ScaleX, Object.ScaleY, 0, 0),
        Channel.Rotation => new(Object!.Rotation, 0, 0, 0),
        Channel.Color => ((Visual)Part!).Color.ToVector(),
        Channel.Alpha => new(((Visual)Part!).Color.A, 0, 0, 0),
        Channel.GroupAlpha => new(((Group)Part!).Alpha, 0, 0, 0),
        _ => Written,
    };

    private void Put(Vector4 v)
    {
        if (IsAdditive)
        {
            // Only the change since the last write is added: from 10 to 12 is 2, so an object that
            // others have moved to 15 goes to 17.
            var step = v - Written;
            Written = v;
            v = Get() + step;
        }
        switch (Channel)
        {
            case Channel.Number: Set!(v.X); break;
            case Channel.X: Object!.X = v.X; break;
            // Channels of one number keep it in X, those for Y too.
            case Channel.Y: Object!.Y = v.X; break;
            case Channel.Position or Channel.Jump or Channel.PunchPosition: Object!.Position = new(v.X, v.Y); break;
            case Channel.AnchoredX: Object!.Rect!.X = v.X; break;
            case Channel.AnchoredY: Object!.Rect!.Y = v.X; break;
            case Channel.Anchored: Object!.Rect!.Anchored = new(v.X, v.Y); break;
            case Channel.ScaleX: Object!.ScaleX = v.X; break;
            case Channel.ScaleY: Object!.ScaleY = v.X; break;
            case Channel.Scale or Channel.PunchScale: Object!.Scale = new(v.X, v.Y); break;
            case Channel.Rotation: Object!.Rotation = v.X; break;
            case Channel.Color: ((Visual)Part!).Color = Rgba.From(v); break;
            case Channel.Alpha: ((Visual)Part!).Color = ((Visual)Part).Color with { A = v.X }; break;
            case Channel.GroupAlpha: ((Group)Part!).Alpha = v.X; break;
        }
    }
}
