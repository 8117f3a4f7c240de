namespace Vostle;

/// <summary>Everybody strikes critically more often.</summary>
public sealed class Spotter : TraitImpl
{
    public override float GetCritChance(CharacterInstance interrogator) => GetHelper<SpotterHelper>().GetCritChanceMultiplier(instance);
}

public sealed class SpotterHelper : TraitInstanceHelper
{
    public override float GetCritChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.0025f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["crit_chance_multi"] = TraitDescriptionFormat.Boost(GetCritChanceMultiplier(instance)),
        ["base_crit"] = TraitDescriptionFormat.Percent(CharacterInstance.base_crit_chance),
    };
}
