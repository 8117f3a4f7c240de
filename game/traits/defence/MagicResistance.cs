/*
 * Serves two trait IDs with one class, for the holder alone.
 */
namespace Vostle;

/// <summary>Magic does it less harm, or none.</summary>
public sealed class MagicResistance : TraitImpl
{
    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<MagicResistanceHelper>().GetResistance(instance) : 0;
}

public sealed class MagicResistanceHelper : ResistanceHelper
{
    /// <summary>
    /// Immunity ignores ability and gives the full 1; otherwise an ability part of 0.05 gives 0.15.
    /// </summary>
    public override float GetResistance(TraitInstance instance) =>
        instance.trait_id == TraitID.MAGIC_IMMUNITY ? 1 : 0.1f + GetAbilityFloat(0.01f, instance);
}
