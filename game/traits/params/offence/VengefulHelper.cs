namespace Vostle;

public sealed class VengefulHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1.1f + GetAbilityFloat(0.1f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_multi"] = TraitDescriptionFormat.Multiplier(GetDamageMultiplier(instance)) };
}
