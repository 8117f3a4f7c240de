namespace Vostle;

/// <summary>Magic does it less harm, or none.</summary>
public sealed class MagicResistance : TraitImpl
{
    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<MagicResistanceHelper>().GetResistance(instance) : 0;
}
