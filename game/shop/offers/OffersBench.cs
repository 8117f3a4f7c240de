/*
 * Benches that open the game, bring one offer or sale on screen and check its pixels and texts.
 * OfferBench.Open holds the whole path: the subclass changes the catalog in Prepare, then the
 * runner shows either its own ad with the id Ad or, if Ad is null, the ad of the last promotion in
 * the list. A subclass therefore names an Ad, or leaves the promotion it schedules at the end of
 * that list.
 */
using Engine;

namespace Vostle;

public sealed class StarterPackAdBench : OfferBench
{
    protected override string Ad => "nbp";

    protected override void Prepare(QVIAPCatalogHost catalog) => catalog.GetProductByID(VostleProductID.new_buyer_promo)!.SetEndDate(Clock.Utc.AddDays(3));
}

/// <summary>The starter packs have expired while somebody read the offer.</summary>
public sealed class StarterPackExpiredAdBench : OfferBench
{
    protected override string Ad => "nbp";

    /// <summary>
    /// The end date is already a day past when the ad is asked for by its id.
    /// </summary>
    protected override void Prepare(QVIAPCatalogHost catalog) => catalog.GetProductByID(VostleProductID.new_buyer_promo)!.SetEndDate(Clock.Utc.AddDays(-1));
}

/// <summary>The offer for somebody with too few hours.</summary>
public sealed class BoostsBundleAdBench : OfferBench
{
    protected override string Ad => "boost_bundle";

    /// <summary>
    /// Puts the start of the wait exactly one day's seconds before now.
    /// </summary>
    protected override void Prepare(QVIAPCatalogHost catalog) =>
        VostleUtil.GetProfile().data.shop_state.waiting_since = QVTime.instance.NowSecs - Util.seconds_per_day;
}

public sealed class TowerBundleAdBench : OfferBench
{
    protected override string Ad => "tower_bundle";
}

public sealed class GemsSaleAdBench : OfferBench
{
    protected override void Prepare(QVIAPCatalogHost catalog) => PromotionUtils.ScheduleGemFlashSale(catalog.promotion_runner, FreeDay);
}

public sealed class GachaSaleAdBench : OfferBench
{
    protected override void Prepare(QVIAPCatalogHost catalog) => PromotionUtils.ScheduleGachaFlashSale(catalog.promotion_runner, FreeDay);
}

public sealed class WarpsSaleAdBench : OfferBench
{
    protected override void Prepare(QVIAPCatalogHost catalog) => PromotionUtils.ScheduleWarpFlashSale(catalog.promotion_runner, FreeDay);
}

public sealed class OfferwallSaleAdBench : OfferBench
{
    protected override void Prepare(QVIAPCatalogHost catalog) => PromotionUtils.ScheduleOfferwallPromotion(catalog.promotion_runner);
}

/// <summary>An offer that shows itself once in a while.</summary>
public abstract class OfferBench : ScreenBench
{
    /// <summary>The id of one of the runner's own offers; none for that of the promotion.</summary>
    protected virtual string? Ad => null;

    /// <summary>The calendar has no sale so far ahead that would be in the way.</summary>
    protected static DateTime FreeDay => Clock.Utc.Date.AddYears(1);

    /// <summary>
    /// Runs in the opened game before the ad is looked up. An ad that needs no change to the
    /// catalog, such as the tower bundle, leaves it empty.
    /// </summary>
    protected virtual void Prepare(QVIAPCatalogHost catalog) { }

    public override void Open()
    {
        BenchMonsters.OpenGame(() =>
        {
            VostleUtil.GetProfile().NoteMapReached(new(0, 62, WorldID.REGULAR));
            var catalog = VostleUtil.GetCatalogHost()!;
            Prepare(catalog);
            var runner = Objects.Find<HouseAdRunner>()!;
            // Only an empty list is filled, so that ads the runner already has don't get in twice.
            if (runner.promotion_ads.Count == 0) runner.AddOwnAds();
            runner.Show(Ad != null ? runner.promotion_ads.Find(def => def.ad_id == Ad)! : catalog.promotion_runner.promotions[^1].GetPromotionAdDef!());
        });
        // The overlay exists before its dialog has come to rest, so the wait also covers the tween
        // of the content; pixels taken halfway would depend on the moment.
        Until("it is open", static () => Objects.Find<HouseAdOverlay>() is { } ad && !Tweens.IsAnimating(ad.Get<Dialog>()!.content.Owner));
        CheckPixels();
        CheckTexts(static () => Objects.FindName("over")!);
    }
}
