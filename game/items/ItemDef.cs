namespace Vostle;

/// <param name="is_active">Whether it is handed out at all.</param>
public sealed record ItemDef(ItemType item_id, ItemCategory category, bool is_active, ItemSize size);
