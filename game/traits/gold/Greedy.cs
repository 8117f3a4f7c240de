namespace Vostle;

/// <summary>More gold for the party.</summary>
public sealed class Greedy : TraitImpl
{
    public override int GoldFilter(int gold) => gold + (int)((GetHelper<GreedyHelper>().GetGoldMultiplier(instance) - 1) * gold);
}

public sealed class GreedyHelper : TraitInstanceHelper
{
    /// <summary>By the level as it is: nobody is born greedy.</summary>
    public float GetGoldMultiplier(TraitInstance instance) => instance.level * 0.05f + 1;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount"] = TraitDescriptionFormat.Multiplier(GetGoldMultiplier(instance)) };
}
