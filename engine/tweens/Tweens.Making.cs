/*
 * Makes tweens for positions, scales, rotation, colours, plain numbers and delayed calls. The
 * makers choose a channel and an end value and leave the rest to New, which takes a Motion from
 * the pool or creates one, clears it, aims it and adds it to the shared list. Except for Value,
 * the start is not set here but read at the first Show or by From, so settings can still be
 * chained on the returned handle.
 */
using System.Numerics;

namespace Engine;

public static partial class Tweens
{
    public static Tween Move(this SceneObject x, Vector2 to, float s) => New(x, null, Channel.Position, new(to, 0, 0), s);

    /// <summary>
    /// Writes X alone, so a tween of Y can run beside it.
    /// </summary>
    public static Tween MoveX(this SceneObject x, float to, float s) => New(x, null, Channel.X, new(to, 0, 0, 0), s);

    public static Tween MoveY(this SceneObject x, float to, float s) => New(x, null, Channel.Y, new(to, 0, 0, 0), s);

    /// <summary>Moves a rectangle's anchored position.</summary>
    public static Tween Slide(this SceneObject x, Vector2 to, float s) => New(x, null, Channel.Anchored, new(to, 0, 0), s);

    /// <summary>
    /// The target needs a Rect, which the anchored channels read and write.
    /// </summary>
    public static Tween SlideX(this SceneObject x, float to, float s) => New(x, null, Channel.AnchoredX, new(to, 0, 0, 0), s);

    public static Tween SlideY(this SceneObject x, float to, float s) => New(x, null, Channel.AnchoredY, new(to, 0, 0, 0), s);

    public static Tween ScaleTo(this SceneObject x, float to, float s) => New(x, null, Channel.Scale, new(to, to, 0, 0), s);

    public static Tween ScaleTo(this SceneObject x, Vector2 to, float s) => New(x, null, Channel.Scale, new(to, 0, 0), s);

    public static Tween ScaleXTo(this SceneObject x, float to, float s) => New(x, null, Channel.ScaleX, new(to, 0, 0, 0), s);

    public static Tween ScaleYTo(this SceneObject x, float to, float s) => New(x, null, Channel.ScaleY, new(to, 0, 0, 0), s);

    /// <summary>
    /// The angle is eased as a plain number: from 350 to 10 it turns back by 340, not on by 20.
    /// </summary>
    public static Tween Turn(this SceneObject x, float degrees, float s) => New(x, null, Channel.Rotation, new(degrees, 0, 0, 0), s);

    /// <summary>To a point, in arcs of this height.</summary>
    public static Tween Jump(this SceneObject x, Vector2 to, float height, float s, int arcs = 1)
    {
        // A Count of 0 would leave the arc flat, hence at least 1.
        var tween = New(x, null, Channel.Jump, new(to, 0, 0), s);
        (tween.Live!.Height, tween.Live.Count) = (height, Math.Max(1, arcs));
        return tween;
    }

    /// <summary>Swings out and ends exactly at rest. Vibrato: half swings a second.</summary>
    public static Tween PunchPosition(this SceneObject x, Vector2 amount, float s, float vibrato = 10, float elasticity = 1) =>
        Punch(x, Channel.PunchPosition, amount, s, vibrato, elasticity);

    /// <summary>
    /// The amount comes on top of the scale: 0.2 takes 1 to 1.2 at the first swing.
    /// </summary>
    public static Tween PunchScale(this SceneObject x, Vector2 amount, float s, float vibrato = 10, float elasticity = 1) =>
        Punch(x, Channel.PunchScale, amount, s, vibrato, elasticity);

    private static Tween Punch(SceneObject x, Channel channel, Vector2 amount, float s, float vibrato, float elasticity)
    {
        // At 10 a second, 0.3 s give 3 half swings and 0.05 s the least number, 2. Swing divides
        // by this count.
        var tween = New(x, null, channel, new(amount, 0, 0), s);
        (tween.Live!.Count, tween.Live.Elasticity) = (Math.Max(2, (int)MathF.Round(vibrato * s)), elasticity);
        return tween;
    }

    public static Tween Tint(this Visual x, Rgba to, float s) => New(null, x, Channel.Color, to.ToVector(), s);

    public static Tween Fade(this Visual x, float alpha, float s) => New(null, x, Channel.Alpha, new(alpha, 0, 0, 0), s);

    public static Tween Fade(this Group x, float alpha, float s) => New(null, x, Channel.GroupAlpha, new(alpha, 0, 0, 0), s);

    /// <summary>Any number: volume, filter, scroll position.</summary>
    public static Tween Value(float from, float to, float s, Action<float> set)
    {
        // Read doesn't fetch the start of a plain number, so it is set here.
        var tween = New(null, null, Channel.Number, new(to, 0, 0, 0), s);
        (tween.Live!.Start, tween.Live.Written, tween.Live.Set) = (new(from, 0, 0, 0), new(from, 0, 0, 0), set);
        return tween;
    }

    /// <summary>A delayed call. It belongs to nobody and runs even when its caller is gone.</summary>
    public static Tween Later(float s, Action action) => New(null, null, Channel.Nothing, default, s).OnComplete(action);

    public static TweenSequence Sequence()
    {
        // The length starts at 0, which is where the first Append goes.
        var tween = New(null, null, Channel.Nothing, default, 0);
        tween.Live!.IsSequence = true;
        return new(tween);
    }

    private static Tween New(SceneObject? x, Component? part, Channel channel, Vector4 end, float s)
    {
        var motion = pool.Count > 0 ? pool.Pop() : new Motion();
        // Before Aim, since Clear takes the old targets off their counts and Aim adds the new
        // ones; before the handle too, which copies the version that Clear raises.
        motion.Clear();
        motion.Aim(x, part);
        (motion.Channel, motion.End, motion.Duration, motion.Born) = (channel, end, s, Clock.FrameNumber);
        all.Add(motion);
        return new(motion);
    }
}
