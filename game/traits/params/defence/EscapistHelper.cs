/*
 * Sets the avoidance rate and names the subject's tribe in the description.
 */
namespace Vostle;

public sealed class EscapistHelper : AvoidanceHelper
{
    public override float GetAvoidChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.0075f, instance);

    /// <summary>
    /// Copies the inherited entries first, then sets "tribe" over them.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["tribe"] = subject.def.tribe.ToString() };
}
