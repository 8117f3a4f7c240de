/*
 * Multiplies the damage of warriors by 1 plus the ability's part, as told by the helper; for other
 * classes the factor is a neutral 1.
 */
namespace Vostle;

/// <summary>The warriors of its party strike harder.</summary>
public sealed class CombatBlessing : TraitImpl
{
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject.def.@class == CharacterClass.WARRIOR ? GetHelper<CombatBlessingHelper>().GetDamageMultiplier(instance) : 1;
}

public sealed class CombatBlessingHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.08f, instance);
}
