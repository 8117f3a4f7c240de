/*
 * A fixed chance of 0.3, which the description takes from GetChance so that both agree.
 */
namespace Vostle;

public sealed class ResurrectionHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)) };
}
