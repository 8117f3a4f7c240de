/*
 * Registers the shop's two templates and adds the launcher and the preloader to the play services.
 * MakeCanvas builds the outer scene: a camera, the stall's canvas, and a second canvas for the
 * cards of new monsters. MakeOverlay builds what the player handles, with pages, tabs, counters
 * and the close button. The canvas knows the overlay only as a template, under the name that
 * Register gives it. Within the overlay, pages, tab buttons and the fields of ShopOverlay are
 * matched by position, so their order must stay the same throughout.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A market stall: the awning with what one owns above, the pages, and the tabs in reach of the thumb.</summary>
[Content]
public static class ShopTemplate
{
    /// <summary>How much higher the tab of the shown page is, in layout units.</summary>
    public const int tab_rise = 4;
    /// <summary>
    /// The tab bar starts at edge and is tab_height high, so it ends at 4 + 36 = 40. The room above
    /// it starts at tabs_height = 42, which leaves a gap of 2. Change these together. Within its
    /// place of 36 a button leaves tab_rise = 4 free at the top and is 32 high.
    /// </summary>
    private const int tabs_height = 42, tab_height = 36, edge = 4;

    public static void Register()
    {
        // The template is looked up inside the lambda, not while this line runs, so it may name
        // the canvas that is registered only below.
        PlayServices.Add(PlayOrder.OFFERS, static () => new ShopOverlayLauncher { shop_overlay_fab = Templates.Get("shop/shop_canvas") });
        PlayServices.Add<ShopOverlayPreloader>(PlayOrder.OFFERS);
        // The builders are passed as methods, and each call makes a fresh tree.
        // ShopOverlayLauncher and MakeCanvas ask for these templates by the same strings, so a new
        // name must be changed there too.
        Templates.Register("shop/shop_canvas", MakeCanvas);
        Templates.Register("shop/shop_overlay", MakeOverlay);
    }

    private static SceneObject MakeCanvas()
    {
        // Both canvases share this camera. The cards take Order 31, one more than the stall, to
        // lie in front of it.
        var camera = new Camera();
        var canvas = new Canvas { Order = 30, Camera = camera };
        // The messages start paused, and the list names only the two sources GACHA and
        // AETHER_PACK.
        var messages = new DropMessages
        {
            rerollable_drop_fab = Templates.Get("drop_card"),
            whitelisted_sources = [CharacterSourcesAndSinks.GACHA, CharacterSourcesAndSinks.AETHER_PACK], is_paused = true,
        };
        var cards = new CardGate { drop_messages = messages };
        return new("")
        {
            new ShopCanvas
            {
                canvas = canvas, camera = camera, cards = cards, shop_fab_portrait = Templates.Get("shop/shop_overlay"), shop_music = AudioClips.Get("shop"),
            },
            new SceneObject("camera") { camera },
            new SceneObject("stall") { new Rectangle(), canvas, new Group() },
            new SceneObject("cards")
            {
                new Rectangle(), new Canvas { Order = 31, Camera = camera }, new CanvasController(),
                new SceneObject("drop_messages") { Rectangle.Fill(), messages, cards },
            },
        };
    }

    private static SceneObject MakeOverlay()
    {
        // Each label is used twice below: ResourcesHUD gets it as a field, and a counter plate
        // shows it. Both must hold the same object, or the plate would keep its "0".
        var (close_button, gems, tickets, hours) =
            (Buttons.Stop(Icon.Close), Text.Body("0", Align.TopRight), Text.Body("0", Align.TopRight), Text.Body("0", Align.TopRight));
        close_button.Owner.With(Reach.Beyond(edge));
        close_button.Owner.Add(new AndroidBackButton());
        close_button.Owner.Add(new Group());
        // The position of a page counts. MakeOverlay reads pages[0] to pages[6] by type further
        // down, and the ! there hides a mismatch: with boxes and potions swapped, creatures_page
        // and magic_page would both be null.
        SceneObject[] pages =
        [
            FrontTemplate.MakePage(), DealsTemplate.MakePage(), BoxesTemplate.MakePage(), PotionsTemplate.MakePage(),
            BoostsTemplate.MakePage(), MonstersTemplate.MakePage(), AetherTemplate.MakePage(),
        ];
        // One button for each page, in the same order: "Potions and time warps" has index 3, as
        // has the potions page. A new page needs an entry in both lists.
        List<QVButton> buttons =
        [
            Tab("Gems", Icon.Picture("gems_tiny")), Tab("Offers", Icon.Picture("shop_deals")),
            Tab("Monster boxes", OfMonsters("epic")), Tab("Potions and time warps", OfMonsters("large_hp_potion")),
            Tab("Boosters", Icon.Picture("shop_boosts")), Tab("Monsters", Icon.Picture("shop_monsters")), Tab("Tickets", Icon.Picture("shop_aether")),
        ];
        var tabs = new TabbedInterface { tabs = buttons, pages = [.. pages] };
        var tab_bar = new Group();
        // The content blocker is invisible but takes touches, and it starts inactive. It comes
        // last in the room, so once active it covers the pages, while the tabs and the close
        // button outside the room stay within reach.
        var overlay = new ShopOverlay
        {
            close_button = close_button, tabs = tabs, tab_bar = tab_bar, blocker = new(), burst = new() { reach = 50, flight = 0.6f },
            content_blocker = new("content_blocker", active: false) { Rectangle.Fill(), new Image { Color = Rgba.Clear, TakesTouches = true } },
            front_page = pages[0].Get<ShowcasePage>()!, deals_page = pages[1].Get<DealsPage>()!,
            creatures_page = pages[2].Get<CharactersPage>()!, magic_page = pages[3].Get<PotionsPage>()!,
            boosts_page = pages[4].Get<BoostsPage>()!, sets_and_singles_page = pages[5].Get<MonstersPage>()!, aether_page = pages[6].Get<AetherPage>()!,
        };
        // Children go from back to front: planks, room, awning, counters, close button, tabs, and
        // the burst over them all. The root is anchored to a single point at the top left, so it
        // does not stretch with its parent.
        return new("")
        {
            new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1) }, new Group(), overlay, overlay.blocker, tabs,
            Skin.Planks().Fill(name: "planks"),
            new SceneObject("room")
            {
                Rectangle.Fill(bottom: tabs_height), Skin.Fill(Tone.Outline).Fill(edge - 1, 0, edge - 1, 0, "edge"),
                Skin.Fill(Rgba.Hex(0x3a2739)).Fill(edge, 0, edge, 1, "ground"),
                Post(0), Post(1), new SceneObject("pages") { Rectangle.Fill(), pages }, overlay.content_blocker,
            },
            new SceneObject("awning")
            {
                new Rectangle { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = new(0, 1), SizeOffset = new(0, 28) },
                new Image { Sprite = Skin.Sprite("awning"), TakesTouches = true },
            },
            new SceneObject("counters")
            {
                ShopKit.Across(14, left: 4, top: 4, right: 28), new Shares { Gaps = new(4) }, new ResourcesHUD { gems_text = gems, tickets_text = tickets, hours_text = hours },
                Plates.Counter(Icon.Gems, gems).At(0, 0, 0, 14), Plates.Tickets(tickets).At(0, 0, 0, 14), SavedHours(hours).At(0, 0, 0, 14),
            },
            close_button.From(1, 1, -5, -3, 19, 19),
            new SceneObject("tab_bar")
            {
                new Rectangle
                {
                    // The anchors span the whole width, and SizeOffset takes an edge off each
                    // side: in a stall 180 wide the bar is 172 wide and runs from 4 to 176.
                    AnchorMin = Vector2.Zero, AnchorMax = new(1, 0), Pivot = Vector2.Zero, Anchored = new(edge, edge), SizeOffset = new(-2 * edge, tab_height),
                },
                tab_bar, new Shares { Gaps = new(1) },
                buttons.Select(static button => new SceneObject("place") { Rectangle.At(0, 0, 28, tab_height), button.Fill(top: tab_rise, name: "tab") }),
            },
            new SceneObject("burst") { Rectangle.Middle(0, 0), overlay.burst },
        };
    }

    /// <summary>
    /// The limit in the text comes from GiftTime.most_hours, so the explanation follows when that
    /// value changes.
    /// </summary>
    private static SceneObject SavedHours(Label amount) => Plates.Counter(Icon.Of("hours"), amount).Explain(
        $"Hours that you have waited, up to {GiftTime.most_hours}. They add up by themselves, also while you're away. "
        + "They pay for what other shops sell for money.");

    /// <summary>
    /// Takes a picture from the characters atlas, where the large potion is found too, unlike the
    /// other tabs, whose pictures come from Icon.Picture.
    /// </summary>
    private static Image OfMonsters(string name) => new() { Sprite = Sprites.Get("characters_atlas", name) };

    /// <summary>
    /// The button shows only the picture, and the name goes into the tooltip. The picture must
    /// already have its sprite, since its height decides the lift: 31 is raised by 8, 30 stays at
    /// 0.
    /// </summary>
    private static QVButton Tab(string name, Image picture)
    {
        // The picture of a single gem is as high as that of a chest, with the gem at its foot.
        int lift = picture.Sprite!.Height > 30 ? 8 : 0;
        var button = Buttons.Holding(ButtonColor.PLUM, new SceneObject("picture") { new Rectangle { Fit = Fit.Both, Anchored = new(0, lift) }, picture });
        button.dim_children = false;
        button.Owner.Add(Tooltipped.Saying(name));
        return button;
    }

    /// <summary>A wooden post at one side of the stall, lit from the left.</summary>
    private static SceneObject Post(int side) => new("post")
    {
        new Rectangle { AnchorMin = new(side, 0), AnchorMax = new(side, 1), Pivot = new(side, 0), SizeOffset = new(edge, 0) }, Skin.Fill(Rgba.Hex(0x93503f)),
        Skin.Fill(Rgba.Hex(0xc17a47)).Fill(right: edge - 1, name: "light"), Skin.Fill(Rgba.Hex(0x3a1d2b)).Fill(left: edge - 1, name: "dark"),
    };
}
