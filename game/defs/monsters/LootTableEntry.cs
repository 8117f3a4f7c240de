namespace Vostle;

public readonly record struct LootTableEntry(ItemType item_type, ItemDroprate droprate);
