using Engine;

namespace Vostle;

/// <summary>What is used up at once or soon: potions, time warps, and ways back to an outpost.</summary>
public sealed class PotionsPage : Component, IFrame
{
    private readonly List<SceneObject> views = [];
    private readonly List<WarpProductListItem> warps = [];
    /// <summary>Nobody joins while the page is open.</summary>
    private bool is_bag_too_full;

    public Template warp_item_fab;
    public Template wormhole_item_fab;
    public Template potion_item_fab;
    public SceneObject warps_container;
    public SceneObject wormholes_container;
    public SceneObject potions_container;
    /// <summary>Says why no potion can be bought.</summary>
    public Label full_text;
    /// <summary>Says what time warps wait for, then what one should know before one pays for a long one.</summary>
    public Label warps_text;
    public QVIAPCatalogHost? catalog;
    public Blocker? blocker;

    protected override void TurnedOn() => is_bag_too_full = OfflineProgress.IsBagTooFull();

    protected override void Started() => catalog!.on_change_promotion += Catalog_OnChangePromotion;

    protected override void Destroyed()
    {
        if (catalog.Exists()) catalog.on_change_promotion -= Catalog_OnChangePromotion;
    }

    private void Catalog_OnChangePromotion(Promotion promotion)
    {
        if (promotion.category is VostleProductCategory.warps or VostleProductCategory.potions) Init(blocker!);
    }

    public void Init(Blocker blocker)
    {
        this.blocker = blocker;
        catalog = VostleUtil.GetCatalogHost()!;
        foreach (var view in views) Destroy(view);
        views.Clear();
        warps.Clear();
        foreach (var product in catalog.GetProductsByCategory(VostleProductCategory.potions)) Add<PotionProductListItem>(potion_item_fab, potions_container).Init((PotionProduct)product, blocker);
        foreach (var product in catalog.GetProductsByCategory(VostleProductCategory.warps))
        {
            var warp = Add<WarpProductListItem>(warp_item_fab, warps_container);
            warp.Init((WarpProduct)product, blocker);
            warps.Add(warp);
        }
        bool has_wormhole = false;
        foreach (var product in catalog.GetProductsByCategory(VostleProductCategory.wormholes))
        {
            if (!product.IsAvailable()) continue;
            Add<WormholeProductListItem>(wormhole_item_fab, wormholes_container).Init((WormholeProduct)product);
            has_wormhole = true;
        }
        wormholes_container.Parent!.Active = has_wormhole;
    }

    private T Add<T>(Template item_fab, SceneObject container) where T : Component
    {
        var item = Templates.Make<T>(item_fab, container);
        views.Add(item.Owner);
        return item;
    }

    public void Frame(float dt)
    {
        full_text.Owner.Active = VostleUtil.GetProfile().data.item_inventory.Count >= VostleProfileModel.max_num_items;
        (warps_text.Text, warps_text.Color) = !WarpProduct.IsOpen ? (DescribeWait(), Tone.Bad) : is_bag_too_full ? ("bag too full for newcomers", Tone.Bad) : (AdviseOnWarps(), Tone.Quiet);
    }

    /// <summary>Three boosted hours are most of a short warp and hardly any of a long one.</summary>
    private string AdviseOnWarps() =>
        warps.Count > 1 && warps[0].GoldForItsPrice > warps[^1].GoldForItsPrice ? "short ones use boosts best" : "boosts count while they last";

    private static string DescribeWait()
    {
        var profile = VostleUtil.GetProfile();
        if (profile.GetTutorialProgress("rarity_boost") > 0) return "for a team of five";
        int first_outpost = WorldSegmentDefStores.Get(WorldID.REGULAR)!.GetNextOutpostIdx(new(0, 0, WorldID.REGULAR));
        return $"open beyond map {first_outpost + 1}";
    }
}
