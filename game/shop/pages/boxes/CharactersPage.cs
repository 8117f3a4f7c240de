/*
 * Lists the week's monster boxes and keeps the list in step with the catalog. InitViews rebuilds
 * the rows at the start, after a reset of the boxes and when a promotion on them changes. Each
 * frame updates the countdown and lets Attend hold or lift the touch block, depending on whether a
 * row is pulling. Init must come before Started, since the rows receive the blocker as they are
 * made.
 */
using Engine;

namespace Vostle;

/// <summary>The monster boxes of the week.</summary>
public sealed class CharactersPage : Component, IFrame
{
    private readonly List<BoxListItem> rows = [];
    private Countdown countdown;
    private IDisposable? block;

    public Template box_list_item_fab;
    public SceneObject box_container;
    public Label gacha_timer;
    public QVIAPCatalogHost catalog;
    public DropMessages? drop_messages;
    public Blocker? blocker;

    public void Init(DropMessages drop_messages, Blocker blocker) => (this.drop_messages, this.blocker) = (drop_messages, blocker);

    protected override void Started()
    {
        countdown = new(gacha_timer, ShopKit.DescribeReset);
        InitViews();
        catalog.on_reset_boxes += InitViews;
        catalog.on_change_promotion += Catalog_OnChangePromotion;
    }

    protected override void Destroyed()
    {
        // The catalog may be gone before the page, and then there is nothing to unsubscribe from.
        if (!catalog.Exists()) return;
        catalog.on_reset_boxes -= InitViews;
        catalog.on_change_promotion -= Catalog_OnChangePromotion;
    }

    private void Catalog_OnChangePromotion(Promotion promotion)
    {
        if (promotion.category == VostleProductCategory.creature_boxes) InitViews();
    }

    private void InitViews()
    {
        EngineUtil.DestroyAllChildren(box_container);
        // Forgetting the old rows also drops their is_pulling flags, so a rebuild in the middle of
        // a pull lets Attend lift the block on the next frame.
        rows.Clear();
        var resets = catalog.GetProductsByCategory(VostleProductCategory.creature_box_resets);
        // Box and reset are paired by position, so both categories must list their products in the
        // same order. Zip leaves out a box that has no partner.
        foreach (var (box, reset) in catalog.GetProductsByCategory(VostleProductCategory.creature_boxes).Zip(resets))
        {
            var row = Templates.Make<BoxListItem>(box_list_item_fab, box_container);
            row.Init((CreatureBoxProduct)box, (CreatureBoxResetProduct)reset, blocker);
            rows.Add(row);
        }
    }

    public void Frame(float dt)
    {
        countdown.Show(catalog.GetTimeUntilCreatureReset());
        Attend();
    }

    /// <summary>Shuts the shop against touches while a capsule comes out. The page does it, since a machine may be exchanged in the middle of that.</summary>
    private void Attend()
    {
        bool is_pulling = false;
        foreach (var row in rows) is_pulling |= row.is_pulling;
        if (is_pulling && block == null) block = Owner.GetInParents<Canvas>()!.Get<Group>()!.BlockTouches();
        else if (!is_pulling && block != null) Release();
    }

    private void Release()
    {
        // Clearing block lets Attend take a new one at the next pull. The gate opens only after
        // touches are free again.
        block?.Dispose();
        block = null;
        drop_messages!.Get<CardGate>()!.Open();
    }

    protected override void TurnedOff()
    {
        // Attend depends on Frame, so a page that is switched off during a pull lifts its own
        // block here.
        if (block != null) Release();
    }
}
