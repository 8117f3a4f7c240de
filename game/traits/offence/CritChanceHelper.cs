namespace Vostle;

/// <summary>Tells what is added to everybody's chance of a critical hit.</summary>
public abstract class CritChanceHelper : TraitInstanceHelper
{
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["crit_chance_multi"] = TraitDescriptionFormat.Boost(GetCritChanceMultiplier(instance)),
        ["base_crit"] = TraitDescriptionFormat.Percent(CharacterInstance.base_crit_chance),
    };
}
