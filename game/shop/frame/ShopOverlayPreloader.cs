using Engine;

namespace Vostle;

/// <summary>Builds the shop while the game still loads, so that it opens at once.</summary>
public sealed class ShopOverlayPreloader : Component
{
    public ShopOverlayLauncher shop_overlay_launcher;

    protected override void Started() => Run(Preload());

    private IEnumerator<Wait> Preload()
    {
        yield return Wait.Frame;
        Pool.Preload(shop_overlay_launcher.shop_overlay_fab, 1);
    }
}
