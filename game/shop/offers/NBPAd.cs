/*
 * Asks the catalogue in each frame how long the starter product lasts, passes that to the
 * countdown, and leads to the deals on a click while there is time left to count.
 */
using Engine;

namespace Vostle;

/// <summary>The icon beside the world that counts down the starter packs.</summary>
public sealed class NBPAd : Component, IFrame
{
    private bool is_invalid;
    private Countdown countdown;

    public QVButton button;
    public Label timer_text;
    public QVIAPCatalogHost catalog_host;
    public ShopOverlayLauncher shop_overlay_launcher;

    protected override void Started()
    {
        countdown = new(timer_text, left => is_invalid ? "" : Describe(left));
        button.OnClick += Open;
    }

    public void Frame(float dt)
    {
        var left = catalog_host.GetTimeUntilProductExpires(VostleProductID.new_buyer_promo);
        // Set before Show, because the countdown's text callback reads it. A negative time or
        // TimeSpan.MaxValue leaves nothing to count down.
        is_invalid = left < TimeSpan.Zero || left == TimeSpan.MaxValue;
        countdown.Show(left);
    }

    /// <summary>
    /// Exactly one day is still told by EventTexts, and anything less runs as a clock.
    /// </summary>
    public static string Describe(TimeSpan left) =>
        left < TimeSpan.FromDays(1) ? TimespanHelpers.ToClock(left) : EventTexts.DescribeTimeLeft(left);

    private void Open()
    {
        if (is_invalid || !VostleUtil.GetProfile().HasUnlockedShop()) return;
        VostleAnalytics.View("nbp_ad");
        shop_overlay_launcher.GoToDeals("");
    }
}
