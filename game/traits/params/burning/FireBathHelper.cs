namespace Vostle;

public sealed class FireBathHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDamagePercent(TraitInstance instance) => 0.4f;

    public float GetHealPercent(TraitInstance instance) => 0.1f;

    public float GetTransmissionChance(TraitInstance instance) => 0.05f;

    public float GetTimeBetweenStabs(TraitInstance instance) => 1;

    public int GetNumStabs(TraitInstance instance) => 3;

    public float GetDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamagePercent(instance)),
        ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealPercent(instance)),
        ["additional_damage_percent"] = TraitDescriptionFormat.Percent(GetDamagePercent(instance) * GetNumStabs(instance)),
        ["transmission_chance"] = TraitDescriptionFormat.Percent(GetTransmissionChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
