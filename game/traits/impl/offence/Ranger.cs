/*
 * Multiplies the bearer's damage against victims of rarity COMMON or below; otherwise the factor
 * is 1.
 */
namespace Vostle;

/// <summary>Strikes common monsters and bosses harder.</summary>
public sealed class Ranger : TraitImpl
{
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && victim.def.rarity <= CharacterRarity.COMMON ? GetHelper<RangerHelper>().GetDamageMultiplier(instance) : 1;
}
