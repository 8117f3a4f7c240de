using System.Globalization;
using Engine;

namespace Vostle;

public sealed class WarpProductListItem : Component, IFrame
{
    private bool was_open = true;

    public Label title;
    public ShopButton buy_button;
    public Label special_note;
    public Image icon;

    public void Init(WarpProduct product, Blocker? blocker)
    {
        title.Text = string.Create(CultureInfo.InvariantCulture, $"{product.Quantity} hrs");
        icon.Sprite = product.GetMetadataSprite("icon");
        icon.SetNativeSize();
        float discount = product.Discount;
        special_note.Owner.Parent!.Active = discount is > 0 and < 1;
        special_note.Text = string.Create(CultureInfo.InvariantCulture, $"{(decimal)discount * 100:0.##}% off!");
        buy_button.Init(product, Leave, null, blocker);
        Frame(0);
    }

    /// <summary>Only when it changes: the lesson about warps switches buttons too.</summary>
    public void Frame(float dt)
    {
        if (was_open == WarpProduct.IsOpen) return;
        was_open = !was_open;
        buy_button.Get<QVButton>()!.Interactable = was_open && buy_button.last_synced_availability;
    }

    /// <summary>Time passes in the game, not here.</summary>
    internal static void Leave(bool is_bought)
    {
        if (is_bought) Objects.Find<ShopOverlay>()?.Close(true);
    }
}
