/*
 * Grants a critical chance to characters of the carrier's tribe, the carrier included, and 0 to
 * the rest.
 */
namespace Vostle;

/// <summary>Its own tribe strikes critically more often.</summary>
public sealed class OptimizedSpotter : TraitImpl
{
    public override float GetCritChance(CharacterInstance interrogator) =>
        interrogator.def.tribe == character.def.tribe ? GetHelper<OptimizedSpotterHelper>().GetCritChanceMultiplier(instance) : 0;
}

public sealed class OptimizedSpotterHelper : CritChanceHelper
{
    public override float GetCritChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.00375f, instance);

    /// <summary>
    /// Copies the base parameters and adds the tribe of the subject, which is the character being
    /// described, not a fixed tribe.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["tribe"] = subject.def.tribe.ToString() };
}
