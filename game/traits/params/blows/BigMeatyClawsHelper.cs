/*
 * Supplies a fixed chance of 0.3, the same for every instance, and its text.
 */
namespace Vostle;

public sealed class BigMeatyClawsHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["chance_percent"] = TraitDescriptionFormat.Percent(GetChance(instance)) };
}
