namespace Vostle;

/// <summary>Blows do the party less harm.</summary>
public sealed class MudShield : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) => GetHelper<MudShieldHelper>().GetResistance(instance);
}
