/*
 * Gives its bearer one resistance from SoullessHelper against blows and magic alike, and refuses
 * resurrection.
 */
namespace Vostle;

/// <summary>Hard to hurt, but nothing brings it back.</summary>
public sealed class Soulless : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<SoullessHelper>().GetResistance(instance) : 0;

    /// <summary>
    /// Delegates, so a change to the physical value changes the magical one too.
    /// </summary>
    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetPhysicalResistance(interrogator, attacker);

    public override bool GetCanResurrect() => false;
}
