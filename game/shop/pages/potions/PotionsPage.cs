/*
 * Fills three lists from the catalog: potions, time warps and the wormholes that can be used now.
 * Init throws away the rows it made before and builds all three lists anew, and a change to a warp
 * or potion promotion runs it again with the blocker kept from the last call. Frame only switches
 * the note about full slots.
 */
using Engine;

namespace Vostle;

/// <summary>What is used up at once or soon: potions, time warps, and ways back to an outpost.</summary>
public sealed class PotionsPage : Component, IFrame
{
    /// <summary>
    /// The rows of all three lists, filled by Add. A row made without Add would stay behind at the
    /// next Init.
    /// </summary>
    private readonly List<SceneObject> views = [];

    public Template warp_item_fab;
    public Template wormhole_item_fab;
    public Template potion_item_fab;
    public SceneObject warps_container;
    public SceneObject wormholes_container;
    public SceneObject potions_container;
    /// <summary>Says why no potion can be bought.</summary>
    public Label full_text;
    public QVIAPCatalogHost catalog;
    public Blocker? blocker;

    protected override void Started() => catalog.on_change_promotion += Catalog_OnChangePromotion;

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
        foreach (var view in views) Destroy(view);
        views.Clear();
        foreach (var product in catalog.GetProductsByCategory(VostleProductCategory.potions))
            Add<PotionProductListItem>(potion_item_fab, potions_container).Init((PotionProduct)product, blocker);
        foreach (var product in catalog.GetProductsByCategory(VostleProductCategory.warps))
            Add<WarpProductListItem>(warp_item_fab, warps_container).Init((WarpProduct)product, blocker);
        bool has_wormhole = false;
        foreach (var product in catalog.GetProductsByCategory(VostleProductCategory.wormholes))
        {
            // Wormholes that are not available get no row at all, while potions and warps are
            // listed in any case.
            if (!product.IsAvailable()) continue;
            Add<WormholeProductListItem>(wormhole_item_fab, wormholes_container).Init((WormholeProduct)product);
            has_wormhole = true;
        }
        // Without a single wormhole the container's parent is switched off, so that no empty
        // section is left.
        wormholes_container.Parent!.Active = has_wormhole;
    }

    private T Add<T>(Template item_fab, SceneObject container) where T : Component
    {
        var item = Templates.Make<T>(item_fab, container);
        views.Add(item.Owner);
        return item;
    }

    /// <summary>
    /// Checked on each frame, since the number of items can change while the page is open.
    /// </summary>
    public void Frame(float dt) => full_text.Owner.Active = VostleUtil.GetProfile().data.item_inventory.Count >= VostleProfileModel.max_num_items;
}
