using Engine;

namespace Vostle;

/// <summary>The victim can't attack.</summary>
public sealed class StunEffect(float duration, TraitID causative_trait, Sprite? override_sprite = null)
    : StatusEffect(StatusEffectType.DEBUFF, false, causative_trait)
{
    public readonly float duration = duration;
    public readonly Sprite? override_sprite = override_sprite;
    public double time_elapsed;
}
