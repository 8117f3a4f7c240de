namespace Vostle;

/// <summary>The orders in which monsters can be listed. A negative answer puts the first monster first.</summary>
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

    /// <summary>The comparison for a choice. For <see cref="InventorySort.NONE"/> all monsters are equal.</summary>
    public static Comparison<CharacterInstance> Get(InventorySort sort) => sort_impls.GetValueOrDefault(sort, static (_, _) => 0);

    public static int NewSortFunDesc(CharacterInstance a, CharacterInstance b) => b.capture_time.CompareTo(a.capture_time);

    /// <summary>Compares the worth of monsters: rarity, fusion, level, number of traits.</summary>
    public static int NaturalSortFunAsc(CharacterInstance a, CharacterInstance b) =>
        a.def.rarity.CompareTo(b.def.rarity) is not 0 and var by_rarity ? by_rarity :
        FusSortFunAsc(a, b) is not 0 and var by_fusion ? by_fusion :
        a.level.CompareTo(b.level) is not 0 and var by_level ? by_level :
        CountTraits(a).CompareTo(CountTraits(b));

    public static int RaritySortFunAsc(CharacterInstance a, CharacterInstance b) => a.def.rarity.CompareTo(b.def.rarity);

    /// <summary>Puts the first party's members first, and monsters without a party last.</summary>
    public static int PartySortFunDesc(CharacterInstance a, CharacterInstance b) => GetPartyRank(a).CompareTo(GetPartyRank(b));

    private static uint GetPartyRank(CharacterInstance character) => (uint)PartyIDHelpers.ToIdx(VostleUtil.GetProfile().GetPartiesWith(character.id));

    public static int FusSortFunAsc(CharacterInstance a, CharacterInstance b) =>
        (a.fusion_level, a.fusion_quality).CompareTo((b.fusion_level, b.fusion_quality));

    /// <summary>The number of traits that a monster has learned. A dummy's first one doesn't count, since it always has that.</summary>
    private static int CountTraits(CharacterInstance character) => character.traits.Count - (character.IsDummy() ? 1 : 0);
}
