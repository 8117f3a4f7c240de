/*
 * Supplies a damage multiplier for the victim while the effect lasts, and a neutral 1 once it has
 * finished.
 */
namespace Vostle;

/// <summary>The victim's swings are weaker.</summary>
public sealed class WeakenEffect(double duration, float multiplier, TraitID causative_trait)
    : TimedEffect(duration, StatusEffectType.DEBUFF, false, causative_trait)
{
    protected override TraitID FallbackIcon => TraitID.HOWL;

    public override float GetDamageMultiplier() => IsFinished() ? 1 : multiplier;
}
