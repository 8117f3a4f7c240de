/*
 * Runs the tabbed pages of the shop and passes requests on to them. ShopCanvas makes it, sets
 * drop_messages and then calls Init at each opening, which hands the pages what they share and
 * starts at the first tab. A change of tab comes back through ShowTab, which restyles the tab bar.
 * Requests turn to a page by its name, and some then light up an offer on it.
 */
using Engine;

namespace Vostle;

/// <summary>The shop's pages behind their tabs. Requests for a page, a product or a closed shop come here.</summary>
public sealed class ShopOverlay : Component
{
    private Action<bool>? on_close;

    public QVButton close_button;
    public ShowcasePage front_page;
    public DealsPage deals_page;
    public CharactersPage creatures_page;
    public MonstersPage sets_and_singles_page;
    public BoostsPage boosts_page;
    public PotionsPage magic_page;
    public AetherPage aether_page;
    public SceneObject content_blocker;
    /// <summary>
    /// Must be set before Init, which passes it on to two of the pages.
    /// </summary>
    public DropMessages drop_messages;
    public TabbedInterface tabs;
    public Group tab_bar;
    public World? world;
    /// <summary>
    /// Shared by the pages: ShopButton switches it on when a purchase starts and off when the
    /// result arrives.
    /// </summary>
    public Blocker blocker;
    public SparkBurst burst;

    protected override void Created()
    {
        close_button.OnClick += () => Close(false);
        tabs.on_change_tab += ShowTab;
    }

    public void Init(World world, Action<bool> on_close)
    {
        (this.world, this.on_close) = (world, on_close);
        front_page.Init(blocker);
        aether_page.Init(drop_messages, blocker);
        deals_page.Init(blocker);
        boosts_page.Init(blocker);
        magic_page.Init(blocker);
        sets_and_singles_page.InitSetsAndSingles(blocker);
        creatures_page.Init(drop_messages, blocker);
        tabs.Init(0);
    }

    /// <summary>Makes the tab of the shown page the brightest, though it can't be pressed.</summary>
    private void ShowTab(int current)
    {
        for (int i = 0; i < tabs.tabs.Count; i++)
        {
            var tab = tabs.tabs[i];
            tab.Get<RaisedFace>()!.Color = i == current ? ButtonColor.GOLD : ButtonColor.PLUM;
            tab.Faces = tab.Faces! with { Disabled = null };
            // Tabs that aren't shown end tab_rise units lower, so the current one stands out above
            // them.
            tab.Get<Rectangle>()!.EdgeMax = new(0, i == current ? 0 : -ShopTemplate.tab_rise);
        }
    }

    /// <summary>
    /// Tabs and pages go by the same index, so both lists must keep the same order.
    /// </summary>
    private SceneObject OpenPage => tabs.pages[tabs.GetCurrentTabIdx()];

    public bool IsOpen(Component page) => OpenPage == page.Owner;

    /// <summary>Changes the page, unless it is open already: it would fade away first.</summary>
    private void Turn(string page)
    {
        // The name must be that of the page's scene object, such as "deals_page", not the
        // launcher's "deals".
        if (OpenPage.Name != page) tabs.ChangeTab(page);
    }

    public void GoToHome(bool do_highlight_gems)
    {
        Turn("front");
        // ShopButton asks for this when a purchase fails for want of gems.
        if (do_highlight_gems) front_page.HighlightGems();
    }

    public void GoToAether(bool do_highlight_tickets)
    {
        Turn("aether_page");
        if (do_highlight_tickets) aether_page.HighlightTickets();
    }

    public void GoToDeals(string to_highlight)
    {
        Turn("deals_page");
        Action? highlight = to_highlight switch
        {
            "nbp" => deals_page.HighlightNBP,
            VostleProductID.boosts_bundle => deals_page.HighlightBoostsBundle,
            VostleProductID.tower_bundle => deals_page.HighlightTowerBundle,
            VostleProductID.accursed_bundle => deals_page.HighlightAccursedBundle,
            _ => null,
        };
        // An unknown or empty id still opens the page, but nothing flashes.
        if (highlight == null) return;
        Tweens.Later(ShopKit.fade_time, () =>
        {
            // The player may have changed tabs or closed the shop during the delay.
            if (deals_page.Exists() && deals_page.IsLive) highlight();
        }).Real();
    }

    public void GoToCharacters() => Turn("gacha_page");

    public void GoToMagic() => Turn("potions_page");

    public void GoToPotions() => GoToMagic();

    public void GoToSetsAndSingles() => Turn("monsters_page");

    /// <summary>
    /// Stops only touches: GoToDeals and its like can still change the page.
    /// </summary>
    public void BlockNav(bool val) => tab_bar.TakesTouches = !val;

    /// <summary>Shuts the way out, also for the back key: it presses the close button only where a touch would reach it.</summary>
    public void BlockBack(bool val) => close_button.Get<Group>()!.TakesTouches = !val;

    public void BlockContent(bool val) => content_blocker.Active = val;

    /// <summary>
    /// ShopCanvas.Close receives this, ignores repeated calls and waits for the last cards.
    /// </summary>
    public void Close(bool use_ripple) => on_close.Raise(use_ripple);

    /// <summary>Lets sparks fly from what was bought.</summary>
    public void Celebrate(Component bought)
    {
        burst.Owner.WorldPosition = EngineUtil.GetWorldCenter(bought.Get<Rectangle>()!);
        burst.Fire(Tone.Bright, 14);
    }
}
