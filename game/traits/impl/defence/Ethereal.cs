namespace Vostle;

/// <summary>Strong against blows, weak against magic.</summary>
public sealed class Ethereal : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<EtherealHelper>().GetPhysicalResistance(instance) : 0;

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<EtherealHelper>().GetMagicalResistance(instance) : 0;
}
