/*
 * Adds to the avoid chance of characters that share the holder's tribe, the holder included;
 * others get 0.
 */
namespace Vostle;

/// <summary>Its tribe avoids more hits.</summary>
public sealed class Escapist : TraitImpl
{
    public override float GetAvoidChance(CharacterInstance interrogator) =>
        interrogator.def.tribe == character.def.tribe ? GetHelper<EscapistHelper>().GetAvoidChanceMultiplier(instance) : 0;
}

public sealed class EscapistHelper : AvoidanceHelper
{
    public override float GetAvoidChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.0075f, instance);

    /// <summary>
    /// Copies the shared entries and adds the tribe of the character being described.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["tribe"] = subject.def.tribe.ToString() };
}
