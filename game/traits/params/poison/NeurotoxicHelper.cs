/*
 * Adds a fixed chance and duration of stupor to the poison of PoisonHelper.
 */
namespace Vostle;

public sealed class NeurotoxicHelper : PoisonHelper
{
    public float GetStuporChance(TraitInstance instance) => 0.2f;

    public float GetStuporDuration(TraitInstance instance) => 3;

    /// <summary>
    /// Built anew without the base entries, so a key added there must be added here too. Total
    /// damage is stabs times damage each: 4 at 0.25 make 1.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["stupor_chance"] = TraitDescriptionFormat.Percent(GetStuporChance(instance)),
        ["stupor_duration"] = GetStuporDuration(instance).ToString(),
        ["total_damage_percent"] = TraitDescriptionFormat.Percent(GetNumStabs(instance) * GetDamagePercent(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
