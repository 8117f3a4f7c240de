/*
 * Multiplies the victim's attack speed while it lasts: a multiplier of 0.7 turns 2 into 1.4.
 */
using Engine;

namespace Vostle;

/// <summary>The victim swings more slowly.</summary>
public sealed class ChillEffect(float duration, float multiplier, TraitID causative_trait, Sprite? override_sprite = null)
    : TimedEffect(duration, StatusEffectType.DEBUFF, false, causative_trait)
{
    protected override TraitID FallbackIcon => TraitID.SLIME;
    protected override bool EndsOnTime => true;

    public override float AttackSpeedFilter(float attack_speed) => IsFinished() ? attack_speed : attack_speed * multiplier;

    /// <summary>
    /// A sprite given at creation wins over the usual icon.
    /// </summary>
    public override Sprite? GetIcon() => override_sprite ?? base.GetIcon();
}
