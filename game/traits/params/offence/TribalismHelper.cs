/*
 * Sets a damage multiplier of 1 plus ability, and names the subject's tribe.
 */
namespace Vostle;

public sealed class TribalismHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.075f, instance);

    /// <summary>
    /// Keeps the inherited entries and adds the tribe.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["tribe"] = subject.def.tribe.ToString() };
}
