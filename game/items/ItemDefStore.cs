namespace Vostle;

/// <summary>Every kind of item. Its size and category stand in its name.</summary>
public static class ItemDefStore
{
    private static readonly Dictionary<ItemType, ItemDef> defs =
        Enum.GetValues<ItemType>().Where(type => type != ItemType.NONE).Order().Select(Define).ToDictionary(def => def.item_id);

    private static readonly Dictionary<ItemCategory, Dictionary<ItemType, ItemDef>> category_map =
        Enum.GetValues<ItemCategory>().ToDictionary(category => category, category =>
            defs.Values.Where(def => def.category == category).ToDictionary(def => def.item_id));

    public static ItemDef Get(ItemType item_id) => defs[item_id];

    public static IReadOnlyDictionary<ItemType, ItemDef> GetAll() => defs;

    public static IReadOnlyDictionary<ItemType, ItemDef> GetOfCategory(ItemCategory category) => category_map[category];

    private static ItemDef Define(ItemType type)
    {
        string name = type.ToString(), first_word = name.Split('_')[0];
        var size = first_word == nameof(ItemType.REVIVE) ? ItemSize.LARGE : Enum.TryParse(first_word, out ItemSize named) ? named : ItemSize.NONE;
        var category =
            name.Contains("_AND_") ? ItemCategory.MULTI_POTION :
            name.EndsWith("SCROLL") ? ItemCategory.SCROLL :
            name.EndsWith("REVIVE") ? ItemCategory.SPECIAL_POTION : ItemCategory.REGULAR_POTION;
        return new(type, category, size != ItemSize.NONE, size);
    }
}
