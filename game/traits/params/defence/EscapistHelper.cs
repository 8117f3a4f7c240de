namespace Vostle;

public sealed class EscapistHelper : TraitInstanceHelper
{
    public float GetAvoidChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.0075f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["avoid_chance_multi"] = TraitDescriptionFormat.Boost(GetAvoidChanceMultiplier(instance)),
        ["base_avoid"] = TraitDescriptionFormat.Percent(CharacterInstance.base_avoid_chance),
        ["tribe"] = subject.def.tribe.ToString(),
    };
}
