namespace Vostle;

/// <summary>Calls the enemies names.</summary>
public sealed class Taunt : Bait
{
    protected override float GetChance() => GetHelper<TauntHelper>().GetChance(instance);
}

public sealed class TauntHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.1f + GetAbilityFloat(0.01f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)) };
}
