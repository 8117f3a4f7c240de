/*
 * Multiplies only the primary amount of the bearer's critical damage; a second part stays as it
 * is.
 */
namespace Vostle;

/// <summary>Its critical hits are worse.</summary>
public sealed class HeavyHitter : TraitImpl
{
    public override Damage CritDamageFilter(Damage crit_damage, CharacterInstance interrogator)
    {
        if (interrogator == character) crit_damage.amount *= GetHelper<HeavyHitterHelper>().GetCritDamageMultiplier(instance);
        return crit_damage;
    }
}
