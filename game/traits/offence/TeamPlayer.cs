/*
 * Gives the same damage factor for whichever subject is asked about; it checks neither party nor
 * carrier, leaving that to the caller.
 */
namespace Vostle;

/// <summary>Its whole party strikes harder.</summary>
public sealed class TeamPlayer : TraitImpl
{
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        GetHelper<TeamPlayerHelper>().GetDamageMultiplier(instance);
}

public sealed class TeamPlayerHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.05f, instance);
}
