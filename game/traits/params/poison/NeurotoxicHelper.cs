namespace Vostle;

public sealed class NeurotoxicHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    /// <summary>Of the hit, for each stab.</summary>
    public float GetDamagePercent(TraitInstance instance) => 2;

    public float GetDuration(TraitInstance instance) => 4;

    public int GetNumStabs(TraitInstance instance) => 4;

    public float GetTimeBetweenStabs(TraitInstance instance) => 1;

    public float GetStuporChance(TraitInstance instance) => 0.2f;

    public float GetStuporDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["stupor_chance"] = TraitDescriptionFormat.Percent(GetStuporChance(instance)),
        ["stupor_duration"] = GetStuporDuration(instance).ToString(),
        ["total_damage_percent"] = TraitDescriptionFormat.Percent(GetNumStabs(instance) * GetDamagePercent(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
