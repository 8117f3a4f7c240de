namespace Vostle;

/// <summary>Its first revival always works, later ones sometimes.</summary>
public sealed class Resurrection : Reviver
{
    protected override bool WillRevive() => num_procs == 0 || Roll(GetHelper<ResurrectionHelper>().GetChance(instance));
}

public sealed class ResurrectionHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)) };
}
