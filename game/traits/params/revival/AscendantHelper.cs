/*
 * Overrides the critical chance and damage multipliers with fixed numbers, and describes them
 * beside the base chance.
 */
namespace Vostle;

public sealed class AscendantHelper : TraitInstanceHelper
{
    public override float GetCritChanceMultiplier(TraitInstance instance) => 0.5f;

    public override float GetDamageMultiplier(TraitInstance instance) => 2;

    /// <summary>
    /// The base critical chance comes from CharacterInstance, so the text follows a change there.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["crit_chance_multi"] = TraitDescriptionFormat.Boost(GetCritChanceMultiplier(instance)),
        ["base_crit"] = TraitDescriptionFormat.Percent(CharacterInstance.base_crit_chance),
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
    };
}
