namespace Vostle;

public sealed class HowlHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 4;

    public float GetMultiplier(TraitInstance instance) => 0.5f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["amount"] = TraitDescriptionFormat.Percent(GetMultiplier(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
