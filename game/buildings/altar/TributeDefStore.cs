namespace Vostle;

/// <summary>The tributes in the order in which they are paid.</summary>
public static class TributeDefStore
{
    private static readonly TributeDef[] defs = TributeDefRows.Create();

    public static int Count => defs.Length;

    /// <summary>None before the first and past the last.</summary>
    public static TributeDef? Get(long def_id) => def_id >= 0 && def_id < defs.Length ? defs[def_id] : null;

    public static Dictionary<TributeBracket, List<TributeDef>> GetRarityMap() =>
        defs.GroupBy(def => def.droprate).ToDictionary(group => group.Key, group => group.ToList());
}
