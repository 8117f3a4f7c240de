using Engine;

namespace Vostle;

/// <summary>The next level of each booster, and the bundle for players who have none yet.</summary>
public sealed class BoostsPage : Component
{
    public Template boost_product_list_item_fab;
    public SceneObject boost_bundle_banner_go;
    public QVButton boost_bundle_banner_button;
    public SceneObject boosts_container;
    public SceneObject? tapper_item_go;
    public SceneObject? gold_item_go;
    public SceneObject? drop_item_go;
    public QVIAPCatalogHost catalog;
    public Blocker? blocker;

    public void Init(Blocker blocker) => this.blocker = blocker;

    protected override void Started()
    {
        string[] first_levels = [VostleProductID.auto_tapper_0, VostleProductID.gold_booster, VostleProductID.drop_booster];
        boost_bundle_banner_go.Active = Array.TrueForAll(first_levels, id => catalog.GetProductByID(id)!.IsAvailable());
        boost_bundle_banner_button.OnClick += static () => Objects.Find<ShopCanvas>()!.GoToDeals(VostleProductID.boosts_bundle);
        Sync();
        if (boosts_container.GetInParents<ScrollView>() is { } list) list.NormalizedPosition = new(0, 1);
    }

    protected override void TurnedOn()
    {
        if (tapper_item_go != null) Sync();
    }

    private void Sync()
    {
        SyncTapperProductView();
        SyncGoldProductView();
        SyncDropProductView();
    }

    public void SyncTapperProductView() =>
        Sync(ref tapper_item_go, GetActiveMultilevelProduct<AutoTapperProduct>(VostleProductCategory.auto_tapper_levels), SyncTapperProductView);

    public void SyncGoldProductView() =>
        Sync(ref gold_item_go, GetActiveMultilevelProduct<GoldBoosterProduct>(VostleProductCategory.gold_booster_levels), SyncGoldProductView);

    public void SyncDropProductView() =>
        Sync(ref drop_item_go, GetActiveMultilevelProduct<DropBoosterProduct>(VostleProductCategory.drop_booster_levels), SyncDropProductView);

    /// <summary>Shows a booster in a new row, so that a quick second press on a level doesn't buy the next one at the same place.</summary>
    private void Sync(ref SceneObject? row, BoosterProduct product, Action sync)
    {
        var item = Templates.Make<BoostProductListItem>(boost_product_list_item_fab, boosts_container);
        if (row != null) item.Owner.SiblingIndex = row.SiblingIndex;
        Destroy(row);
        row = item.Owner;
        item.on_buy = _ => sync();
        item.Init(product, blocker);
    }

    /// <summary>The next level of a booster; the last one for players who have them all.</summary>
    public T GetActiveMultilevelProduct<T>(string category) where T : BoosterProduct
    {
        var levels = catalog.GetProductsByCategory(category);
        return (T)(levels.FirstOrDefault(static level => level.IsAvailable()) ?? levels[^1]);
    }
}
