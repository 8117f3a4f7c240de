/*
 * Fills a potion's card from its product and passes the product's CanFulfill on to the buy button.
 */
using Engine;

namespace Vostle;

public sealed class PotionProductListItem : Component
{
    public Label title;
    public ShopButton buy_button;
    public Image icon;
    public TappedTip tip;

    public void Init(PotionProduct product, Blocker? blocker)
    {
        // Cuts the name to fit the small card: "Large Speed Potion" would become "Speed". The tip
        // keeps the full description.
        title.Text = ItemTypeHelpers.GetLocalizedName(product.PotionId).Replace(" Potion", "").Replace("Large ", "").Replace(" Water", "");
        icon.Sprite = ItemTypeHelpers.GetSprite(product.PotionId);
        tip.Init(ItemTypeHelpers.GetLocalizedDescription(product.PotionId));
        buy_button.Init(product, null, product.CanFulfill, blocker);
    }
}
