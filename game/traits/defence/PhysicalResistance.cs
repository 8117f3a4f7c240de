/*
 * Serves two trait IDs with one class, for the holder alone.
 */
namespace Vostle;

/// <summary>Blows do it less harm, or none.</summary>
public sealed class PhysicalResistance : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<PhysicalResistanceHelper>().GetResistance(instance) : 0;
}

public sealed class PhysicalResistanceHelper : ResistanceHelper
{
    /// <summary>
    /// Immunity ignores ability and gives the full 1; otherwise an ability part of 0.05 gives 0.15.
    /// </summary>
    public override float GetResistance(TraitInstance instance) =>
        instance.trait_id == TraitID.PHYSICAL_IMMUNITY ? 1 : 0.1f + GetAbilityFloat(0.01f, instance);
}
