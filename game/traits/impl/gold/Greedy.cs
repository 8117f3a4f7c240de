namespace Vostle;

/// <summary>More gold for the party.</summary>
public sealed class Greedy : TraitImpl
{
    public override int GoldFilter(int gold) => gold + (int)((GetHelper<GreedyHelper>().GetGoldMultiplier(instance) - 1) * gold);
}
