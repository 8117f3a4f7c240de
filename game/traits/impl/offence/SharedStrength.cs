/*
 * Gives mages' damage a physical second part, as a share of the primary amount.
 */
namespace Vostle;

/// <summary>Mages strike with strength besides.</summary>
public sealed class SharedStrength : TraitImpl
{
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator.def.@class != CharacterClass.MAGE) return damage;
        if (damage.secondary_type == DamageType.NONE) damage.secondary_type = DamageType.PHYSICAL;
        // At 0.5, an amount of 40 adds 20; a second part of another type gains nothing.
        if (damage.secondary_type == DamageType.PHYSICAL) damage.secondary_amount += GetHelper<SharedStrengthHelper>().GetDamageMultiplier(instance) * damage.amount;
        return damage;
    }
}
