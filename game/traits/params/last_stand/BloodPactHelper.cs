/*
 * Overrides the damage multiplier with a fixed 0.33 and shows that same number in the description.
 */
namespace Vostle;

public sealed class BloodPactHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.33f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}
