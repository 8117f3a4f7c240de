using Engine;

namespace Vostle;

/// <summary>The icon beside the world that leads a new player to the time warps.</summary>
public sealed class WarpAd : Component
{
    public QVButton button;

    protected override void Started() => button.OnClick += Open;

    private static void Open()
    {
        if (Objects.Find<TutorialRunner>()?.IsAnyActive() == true) return;
        VostleUtil.GetProfile().data.has_tapped_warp_ad = true;
        VostleUtil.GetProfile().SaveLocal();
        Objects.Find<ShopOverlayLauncher>()?.Launch("magic", "");
        VostleAnalytics.View("warp_ad");
    }
}
