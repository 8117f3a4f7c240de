namespace Vostle;

/// <summary>Something to try with a part of the players.</summary>
public sealed class ABExperimentDef
{
    public string name = "";
    public List<ABProportion> proportions = [];
}

/// <param name="proportion">The share of the players, 0 to 1.</param>
public readonly record struct ABProportion(ABGroup group, float proportion);
