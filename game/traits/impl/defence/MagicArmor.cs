namespace Vostle;

/// <summary>Strong against magic, weak against blows.</summary>
public sealed class MagicArmor : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<MagicArmorHelper>().GetPhysicalResistance(instance) : 0;

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<MagicArmorHelper>().GetMagicalResistance(instance) : 0;
}
