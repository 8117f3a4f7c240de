namespace Vostle;

public sealed class AutotomyHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 3;

    public float GetHPCost(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
        ["hp_cost"] = TraitDescriptionFormat.Percent(GetHPCost(instance)),
    };
}
