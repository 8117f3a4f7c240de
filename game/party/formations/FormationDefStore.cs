namespace Vostle;

/// <summary>All formations, by number.</summary>
public static class FormationDefStore
{
    /// <summary>The number of the first formation of each rarity.</summary>
    private const int first_rare = 40, first_epic = 70, first_legendary = 90;

    /// <summary>The strengths of the effects: a line for each rarity, a column for each effect.</summary>
    private static readonly float[][] multipliers =
    [
        [1.02f, 1.005f, 1.05f, 1.02f],
        [1.04f, 1.01f,  1.07f, 1.04f],
        [1.08f, 1.02f,  1.1f,  1.06f],
        [1.1f,  1.05f,  1.15f, 1.08f],
    ];

    public static readonly IReadOnlyList<FormationDef> defs = [.. FormationDefRows.rows.Select(static (row, id) =>
        new FormationDef(id, row.characters, row.effect, multipliers[(int)GetRarity(id)][(int)row.effect], GetRarity(id)))];

    private static FormationRarity GetRarity(int id) => id switch
    {
        < first_rare => FormationRarity.COMMON,
        < first_epic => FormationRarity.RARE,
        < first_legendary => FormationRarity.EPIC,
        _ => FormationRarity.LEGENDARY,
    };

    public static FormationDef? Get(long def_id) => def_id >= 0 && def_id < defs.Count ? defs[(int)def_id] : null;

    /// <summary>The formations by rarity: all, or only those that the player has not found.</summary>
    public static Dictionary<FormationRarity, List<FormationDef>> GetRarityMap(bool unfound)
    {
        var found = VostleUtil.GetProfile().data.formations;
        return defs.Where(def => !unfound || !found.Exists(formation => formation.formation_def_id == def.id))
            .GroupBy(static def => def.droprate).ToDictionary(static group => group.Key, static group => group.ToList());
    }
}
