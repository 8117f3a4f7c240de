using Engine;

namespace Vostle;

/// <summary>An item in the row. Held, or under a resting mouse, it says what it does.</summary>
public sealed class ItemIconlistItem : Component, IDown
{
    /// <summary>Seconds until the mouse or finger on an item brings its tip, and the units between both.</summary>
    private const float tip_delay = 0.5f, tip_gap = 4;

    private ItemInstance item;

    /// <summary>Whether the last press was a long one, to read what the item does. Letting go then doesn't use the item.</summary>
    public bool was_held;

    protected override void Created() => Get<LongTouchListener>()?.AddListener(() => was_held = true);

    /// <summary>Shows the item. Its picture is on the first child.</summary>
    public void Init(ItemInstance item)
    {
        this.item = item;
        // The row is made anew whenever an item comes or goes.
        Get<QVButton>()!.Meaning = item;
        Owner.Children[0].Get<Image>()!.Sprite = ItemTypeHelpers.GetSprite(item.item_type);
        if (Get<Tooltipped>() is not { } tip) return;
        string text = $"{ItemTypeHelpers.GetLocalizedName(item.item_type)}: {ItemTypeHelpers.GetLocalizedDescription(item.item_type)}";
        tip.Init(text, HorizontalAlignment.MIDDLE, VerticalAlignment.TOP, new(0, tip_gap));
        tip.SetMinHoverTime(tip_delay);
    }

    public void Down(in PointerEvent e) => was_held = false;

    public ItemInstance GetItem() => item;
}
