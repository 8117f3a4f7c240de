namespace Vostle;

/// <summary>Weaker swings.</summary>
public sealed class WeakenEffect(double duration, float multiplier, TraitID causative_trait)
    : TimedEffect(duration, StatusEffectType.DEBUFF, false, causative_trait)
{
    protected override TraitID FallbackIcon => TraitID.HOWL;

    public override float GetDamageMultiplier() => IsFinished() ? 1 : multiplier;
}
