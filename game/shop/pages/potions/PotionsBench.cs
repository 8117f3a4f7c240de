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

/// <summary>The guide gives away the first time warp.</summary>
public sealed class ShopFirstWarpBench() : ShopBench("potions_page")
{
    protected override bool IsPresentLeft => true;
}

/// <summary>No slot is free for another potion.</summary>
public sealed class ShopPotionsFullBench() : ShopBench("potions_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        while (VostleUtil.GetProfile().AddItemToInventory(new(ItemType.REVIVE), ItemSourcesAndSinks.IAP)) { }
    }
}

/// <summary>Every way back asks, also far out, where the names of outposts are long.</summary>
public sealed class ShopWormholesAskBench() : ShopBench("potions_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog) => Data.furthest_map_reached_idx = new(10, 130, WorldID.REGULAR);

    protected override void Show(ShopOverlay shop)
    {
        shop.magic_page.Init(shop.magic_page.blocker!);
        foreach (var row in Objects.FindAll<WormholeProductListItem>()) row.buy_button.Get<QVButton>()!.Press();
    }
}
