/*
 * Holds the victim's accuracy at 0 while it lasts and lets the value through unchanged once it is
 * finished.
 */
namespace Vostle;

/// <summary>Every swing of the victim misses.</summary>
public sealed class BlindEffect(float duration, TraitID causative_trait) : TimedEffect(duration, StatusEffectType.DEBUFF, false, causative_trait)
{
    protected override TraitID FallbackIcon => TraitID.DARKNESS;
    protected override bool EndsOnTime => true;

    public override float AccuracyFilter(float accuracy) => IsFinished() ? accuracy : 0;
}
