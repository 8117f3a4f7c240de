namespace Vostle;

public static class FormationDefStore
{
    public static readonly IReadOnlyList<FormationDef> defs = [];

    public static FormationDef? Get(long def_id) => def_id >= 0 && def_id < defs.Count ? defs[(int)def_id] : null;
}
