namespace Vostle;

public sealed class LoneClassHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.15f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_multi"] = TraitDescriptionFormat.Multiplier(GetDamageMultiplier(instance)) };
}
