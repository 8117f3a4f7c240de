/*
 * Sets the unavoidable flag on incoming damage and leaves its amount alone. The effect ends in the
 * step in which elapsed time reaches the duration, not only beyond it.
 */
namespace Vostle;

/// <summary>Whoever can't hear the blow coming can't avoid it.</summary>
public sealed class DeafEffect(float duration, TraitID causative_trait) : TimedEffect(duration, StatusEffectType.DEBUFF, false, causative_trait)
{
    protected override TraitID FallbackIcon => TraitID.HEAVY_WAVES;
    protected override bool EndsOnTime => true;

    public override Damage IncomingDamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance? attacker)
    {
        damage.is_unavoidable = true;
        return damage;
    }
}
