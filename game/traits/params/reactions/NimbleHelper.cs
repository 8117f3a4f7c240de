/*
 * Gives an avoidance chance of four times the common base, and describes it.
 */
namespace Vostle;

public sealed class NimbleHelper : TraitInstanceHelper
{
    public float GetAvoidChance(TraitInstance instance) => 4 * CharacterInstance.base_avoid_chance;

    /// <summary>
    /// The base is listed too, so the text can show both numbers.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Boost(GetAvoidChance(instance)),
        ["base_avoid"] = TraitDescriptionFormat.Percent(CharacterInstance.base_avoid_chance),
    };
}
