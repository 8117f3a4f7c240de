/*
 * Gives its bearer one resistance against blows and another against magic, both from
 * OneSidedHelper; for other characters both are 0.
 */
namespace Vostle;

public abstract class OneSided : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<OneSidedHelper>().GetPhysicalResistance(instance) : 0;

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<OneSidedHelper>().GetMagicalResistance(instance) : 0;
}
