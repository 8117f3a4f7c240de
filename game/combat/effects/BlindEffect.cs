namespace Vostle;

/// <summary>The victim always misses.</summary>
public sealed class BlindEffect(float duration, TraitID causative_trait)
    : StatusEffect(StatusEffectType.DEBUFF, false, causative_trait)
{
    public readonly float duration = duration;
    public double time_elapsed;
}
