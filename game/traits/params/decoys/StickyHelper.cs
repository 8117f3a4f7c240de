/*
 * Fixed chance, amount and duration, none of them dependent on the instance, with the description
 * that shows them.
 */
namespace Vostle;

public sealed class StickyHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.25f;

    public float GetAmount(TraitInstance instance) => 0.5f;

    public float GetDuration(TraitInstance instance) => 3;

    /// <summary>
    /// Chance and amount are fractions formatted as percentages; the duration stays a bare number.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["amount"] = TraitDescriptionFormat.Percent(GetAmount(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
