namespace Vostle;

/// <summary>The numbers of each trait. One without any has no entry.</summary>
public static class TraitInstanceHelpers
{
    public static readonly IReadOnlyDictionary<TraitID, TraitInstanceHelper> helpers =
        TraitRow.all.Where(static row => row.numbers != null).ToDictionary(static row => row.def.trait_id, static row => row.numbers!);
}
