/*
 * Gives the holder a resistance to one kind of damage and an equal weakness to the other. A
 * concrete helper defines only the physical side, as plus or minus GetStrength, and the magical
 * side is its negation.
 */
namespace Vostle;

public abstract class OneSided : TraitImpl
{
    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<OneSidedHelper>().GetPhysicalResistance(instance) : 0;

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<OneSidedHelper>().GetMagicalResistance(instance) : 0;
}

/// <summary>Strong against one kind of damage, as weak against the other.</summary>
public abstract class OneSidedHelper : TraitInstanceHelper
{
    public abstract float GetPhysicalResistance(TraitInstance instance);

    /// <summary>
    /// With a strength of 0.2, a physical 0.2 makes this -0.2, and a physical -0.2 makes it 0.2.
    /// </summary>
    public float GetMagicalResistance(TraitInstance instance) => -GetPhysicalResistance(instance);

    protected float GetStrength(TraitInstance instance) => 0.1f + GetAbilityFloat(0.02f, instance);

    /// <summary>
    /// Both entries get the strength without its sign, so the numbers alone don't tell which side
    /// is weak.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["physical_percent"] = TraitDescriptionFormat.Percent(GetStrength(instance)),
        ["magical_percent"] = TraitDescriptionFormat.Percent(GetStrength(instance)),
    };
}
