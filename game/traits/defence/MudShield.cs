/*
 * Gives the same physical resistance to whoever is asked about, with no base value beside the
 * ability part.
 */
namespace Vostle;

/// <summary>Blows do the party less harm.</summary>
public sealed class MudShield : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetHelper<MudShieldHelper>().GetResistance(instance);
}

public sealed class MudShieldHelper : ResistanceHelper
{
    public override float GetResistance(TraitInstance instance) => GetAbilityFloat(0.01f, instance);
}
