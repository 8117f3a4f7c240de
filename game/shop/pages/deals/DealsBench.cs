using Engine;

namespace Vostle;

/// <summary>Two days are left for the starter packs.</summary>
public sealed class ShopDealsBench() : ShopBench("deals_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        catalog.SetQuantity("tower_bundle", 0);
        foreach (string id in (string[])["starter_pack", "starter_pack_small"]) catalog.GetProductByID(id)!.SetEndDate(Clock.Utc.AddDays(2.1));
    }
}

/// <summary>Bundles that are there only at times, for somebody with too few hours.</summary>
public sealed class ShopEventDealsBench() : ShopBench("deals_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        Begin(VostleUtil.GetAetherEventHost()!, "dark_carnival", 60);
        Begin(VostleUtil.GetAccursedEventHost()!, "accursed", 3.0682);
        catalog.SetQuantity("boosts_bundle", 0);
        LeaveHours(60);
    }

    protected override void Show(ShopOverlay shop) => shop.GoToDeals("accursed_bundle");
}

/// <summary>Nothing is left to be had.</summary>
public sealed class ShopDealsSoldOutBench() : ShopBench("deals_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        foreach (string id in (string[])["boosts_bundle", "tower_bundle"]) catalog.SetQuantity(id, 0);
    }
}
