/*
 * Gives warriors' damage a magical second part, as a share of the primary amount.
 */
namespace Vostle;

/// <summary>Warriors strike with magic besides.</summary>
public sealed class AncientPower : TraitImpl
{
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator.def.@class != CharacterClass.WARRIOR) return damage;
        if (damage.secondary_type == DamageType.NONE) damage.secondary_type = DamageType.MAGICAL;
        // At 0.2, an amount of 50 adds 10; a second part of another type gains nothing.
        if (damage.secondary_type == DamageType.MAGICAL) damage.secondary_amount += GetHelper<AncientPowerHelper>().GetDamageMultiplier(instance) * damage.amount;
        return damage;
    }
}
