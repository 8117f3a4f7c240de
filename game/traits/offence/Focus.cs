namespace Vostle;

/// <summary>Lands more critical hits.</summary>
public sealed class Focus : TraitImpl
{
    public override float GetCritChance(CharacterInstance interrogator) =>
        interrogator == character ? GetHelper<FocusHelper>().GetCritChanceMultiplier(instance) : 0;
}

public sealed class FocusHelper : TraitInstanceHelper
{
    public override float GetCritChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.005f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["crit_chance_multi"] = TraitDescriptionFormat.Boost(GetCritChanceMultiplier(instance)),
        ["base_crit"] = TraitDescriptionFormat.Percent(CharacterInstance.base_crit_chance),
    };
}
