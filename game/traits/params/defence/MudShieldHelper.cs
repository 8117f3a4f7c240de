namespace Vostle;

public sealed class MudShieldHelper : TraitInstanceHelper
{
    public float GetResistance(TraitInstance instance) => GetAbilityFloat(0.01f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount"] = TraitDescriptionFormat.Percent(GetResistance(instance)) };
}
