/*
 * Sets the damage multiplier to 0.3, whatever the instance, and shows it in the description as a
 * percentage.
 */
namespace Vostle;

public sealed class MultiHitterHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}
