namespace Vostle;

/// <summary>The warriors of its party strike harder.</summary>
public sealed class CombatBlessing : TraitImpl
{
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject.def.@class == CharacterClass.WARRIOR ? GetHelper<CombatBlessingHelper>().GetDamageMultiplier(instance) : 1;
}
