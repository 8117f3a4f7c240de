/*
 * Holds the chance, heal factor and duration of a curse, and turns them into its description
 * values.
 */
namespace Vostle;

public sealed class WailHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    /// <summary>What is left of heals.</summary>
    public float GetAmount(TraitInstance instance) => 0.85f - GetAbilityFloat(0.03f, instance);

    public float GetDuration(TraitInstance instance) => 4;

    /// <summary>
    /// Shows the healing that is lost, not the part kept: a factor of 0.85 becomes 0.15.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["amount"] = TraitDescriptionFormat.Percent(1 - GetAmount(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
