/*
 * Supplies a fixed chance of 0.25 and shows that same getter's value in the description.
 */
namespace Vostle;

public sealed class EagleEyeHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.25f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)) };
}
