/*
 * Fills a time warp's card with its hours, picture, discount and price, and closes the shop once
 * the purchase succeeds, a step that the wormhole rows share through Leave.
 */
using System.Globalization;
using Engine;

namespace Vostle;

public sealed class WarpProductListItem : Component
{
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
        // A discount of 0 or 1 shows no sticker. In between, 0.25 reads "25% off!" and 0.125 reads
        // "12.5% off!".
        special_note.Owner.Parent!.Active = discount is > 0 and < 1;
        special_note.Text = string.Create(CultureInfo.InvariantCulture, $"{(decimal)discount * 100:0.##}% off!");
        buy_button.Init(product, Leave, null, blocker);
    }

    /// <summary>Closes the shop after the purchase: what was bought happens in the game.</summary>
    internal static void Leave(bool is_bought)
    {
        if (is_bought) Objects.Find<ShopOverlay>()?.Close(true);
    }
}
