namespace Vostle;

public readonly record struct LootTableEntry(ItemType item_type, ItemDroprate droprate)
{
    public readonly ItemType item_type = item_type;
    public readonly ItemDroprate droprate = droprate;
}
