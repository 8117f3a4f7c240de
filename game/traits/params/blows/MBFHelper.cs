namespace Vostle;

public sealed class MBFHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDamageMulti(TraitInstance instance) => 3;

    public float GetHPBoost(TraitInstance instance) => 0.15f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
        ["hp_boost"] = TraitDescriptionFormat.Percent(GetHPBoost(instance)),
    };
}
