/*
 * Shows a row for each bundle that can be bought and brings a chosen one into view. SyncOfferings
 * runs whenever the page turns on; it works out what is available and lets Sync add or remove
 * single rows, whose objects are kept in the _go fields. The Highlight methods use those fields
 * and do nothing for a row that isn't there. Init should come before the page turns on, since new
 * rows are handed the blocker.
 */
using Engine;

namespace Vostle;

/// <summary>The bundles that are to be had now.</summary>
public sealed class DealsPage : Component
{
    /// <summary>The small starter pack isn't shown with more bundles than this.</summary>
    private const int most_beside_small_pack = 3;

    public Template deal_product_list_item_fab;
    public Template highlighter_fab;
    public SceneObject bundle_container;
    public SceneObject? highlighter_go;
    public SceneObject? nbp_go;
    public SceneObject? small_nbp_go;
    public SceneObject? boost_bundle_go;
    public SceneObject? tower_bundle_go;
    public SceneObject? aether_bundle_go;
    public SceneObject? accursed_bundle_go;
    public QVIAPCatalogHost catalog;
    public Blocker? blocker;

    private ScrollView? List => bundle_container.GetInParents<ScrollView>();

    public void Init(Blocker blocker) => this.blocker = blocker;

    protected override void TurnedOn()
    {
        SyncOfferings();
        Run(ScrollUpLater());
    }

    private IEnumerator<Wait> ScrollUpLater()
    {
        // The wait lets the rows that were just made be laid out before the list is moved.
        yield return Wait.Frame;
        ScrollToTop();
    }

    /// <summary>Adds and removes rows by what can be bought. When nothing can, the booster bundle stays to be seen.</summary>
    public void SyncOfferings()
    {
        bool IsAvailable(string id) => catalog.GetProductByID(id)!.IsAvailable();
        bool has_starter = IsAvailable(VostleProductID.new_buyer_promo),
            has_aether = IsAvailable(VostleProductID.aether_bundle), has_accursed = IsAvailable(VostleProductID.accursed_bundle),
            has_tower = IsAvailable(VostleProductID.tower_bundle), has_boosts = IsAvailable(VostleProductID.boosts_bundle);
        // The small starter pack isn't counted. With the large pack and two others the count is 3
        // and the small one may show; a fourth bundle hides it.
        int count = ((bool[])[has_starter, has_aether, has_accursed, has_tower, has_boosts]).Count(static has => has);

        if (Sync<NBPListItem, NBPProduct>(ref nbp_go, VostleProductID.new_buyer_promo, has_starter)) nbp_go!.SiblingIndex = 0;
        bool has_small = count <= most_beside_small_pack && IsAvailable(VostleProductID.new_buyer_promo_small);
        // The small pack goes right behind the large one, or to the top without it. If the large
        // pack comes later, its own index of 0 pushes the small one down.
        if (Sync<NBPListItem, NBPProduct>(ref small_nbp_go, VostleProductID.new_buyer_promo_small, has_small)) small_nbp_go!.SiblingIndex = has_starter ? 1 : 0;
        Sync<BoostBundleListItem, BundleProduct>(ref boost_bundle_go, VostleProductID.boosts_bundle, has_boosts || count == 0);
        // The old row must be gone at once: Sync on the next line asks whether it exists, and
        // makes one for the new boss only if it doesn't.
        if (aether_bundle_go.Exists() && aether_bundle_go.Get<AetherBundleListItem>()!.IsOutdated) DestroyNow(aether_bundle_go);
        Sync<AetherBundleListItem, AetherBundleProduct>(ref aether_bundle_go, VostleProductID.aether_bundle, has_aether);
        Sync<AccursedBundleListItem, AccursedBundleProduct>(ref accursed_bundle_go, VostleProductID.accursed_bundle, has_accursed);
        Sync<TowerBundleListItem, TowerBundleProduct>(ref tower_bundle_go, VostleProductID.tower_bundle, has_tower);
    }

    /// <summary>Adds or removes the row of a bundle. True when the row is new.</summary>
    private bool Sync<TItem, TProduct>(ref SceneObject? row, string id, bool is_shown) where TItem : DealListItem<TProduct> where TProduct : BaseProduct
    {
        // A row that is already as wanted is left alone, so it isn't filled again with newer data.
        if (is_shown == row.Exists()) return false;
        if (!is_shown)
        {
            DestroyNow(row);
            return false;
        }
        row = Templates.Make(deal_product_list_item_fab, bundle_container);
        // The template carries a component for each kind of bundle. Only the one asked for here
        // gets a product, and so comes to life.
        row.Get<TItem>()!.Init((TProduct)catalog.GetProductByID(id)!, blocker);
        return true;
    }

    public void HighlightNBP() => HighlightRect(nbp_go);

    public void HighlightBoostsBundle() => HighlightRect(boost_bundle_go);

    public void HighlightTowerBundle()
    {
        if (!tower_bundle_go.Exists()) return;
        ScrollToBottom();
        HighlightRect(tower_bundle_go);
    }

    public void HighlightAccursedBundle()
    {
        if (!accursed_bundle_go.Exists()) return;
        ScrollTo(accursed_bundle_go);
        HighlightRect(accursed_bundle_go);
    }

    private void HighlightRect(SceneObject? row)
    {
        // One highlighter at a time: a second call within its half second is ignored.
        if (!row.Exists() || highlighter_go.Exists()) return;
        highlighter_go = Templates.Make(highlighter_fab, row);
        highlighter_go.Get<Image>()!.Flash();
        // The highlighter hangs in the row and goes when the row is removed, so the delayed
        // Destroy is bound to it.
        Tweens.Later(0.5f, () => Destroy(highlighter_go)).Real().Bind(highlighter_go);
    }

    public void ScrollToTop() => Scroll(1);

    public void ScrollToBottom() => Scroll(0);

    /// <summary>Brings a row into the middle, as far as the list goes.</summary>
    public void ScrollTo(SceneObject row)
    {
        if (List is not { } list) return;
        // Rows may have been added in this frame, so the heights below need a fresh layout.
        Ui.LayoutNow(bundle_container.Get<Rectangle>()!);
        float view = list.Get<Rectangle>()!.Height, hidden = bundle_container.Get<Rectangle>()!.Height - view;
        // Position 1 is the top and 0 the bottom; a row's Y is negative below the top. With a list
        // of 500 and a view of 200, 300 are hidden, and a row at -250 gives (-250 + 300 + 100) /
        // 300 = 0.5. A row at -50 gives 1.17, which is clamped to 1. A list that fits needs no
        // scrolling, and the check also avoids dividing by zero.
        if (hidden > 0) Scroll(Math.Clamp((row.Get<Rectangle>()!.Y + hidden + view / 2) / hidden, 0, 1));
    }

    private void Scroll(float up)
    {
        if (List is { } list) list.NormalizedPosition = new(0, up);
    }
}
