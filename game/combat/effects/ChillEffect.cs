using Engine;

namespace Vostle;

/// <summary>The victim attacks more slowly.</summary>
public sealed class ChillEffect(float duration, float multiplier, TraitID causative_trait, Sprite? override_sprite = null)
    : StatusEffect(StatusEffectType.DEBUFF, false, causative_trait)
{
    public readonly float duration = duration;
    public readonly float multiplier = multiplier;
    public readonly Sprite? override_sprite = override_sprite;
    public double time_elapsed;
}
