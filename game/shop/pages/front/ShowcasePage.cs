/*
 * Fills the first page with a row for each gem product and, while the ad network has one, a row
 * for the wall of offers. SyncGemViews rebuilds the rows at the start and whenever a gem promotion
 * changes, while Frame compares the offer row with its availability and adds or removes it. AddRow
 * records both kinds of row in one list, so a rebuild clears them together.
 */
using Engine;

namespace Vostle;

/// <summary>The first page: a banner, and gems.</summary>
public sealed class ShowcasePage : Component, IFrame
{
    private readonly List<SceneObject> gem_list_item_gos = [];
    private SceneObject? offerwall_entrypoint_go;

    public Template gem_item_fab;
    public SceneObject gems_container;
    public Image gem_highlighter;
    public QVIAPCatalogHost iap_catalog;
    public Blocker? blocker;

    public void Init(Blocker blocker)
    {
        // Rows that were built before this call get the blocker now. The row of the wall of offers
        // has no product, so the pattern passes over it.
        this.blocker = blocker;
        // A code may have brought the monster that a chest still promises.
        foreach (var row in gem_list_item_gos)
            if (row.Get<GemProductListItem>() is { product: { } product } item) item.Init(product, blocker);
    }

    protected override void Started()
    {
        iap_catalog.on_change_promotion += Catalog_OnChangePromotion;
        SyncGemViews();
    }

    protected override void Destroyed()
    {
        if (iap_catalog.Exists()) iap_catalog.on_change_promotion -= Catalog_OnChangePromotion;
    }

    private void Catalog_OnChangePromotion(Promotion promotion)
    {
        if (promotion is GemPromotion) SyncGemViews();
    }

    private void SyncGemViews()
    {
        // The row of the wall of offers goes too. Frame then finds that it no longer exists and
        // puts it back, still on top.
        foreach (var row in gem_list_item_gos) DestroyNow(row);
        gem_list_item_gos.Clear();
        // The blocker is null if Init has not run yet, and Init then fills these rows again.
        foreach (var product in iap_catalog.GetProductsByCategory(VostleProductCategory.gems)) AddRow().Init((GemProduct)product, blocker);
    }

    private GemProductListItem AddRow()
    {
        var row = Templates.Make<GemProductListItem>(gem_item_fab, gems_container);
        gem_list_item_gos.Add(row.Owner);
        return row;
    }

    /// <summary>Shows the row that leads to the wall of offers as long as there is one.</summary>
    public void Frame(float dt)
    {
        bool is_available = AdNetworkWrapper.instance.IsOfferwallAvailable();
        // Acts only when availability and the row disagree, so the row is not made anew on each
        // frame.
        if (is_available == offerwall_entrypoint_go.Exists()) return;
        if (is_available) AddOfferwall();
        else
        {
            gem_list_item_gos.Remove(offerwall_entrypoint_go!);
            Destroy(offerwall_entrypoint_go);
        }
    }

    private void AddOfferwall()
    {
        // A promotion counts here by the start of its id alone, and it changes only the note and
        // the picture.
        bool is_holiday = iap_catalog.GetActivePromotions().Any(static promotion => promotion.id.StartsWith("offerwall", StringComparison.Ordinal));
        var row = AddRow();
        var (note, picture) = is_holiday ? ("2x OFFERS\nFOR THE HOLIDAYS", "santa_gems_pile") : ("", "offerwall_box_icon");
        row.Init("", note, "FREE!", Skin.Sprite(picture), AdNetworkWrapper.instance.ShowOfferwall);
        offerwall_entrypoint_go = row.Owner;
        // The row joins the list after the gems, so it is moved to the top.
        offerwall_entrypoint_go.SiblingIndex = 0;
    }

    public void HighlightGems() => gem_highlighter.Flash(Get<Group>());
}
