/*
 * Supplies an hp boost of 0.1 and, separately, the chance, strength and duration of an effect.
 */
namespace Vostle;

public sealed class PrideHelper : TraitInstanceHelper
{
    public float GetHPBoost(TraitInstance instance) => 0.1f;

    public float GetChance(TraitInstance instance) => 0.1f;

    public float GetDuration(TraitInstance instance) => 4;

    /// <summary>
    /// Appears in the description under the key amount, as the share itself and not as a difference
    /// from 1.
    /// </summary>
    public float GetMultiplier(TraitInstance instance) => 0.5f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["hp_boost"] = TraitDescriptionFormat.Percent(GetHPBoost(instance)),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["amount"] = TraitDescriptionFormat.Percent(GetMultiplier(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
