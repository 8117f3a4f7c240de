namespace Vostle;

/// <summary>The orders in which monsters can be listed. -1: a comes first.</summary>
public static class InventorySorts
{
    private static readonly Dictionary<InventorySort, Comparison<CharacterInstance>> sort_impls = new()
    {
        [InventorySort.NEW]        = NewSortFunDesc,
        [InventorySort.RARITY]     = static (a, b) => NaturalSortFunAsc(b, a),
        [InventorySort.RARITY_ASC] = NaturalSortFunAsc,
        [InventorySort.LVL]        = static (a, b) => b.level.CompareTo(a.level),
        [InventorySort.FUS]        = static (a, b) => FusSortFunAsc(b, a),
        [InventorySort.VIT]        = static (a, b) => b.vit.CompareTo(a.vit),
        [InventorySort.STR]        = static (a, b) => b.str.CompareTo(a.str),
        [InventorySort.INT]        = static (a, b) => b.@int.CompareTo(a.@int),
        [InventorySort.SPD]        = static (a, b) => b.atk_spd.CompareTo(a.atk_spd),
    };

    /// <summary>None of them for <see cref="InventorySort.NONE"/>.</summary>
    public static Comparison<CharacterInstance> Get(InventorySort sort) => sort_impls.GetValueOrDefault(sort, static (_, _) => 0);

    public static int NewSortFunDesc(CharacterInstance a, CharacterInstance b) => b.capture_time.CompareTo(a.capture_time);

    /// <summary>By worth: rarity, fusion, level, number of traits.</summary>
    public static int NaturalSortFunAsc(CharacterInstance a, CharacterInstance b) =>
        a.def.rarity.CompareTo(b.def.rarity) is not 0 and var by_rarity ? by_rarity :
        FusSortFunAsc(a, b) is not 0 and var by_fusion ? by_fusion :
        a.level.CompareTo(b.level) is not 0 and var by_level ? by_level :
        CountTraits(a).CompareTo(CountTraits(b));

    public static int RaritySortFunAsc(CharacterInstance a, CharacterInstance b) => a.def.rarity.CompareTo(b.def.rarity);

    /// <summary>The first party's members first, and those of none last.</summary>
    public static int PartySortFunDesc(CharacterInstance a, CharacterInstance b) => GetPartyRank(a).CompareTo(GetPartyRank(b));

    private static uint GetPartyRank(CharacterInstance character) => (uint)PartyIDHelpers.ToIdx(VostleUtil.GetProfile().GetPartiesWith(character.id));

    public static int FusSortFunAsc(CharacterInstance a, CharacterInstance b) =>
        (a.fusion_level, a.fusion_quality).CompareTo((b.fusion_level, b.fusion_quality));

    /// <summary>A dummy is born with one.</summary>
    private static int CountTraits(CharacterInstance character) => character.traits.Count - (character.IsDummy() ? 1 : 0);
}
