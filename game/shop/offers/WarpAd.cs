using Engine;

namespace Vostle;

/// <summary>The icon beside the world that leads a new player to the time warps.</summary>
public sealed class WarpAd : Component
{
    public QVButton button;
    public TutorialRunner tutorial_runner;
    public ShopOverlayLauncher shop_overlay_launcher;

    protected override void Started() => button.OnClick += Open;

    private void Open()
    {
        if (tutorial_runner.IsAnyActive()) return;
        VostleUtil.GetProfile().data.has_tapped_warp_ad = true;
        VostleUtil.GetProfile().SaveLocal();
        shop_overlay_launcher.Launch("magic", "");
        VostleAnalytics.View("warp_ad");
    }
}
