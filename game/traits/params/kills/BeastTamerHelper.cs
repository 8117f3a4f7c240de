/*
 * A fixed chance of 0.01, one in a hundred, which the description reads through GetChance.
 */
namespace Vostle;

public sealed class BeastTamerHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.01f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)) };
}
