using Engine;

namespace Vostle;

/// <summary>The next level of each booster, and the bundle for whoever has none yet.</summary>
public sealed class BoostsPage : Component
{
    public Template boost_product_list_item_fab;
    public SceneObject boost_bundle_banner_go;
    public QVButton boost_bundle_banner_button;
    public SceneObject boosts_container;
    public SceneObject? tapper_item_go;
    public SceneObject? gold_item_go;
    public SceneObject? drop_item_go;
    public Blocker? blocker;

    private static QVIAPCatalogHost Catalog => VostleUtil.GetCatalogHost()!;

    public void Init(Blocker blocker) => this.blocker = blocker;

    protected override void Started()
    {
        boost_bundle_banner_go.Active = ((string[])[VostleProductID.auto_tapper_0, VostleProductID.gold_booster, VostleProductID.drop_booster]).All(static id => Catalog.GetProductByID(id)!.IsAvailable());
        boost_bundle_banner_button.OnClick += static () => Objects.Find<ShopCanvas>()!.GoToDeals(VostleProductID.boosts_bundle);
        tapper_item_go = AddRow(SyncTapperProductView);
        gold_item_go = AddRow(SyncGoldProductView);
        drop_item_go = AddRow(SyncDropProductView);
        Sync();
        if (boosts_container.GetInParents<ScrollView>() is { } list) list.NormalizedPosition = new(0, 1);
    }

    protected override void TurnedOn()
    {
        if (tapper_item_go != null) Sync();
    }

    private SceneObject AddRow(Action sync)
    {
        var row = Templates.Make<BoostProductListItem>(boost_product_list_item_fab, boosts_container);
        row.on_buy = _ => sync();
        return row.Owner;
    }

    private void Sync()
    {
        SyncTapperProductView();
        SyncGoldProductView();
        SyncDropProductView();
    }

    public void SyncTapperProductView() => Sync<AutoTapperProduct>(tapper_item_go!, VostleProductCategory.auto_tapper_levels);

    public void SyncGoldProductView() => Sync<GoldBoosterProduct>(gold_item_go!, VostleProductCategory.gold_booster_levels);

    public void SyncDropProductView() => Sync<DropBoosterProduct>(drop_item_go!, VostleProductCategory.drop_booster_levels);

    private void Sync<T>(SceneObject row, string category) where T : BoosterProduct => row.Get<BoostProductListItem>()!.Init(GetActiveMultilevelProduct<T>(category), blocker);

    /// <summary>The next level; the last one for whoever has them all.</summary>
    public static T GetActiveMultilevelProduct<T>(string category) where T : BoosterProduct
    {
        var levels = Catalog.GetProductsByCategory(category);
        return (T)(levels.FirstOrDefault(static level => level.IsAvailable()) ?? levels[^1]);
    }
}
