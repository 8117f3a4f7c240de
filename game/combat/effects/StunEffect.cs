/*
 * Holds the victim's attack speed at zero until the effect finishes. Its icon is the override
 * sprite if given, else the trait's, else the fallback's.
 */
using Engine;

namespace Vostle;

/// <summary>The victim doesn't swing at all.</summary>
public sealed class StunEffect(float duration, TraitID causative_trait, Sprite? override_sprite = null)
    : TimedEffect(duration, StatusEffectType.DEBUFF, false, causative_trait)
{
    protected override TraitID FallbackIcon => TraitID.OVERWHELM;
    protected override bool EndsOnTime => true;

    public override float AttackSpeedFilter(float attack_speed) => IsFinished() ? attack_speed : 0;

    public override Sprite? GetIcon() => override_sprite ?? base.GetIcon();
}
