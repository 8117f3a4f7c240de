using Engine;

namespace Vostle;

public sealed class ShopFrontBench() : ShopBench("front");

/// <summary>Each chest holds half as many gems more today, for somebody with too few hours. There is a wall of offers, too.</summary>
public sealed class ShopFrontSaleBench() : ShopBench("front")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        PromotionUtils.ScheduleGemFlashSale(catalog.promotion_runner, Clock.Utc.Date);
        LeaveHours(30);
        AdNetworkWrapper.instance.is_offerwall_available = true;
    }
}
