namespace Vostle;

public sealed class TribalismHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.075f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Multiplier(GetDamageMultiplier(instance)),
        ["tribe"] = subject.def.tribe.ToString(),
    };
}
