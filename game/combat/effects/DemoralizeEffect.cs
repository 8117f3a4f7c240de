namespace Vostle;

/// <summary>Heals the victim less.</summary>
public sealed class DemoralizeEffect(double duration, float multiplier, TraitID causative_trait)
    : StatusEffect(StatusEffectType.DEBUFF, false, causative_trait)
{
    public readonly double duration = duration;
    public readonly float multiplier = multiplier;
    public double elapsed;
}
