namespace Vostle;

/// <summary>Tells what is added to everybody's chance to avoid a hit.</summary>
public abstract class AvoidanceHelper : TraitInstanceHelper
{
    public abstract float GetAvoidChanceMultiplier(TraitInstance instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["avoid_chance_multi"] = TraitDescriptionFormat.Boost(GetAvoidChanceMultiplier(instance)),
        ["base_avoid"] = TraitDescriptionFormat.Percent(CharacterInstance.base_avoid_chance),
    };
}
