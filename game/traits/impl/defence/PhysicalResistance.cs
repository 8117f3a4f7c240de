namespace Vostle;

/// <summary>Blows do it less harm, or none.</summary>
public sealed class PhysicalResistance : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<PhysicalResistanceHelper>().GetResistance(instance) : 0;
}
