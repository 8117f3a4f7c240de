namespace Vostle;

public static partial class ItemTypeHelpers
{
    /// <summary>The same kind in a smaller size, or the item itself when it comes in no such size.</summary>
    public static ItemInstance? ClampSize(ItemInstance? item, ItemSize max_size)
    {
        if (item == null) return null;
        var size = ClampSize(ItemDefStore.Get(item.item_type).size, max_size);
        string kind = string.Join('_', item.item_type.ToString().Split('_').Skip(1));
        return Enum.TryParse($"{size}_{kind}", out ItemType type) || Enum.TryParse(kind, out type) ? new(type) : item;
    }

    public static ItemSize ClampSize(ItemSize size, ItemSize max) => size < max ? size : max;
}
