/*
 * Removes its object after one run's worth of playing time, which it counts itself because a
 * looping animation doesn't report an end.
 */
using Engine;

namespace Vostle;

/// <summary>Goes when the animation beside it has played once, also one that loops.</summary>
public abstract class OnAnimComplete : Component, IFrame
{
    private float played;

    protected override void TurnedOn()
    {
        played = 0;
        Get<FrameAnimation>()!.SetFrameIdx(0);
    }

    public void Frame(float dt)
    {
        var animation = Get<FrameAnimation>()!;
        if (animation.IsPlaying()) played += animation.use_unscaled_time ? Clock.RealDt : dt;
        // 6 frames at 12 fps end after 0.5 s; with no frames the first call completes.
        if (played >= animation.frames.Count / animation.fps) Complete();
    }

    protected abstract void Complete();
}

public sealed class DespawnOnAnimComplete : OnAnimComplete
{
    protected override void Complete() => Pool.Return(Owner);
}

public sealed class DestroyOnAnimComplete : OnAnimComplete
{
    protected override void Complete() => Destroy(Owner);
}
