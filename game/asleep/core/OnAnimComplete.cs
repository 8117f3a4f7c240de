using Engine;

namespace Vostle;

/// <summary>Removes its object when the animation beside it has played once, also one that loops.</summary>
public abstract class OnAnimComplete : Component, IFrame
{
    private float played;

    protected override void TurnedOn()
    {
        played = 0;
        var animation = Get<FrameAnimation>()!;
        animation.SetFrameIdx(0);
        animation.Play(Complete);
    }

    /// <summary>One that loops never says that it has ended.</summary>
    public void Frame(float dt)
    {
        var animation = Get<FrameAnimation>()!;
        if (!animation.is_looping || !animation.IsPlaying()) return;
        played += animation.use_unscaled_time ? Clock.RealDt : dt;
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
