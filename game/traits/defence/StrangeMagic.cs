/*
 * Gives the same magical resistance to whoever is asked about, with no base value beside the
 * ability part.
 */
namespace Vostle;

/// <summary>Magic does the party less harm.</summary>
public sealed class StrangeMagic : TraitImpl
{
    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetHelper<StrangeMagicHelper>().GetResistance(instance);
}

public sealed class StrangeMagicHelper : ResistanceHelper
{
    public override float GetResistance(TraitInstance instance) => GetAbilityFloat(0.01f, instance);
}
