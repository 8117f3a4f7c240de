/*
 * Scales incoming heals until the effect finishes, cutting off fractions: a multiplier of 0.5
 * turns a heal of 75 into 37.
 */
namespace Vostle;

/// <summary>Heals do less for the victim.</summary>
public sealed class DemoralizeEffect(double duration, float multiplier, TraitID causative_trait)
    : TimedEffect(duration, StatusEffectType.DEBUFF, false, causative_trait)
{
    protected override TraitID FallbackIcon => TraitID.SHARP_TONGUE;

    public override long IncomingHealFilter(long heal) => IsFinished() ? heal : (long)(multiplier * heal);
}
