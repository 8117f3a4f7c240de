namespace Vostle;

/// <summary>An order of the monsters in the vault. Among equals, the one that was put there last comes first.</summary>
public sealed class VaultSort(InventorySort sort, Comparison<CharacterInstance> compare) : IComparer<CharacterInstance>
{
    public static readonly IReadOnlyList<VaultSort> All =
    [
        new(InventorySort.NEW,        static (_, _) => 0),
        new(InventorySort.RARITY,     static (a, b) => b.def.rarity.CompareTo(a.def.rarity)),
        new(InventorySort.RARITY_ASC, static (a, b) => a.def.rarity.CompareTo(b.def.rarity)),
        new(InventorySort.LVL,        static (a, b) => b.level.CompareTo(a.level)),
    ];

    public readonly InventorySort sort = sort;
    public readonly string name = sort == InventorySort.LVL ? "LEVEL" : sort.ToString().Replace('_', ' ');

    public int Compare(CharacterInstance? a, CharacterInstance? b) =>
        compare(a!, b!) is not 0 and var order ? order : b!.last_deposit_time.CompareTo(a!.last_deposit_time);
}
