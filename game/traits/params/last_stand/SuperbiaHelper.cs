namespace Vostle;

public sealed class SuperbiaHelper : TraitInstanceHelper
{
    public float GetPactMultiplier(TraitInstance instance) => 0.33f;

    public float GetBleedChance(TraitInstance instance) => 0.2f;

    public float GetBleedDuration(TraitInstance instance) => 10;

    public float GetBleedDamagePercent(TraitInstance instance) => 0.08f;

    public float GetBossBleedDamagePercent(TraitInstance instance) => 0.08f;

    public float GetSelfStabDamagePercent(TraitInstance instance) => 0.2f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["bleed_chance"] = TraitDescriptionFormat.Percent(GetBleedChance(instance)),
        ["bleed_damage_percent"] = TraitDescriptionFormat.Percent(GetBleedDamagePercent(instance)),
        ["boss_bleed_damage_percent"] = TraitDescriptionFormat.Percent(GetBossBleedDamagePercent(instance)),
        ["self_damage_percent"] = TraitDescriptionFormat.Percent(GetSelfStabDamagePercent(instance)),
        ["bleed_duration"] = GetBleedDuration(instance).ToString(),
        ["pact_percent"] = TraitDescriptionFormat.Percent(GetPactMultiplier(instance)),
    };
}
