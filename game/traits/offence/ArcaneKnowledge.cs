/*
 * Multiplies the damage of mages by the helper's factor, which is 1 plus the ability's part; other
 * classes get 1, which changes nothing.
 */
namespace Vostle;

/// <summary>All mages of the party strike harder.</summary>
public sealed class ArcaneKnowledge : TraitImpl
{
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject.def.@class == CharacterClass.MAGE ? GetHelper<ArcaneKnowledgeHelper>().GetDamageMultiplier(instance) : 1;
}

public sealed class ArcaneKnowledgeHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.08f, instance);
}
