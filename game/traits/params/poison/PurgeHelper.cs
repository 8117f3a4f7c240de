namespace Vostle;

public sealed class PurgeHelper : TraitInstanceHelper
{
    public float GetInstaKillChance(TraitInstance instance) => 0.33f;

    public float GetPoisonChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 2;

    public float GetDamagePercent(TraitInstance instance) => 2;

    public int GetNumStabs(TraitInstance instance) => 4;

    public float GetTimeBetweenStabs(TraitInstance instance) => 0.5f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["duration"] = GetDuration(instance).ToString(),
        ["instakill_chance"] = TraitDescriptionFormat.Percent(GetInstaKillChance(instance)),
        ["chance"] = TraitDescriptionFormat.Percent(GetPoisonChance(instance)),
        ["total_damage_percent"] = TraitDescriptionFormat.Percent(GetNumStabs(instance) * GetDamagePercent(instance)),
    };
}
