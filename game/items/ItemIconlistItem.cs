using Engine;

namespace Vostle;

public sealed class ItemIconlistItem : Component
{
    private ItemInstance item;

    /// <summary>The picture is on the first child.</summary>
    public void Init(ItemInstance item)
    {
        this.item = item;
        Owner.Children[0].Get<Image>()!.Sprite = ItemTypeHelpers.GetSprite(item.item_type);
    }

    public ItemInstance GetItem() => item;
}
