/*
 * Gives an avoidance multiplier from ability alone and describes it beside the base chance.
 */
namespace Vostle;

public sealed class TacticalHelper : TraitInstanceHelper
{
    public float GetAvoidChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.005f, instance);

    /// <summary>
    /// The base comes from CharacterInstance, so the text follows it when it changes.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["avoid_chance_multi"] = TraitDescriptionFormat.Boost(GetAvoidChanceMultiplier(instance)),
        ["base_avoid"] = TraitDescriptionFormat.Percent(CharacterInstance.base_avoid_chance),
    };
}
