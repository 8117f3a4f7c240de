/*
 * Multiplies its bearer's damage by 5 when the victim is a boss; other victims, and other
 * attackers, get the neutral 1.
 */
namespace Vostle;

/// <summary>Strikes bosses far harder.</summary>
public sealed class GiantKiller : TraitImpl
{
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && victim.def.is_boss ? GetHelper<GiantKillerHelper>().GetDamageMultiplier(instance) : 1;
}

public sealed class GiantKillerHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 5;
}
