/*
 * Overrides the damage multiplier with a fixed 5.
 */
namespace Vostle;

public sealed class GiantKillerHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 5;

    /// <summary>
    /// Shown as a multiplier, not as a percentage.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_multi"] = TraitDescriptionFormat.Multiplier(GetDamageMultiplier(instance)) };
}
