/*
 * Runs the shop page of monster packs, tickets and the aether bundle's banner. SyncViews brings
 * all three in line with the catalog when the page turns on, when an aether event starts or ends,
 * and when a promotion of tickets or packs changes. Init has to come before the first SyncViews,
 * because the banner reads aether_bundle without a null check. Between these syncs, Frame keeps
 * the banner's countdown going.
 */
using Engine;

namespace Vostle;

/// <summary>What tickets buy, tickets, and the boss of the open portal.</summary>
public sealed class AetherPage : Component, IFrame
{
    /// <summary>
    /// The rows made by the last SyncTickets, so that the next one removes just these, whatever
    /// else is in tickets_container.
    /// </summary>
    private readonly List<SceneObject> ticket_list_item_gos = [];
    private Countdown countdown;

    public Template pack_item_fab;
    public Template ticket_item_fab;
    public SceneObject packs_container;
    public SceneObject tickets_container;
    public Image ticket_highlighter;
    public SceneObject bundle_banner_go;
    public Image bundle_banner_creature_icon;
    public Label bundle_banner_description;
    public ShopButton bundle_banner_button;
    public Label bundle_time_remaining_text;
    public SceneObject portal_closed_banner_go;
    public ScrollView list;
    public QVIAPCatalogHost iap_catalog;
    public AetherEventHost event_host;
    public IProduct? aether_bundle;
    public DropMessages? drop_messages;
    public Blocker? blocker;

    public void Init(DropMessages drop_messages, Blocker blocker)
    {
        (this.drop_messages, this.blocker) = (drop_messages, blocker);
        aether_bundle = iap_catalog.GetProductByID(VostleProductID.aether_bundle)!;
        // A purchase hides the banner at once, without waiting for the next sync; if is_bought is
        // false it stays.
        bundle_banner_button.Init(aether_bundle, is_bought =>
        {
            if (is_bought) bundle_banner_go.Active = false;
        }, null, blocker);
    }

    protected override void Started()
    {
        countdown = new(bundle_time_remaining_text, static left => EventTexts.DescribeTimeLeft(left, "days"));
        iap_catalog.on_change_promotion += Catalog_OnChangePromotion;
        event_host.on_event_start += EventHost_OnChange;
        event_host.on_event_end += EventHost_OnChange;
    }

    protected override void Destroyed()
    {
        // The catalog or the event host may be gone before this page is, and then there is nothing
        // to unsubscribe from.
        if (iap_catalog.Exists()) iap_catalog.on_change_promotion -= Catalog_OnChangePromotion;
        if (!event_host.Exists()) return;
        event_host.on_event_start -= EventHost_OnChange;
        event_host.on_event_end -= EventHost_OnChange;
    }

    private void Catalog_OnChangePromotion(Promotion promotion)
    {
        // The two lists show only these categories, so other promotions don't cost a rebuild.
        if (promotion.category is VostleProductCategory.tickets or VostleProductCategory.packs) SyncViews();
    }

    private void EventHost_OnChange(AetherEventDef? def) => SyncViews();

    protected override void TurnedOn() => SyncViews();

    public void SyncViews()
    {
        EngineUtil.DestroyAllChildren(packs_container);
        foreach (var product in iap_catalog.GetProductsByCategory(VostleProductCategory.packs))
            Templates.Make<MonsterPackListItem>(pack_item_fab, packs_container).Init((MonsterPackProduct)product, drop_messages!, blocker);
        SyncBanner();
        SyncTickets();
    }

    private void SyncBanner()
    {
        // The rest is skipped for a bundle that isn't available, so its boss is asked for only
        // while the banner shows.
        bundle_banner_go.Active = aether_bundle!.IsAvailable();
        if (!bundle_banner_go.Active) return;
        var boss = ((AetherBundleProduct)aether_bundle).GetBossPersonality();
        bundle_banner_description.Text =
            Texts.Get("AETHER_BUNDLE_BANNER_DESCRIPTION", ("boss_drop_personality", CharacterDataHelpers.GetLocalizedString(boss)));
        bundle_banner_creature_icon.Get<CharacterPortrait>()!.Init(boss, show_trait: false, fusion_level: 0);
    }

    private void SyncTickets()
    {
        // Old rows go before the check below, so that a closed portal leaves none behind.
        foreach (var row in ticket_list_item_gos) Destroy(row);
        ticket_list_item_gos.Clear();
        var tickets = iap_catalog.GetProductsByCategory(VostleProductCategory.tickets);
        // One ticket product that isn't available is enough to close the whole section: with four
        // of five for sale, the banner shows and no row is made. An empty list counts as open,
        // with no rows.
        bool is_closed = tickets.Any(static product => !product.IsAvailable());
        portal_closed_banner_go.Active = is_closed;
        if (is_closed) return;
        foreach (var product in tickets)
        {
            var row = Templates.Make<TicketProductListItem>(ticket_item_fab, tickets_container);
            row.Init((TicketProduct)product, blocker);
            ticket_list_item_gos.Add(row.Owner);
        }
    }

    public void Frame(float dt)
    {
        // Cuts the time left to whole seconds: 90.7 becomes 90.
        if (bundle_banner_go.Active) countdown.Show(TimeSpan.FromSeconds(Math.Truncate(aether_bundle!.EndDate - QVTime.instance.NetworkNowSecs)));
    }

    public void HighlightTickets()
    {
        // Scrolls only if Flash returns true.
        if (!ticket_highlighter.Flash(Get<Group>())) return;
        // The heights below are right only after a layout, and rows may have been made just before
        // this call.
        Ui.LayoutNow(list.Get<Rectangle>()!);
        // The part of the content that doesn't fit into the view. At zero or less there is nothing
        // to scroll, and the division below would make no sense.
        float hidden = list.Content!.Get<Rectangle>()!.Height - list.Get<Rectangle>()!.Height;
        if (hidden <= 0) return;
        // How far the ticket section lies below the top of the content; Y falls going down, hence
        // the sign.
        float top = -tickets_container.Parent!.Get<Rectangle>()!.Y;
        // A normalized position of 1 is the top of the list and 0 the bottom. With 200 units
        // hidden, a section 150 down gives 1 - 0.75 = 0.25; one 260 down is held at 0, as the list
        // can't scroll past its end.
        Tweens.Value(list.NormalizedPosition.Y, 1 - MathF.Min(1, top / hidden), 0.25f, up => list.NormalizedPosition = new(0, up)).Real().Bind(list);
    }
}
