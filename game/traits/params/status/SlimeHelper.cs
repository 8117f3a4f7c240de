namespace Vostle;

public sealed class SlimeHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.25f;

    /// <summary>What is left of the attack speed.</summary>
    public float GetAmount(TraitInstance instance) => 0.9f - GetAbilityFloat(0.02f, instance);

    public float GetDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["amount"] = TraitDescriptionFormat.Percent(1 - GetAmount(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
