namespace Vostle;

/// <summary>The victim can't avoid.</summary>
public sealed class DeafEffect(float duration, TraitID causative_trait)
    : StatusEffect(StatusEffectType.DEBUFF, false, causative_trait)
{
    public readonly float duration = duration;
    public double time_elapsed;
}
