/*
 * Multiplies damage dealt by characters of the carrier's tribe, the carrier included, and answers
 * 1 for the rest.
 */
namespace Vostle;

/// <summary>Its whole tribe strikes harder.</summary>
public sealed class Tribalism : TraitImpl
{
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject.def.tribe == character.def.tribe ? GetHelper<TribalismHelper>().GetDamageMultiplier(instance) : 1;
}

public sealed class TribalismHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.075f, instance);

    /// <summary>
    /// Extends a copy of the base parameters with the described character's own tribe, since the
    /// trait has no fixed one.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["tribe"] = subject.def.tribe.ToString() };
}
