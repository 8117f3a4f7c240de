namespace Vostle;

/// <summary>Traits without numbers of their own have no entry.</summary>
public static class TraitInstanceHelpers
{
    public static readonly IReadOnlyDictionary<TraitID, TraitInstanceHelper> helpers =
        TraitRow.all.Where(static row => row.numbers != null).ToDictionary(static row => row.def.trait_id, static row => row.numbers!);
}
