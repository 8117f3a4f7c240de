namespace Vostle;

/// <summary>The victim strikes less hard.</summary>
public sealed class WeakenEffect(double duration, float multiplier, TraitID causative_trait)
    : StatusEffect(StatusEffectType.DEBUFF, false, causative_trait)
{
    public readonly double duration = duration;
    public readonly float multiplier = multiplier;
    public double elapsed;
}
