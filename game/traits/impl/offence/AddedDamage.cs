/*
 * Gives the damage of one class a second part of the added type, as a share of the primary amount.
 */
namespace Vostle;

/// <summary>One class of the party strikes with what it lacks besides.</summary>
public abstract class AddedDamage(CharacterClass affected_class, DamageType added) : TraitImpl
{
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator.def.@class != affected_class) return damage;
        // An empty second slot takes the added type; one held by another type is left alone.
        if (damage.secondary_type == DamageType.NONE) damage.secondary_type = added;
        if (damage.secondary_type == added) damage.secondary_amount += GetHelper<AddedDamageHelper>().GetDamageMultiplier(instance) * damage.amount;
        return damage;
    }
}
