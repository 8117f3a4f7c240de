using Engine;

namespace Vostle;

public sealed class ShopFrontBench() : ShopBench("front");

/// <summary>Half as many gems more today, and offers of others; but most of it takes a while.</summary>
public sealed class ShopFrontSaleBench() : ShopBench("front")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        PromotionUtils.ScheduleGemFlashSale(catalog.promotion_runner, Clock.Utc.Date);
        LeaveHours(30);
        AdNetworkWrapper.instance.is_offerwall_available = true;
    }
}
