using Engine;

namespace Vostle;

/// <summary>Time warps are cheaper today, and two outposts lie behind the party.</summary>
public sealed class ShopPotionsBench() : ShopBench("potions_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        PromotionUtils.ScheduleWarpFlashSale(catalog.promotion_runner, Clock.Utc.Date);
        Data.furthest_map_reached_idx = new(1, 100, WorldID.REGULAR);
    }
}

/// <summary>No slot is free for another potion.</summary>
public sealed class ShopPotionsFullBench() : ShopBench("potions_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        while (VostleUtil.GetProfile().AddItemToInventory(new(ItemType.REVIVE), ItemSourcesAndSinks.IAP)) { }
    }
}
