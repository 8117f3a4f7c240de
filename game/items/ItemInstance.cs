namespace Vostle;

/// <summary>An owned item. Two of one kind are two different things.</summary>
public sealed class ItemInstance
{
    public ItemType item_type;

    public ItemInstance() { }

    public ItemInstance(ItemType item_type) => this.item_type = item_type;
}
