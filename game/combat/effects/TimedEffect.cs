using Engine;

namespace Vostle;

/// <summary>An effect that ends by itself after a while.</summary>
public abstract class TimedEffect(double duration, StatusEffectType type, bool is_stackable, TraitID causative_trait)
    : StatusEffect(type, is_stackable, causative_trait)
{
    /// <summary>In seconds.</summary>
    public readonly double duration = duration;
    public double elapsed;

    /// <summary>Shown when no trait is behind the effect.</summary>
    protected virtual TraitID FallbackIcon => TraitID.NONE;

    /// <summary>Whether it ends when its duration is reached, and not only when it is exceeded.</summary>
    protected virtual bool EndsOnTime => false;

    public override void Step(float dt)
    {
        if (IsFinished()) return;
        elapsed += dt;
        if (elapsed > duration || EndsOnTime && elapsed == duration) SetFinished(true);
    }

    public override Sprite? GetIcon()
    {
        var trait = causative_trait == TraitID.NONE ? FallbackIcon : causative_trait;
        return trait == TraitID.NONE ? null : TraitHelpers.GetIcon(trait);
    }
}
