using Engine;

namespace Vostle;

/// <summary>The way back to an outpost. All outposts beyond are lost, so its button asks first.</summary>
public sealed class WormholeProductListItem : Component
{
    public Label title;
    public ShopButton buy_button;
    public Image icon;

    public void Init(WormholeProduct product)
    {
        var destination = product.GetDestination();
        title.Text = $"{destination.depth_idx + 1}|{destination.distance_idx + 1}";
        icon.Sprite = product.GetMetadataSprite("icon");
        icon.SetNativeSize();
        buy_button.Init(product, WarpProductListItem.Leave, null, null);
    }
}
