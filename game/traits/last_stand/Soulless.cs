/*
 * Trades revival for resistance: its bearer resists physical and magical damage equally, and
 * GetCanResurrect refuses to bring it back. Other characters that ask get 0.
 */
namespace Vostle;

/// <summary>Hard to hurt, but nothing brings it back.</summary>
public sealed class Soulless : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<SoullessHelper>().GetResistance(instance) : 0;

    /// <summary>
    /// Forwards to the physical value, so a change there alters both.
    /// </summary>
    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        GetPhysicalResistance(interrogator, attacker);

    public override bool GetCanResurrect() => false;
}

public sealed class SoullessHelper : TraitInstanceHelper
{
    /// <summary>
    /// Starts at 0.1; if the ability adds 0.05, the resistance is 0.15.
    /// </summary>
    public float GetResistance(TraitInstance instance) => 0.1f + GetAbilityFloat(0.01f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["resist_percent"] = TraitDescriptionFormat.Percent(GetResistance(instance)) };
}
