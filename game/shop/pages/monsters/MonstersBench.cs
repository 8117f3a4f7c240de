namespace Vostle;

public sealed class ShopMonstersBench() : ShopBench("monsters_page");

/// <summary>One set and one single monster were bought today.</summary>
public sealed class ShopMonstersSoldBench() : ShopBench("monsters_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        foreach (string id in (string[])["creature_set_medium", "creature_single_low"]) catalog.SetQuantity(id, 0);
        LeaveHours(10);
    }
}
