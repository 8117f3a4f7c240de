using Engine;

namespace Vostle;

public sealed class ShopFrontBench() : ShopBench("front");

/// <summary>Half as many gems more today, and offers of others.</summary>
public sealed class ShopFrontSaleBench() : ShopBench("front")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        PromotionUtils.ScheduleGemFlashSale(catalog.promotion_runner, Clock.Utc.Date);
        AdNetworkWrapper.instance.is_offerwall_available = true;
    }
}
