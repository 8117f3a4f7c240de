/*
 * Gives an avoidance chance tied to the common base, and a fixed share of gold to steal.
 */
namespace Vostle;

public sealed class FlipoutHelper : TraitInstanceHelper
{
    /// <summary>
    /// Tied to the base: raising that by 0.01 raises this by 0.03.
    /// </summary>
    public float GetAvoidChance(TraitInstance instance) => CharacterInstance.base_avoid_chance * 3;

    public float GetStealRatio(TraitInstance instance) => 0.25f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["gold_percent"] = TraitDescriptionFormat.Percent(GetStealRatio(instance)),
        ["avoid_chance"] = TraitDescriptionFormat.Boost(GetAvoidChance(instance)),
        ["base_avoid"] = TraitDescriptionFormat.Percent(CharacterInstance.base_avoid_chance),
    };
}
