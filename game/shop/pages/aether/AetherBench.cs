namespace Vostle;

public sealed class ShopPortalBench() : ShopBench("aether_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        Begin(VostleUtil.GetAetherEventHost()!, "dark_carnival", 60);
        Data.tickets = 137;
        LeaveHours(50);
    }
}

/// <summary>No portal has been open yet, and one kind of tickets isn't for sale.</summary>
public sealed class ShopPortalClosedBench() : ShopBench("aether_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog) => catalog.SetQuantity("tickets_tiny", 0);
}
