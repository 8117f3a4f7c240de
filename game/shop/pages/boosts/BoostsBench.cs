namespace Vostle;

public sealed class ShopBoostsBench() : ShopBench("boosts_page");

/// <summary>One booster has all its levels; of another one somebody wants to see them.</summary>
public sealed class ShopBoostLevelsBench() : ShopBench("boosts_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        string[] bought = ["gold_booster", "gold_booster_1", "drop_booster", "drop_booster_1", "drop_booster_2", "drop_booster_3", "drop_booster_4"];
        foreach (string id in bought) catalog.SetQuantity(id, 0);
        LeaveHours(0);
    }

    protected override void Show(ShopOverlay shop) =>
        Engine.Tweens.Later(0.2f, () => shop.boosts_page.gold_item_go!.Get<BoostProductListItem>()!.details_button.Press()).Real();
}
