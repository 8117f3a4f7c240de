namespace Vostle;

public sealed class GreedyHelper : TraitInstanceHelper
{
    /// <summary>By the level as it is: nobody is born greedy.</summary>
    public float GetGoldMultiplier(TraitInstance instance) => instance.level * 0.05f + 1;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["amount"] = TraitDescriptionFormat.Multiplier(GetGoldMultiplier(instance)) };
}
