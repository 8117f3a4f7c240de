/*
 * Builds the ticket page and the templates of its rows. Register stores the templates by name, and
 * MakePage and Pack hand them to the components that later fill the lists. MakePage creates the
 * AetherPage first and then the objects around it, storing each part the page must reach in one of
 * its fields. The banner and the closed portal share the frame made by Stage and both start
 * inactive, until AetherPage decides what shows.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The page of tickets: the portal above, while it is open; then what comes out of it, and tickets.</summary>
[Content]
public static class AetherTemplate
{
    // Layout units.
    private const int text_left = 71, price_width = 51;

    public static void Register()
    {
        Templates.Register("shop/rarity_tab", static () =>
        {
            var tab = new RarityTab { sprites = Skin.RarityTabs(), image = new(), text = Text.Body() };
            return new("")
            {
                new Rectangle { Fit = Fit.Both }, new Row { Spacing = 1, Align = Align.Centre }, tab, tab.image.Free("image"), tab.text.Free("text"),
            };
        });
        Templates.Register("shop/monster_pack", Pack);
        Templates.Register("shop/ticket_item", Tickets);
    }

    internal static SceneObject MakePage()
    {
        // Made ahead of the page, because the same objects go into its fields and into the tree
        // below.
        var (packs, tickets, closed) = (ShopKit.Entries("packs_container", 3, 3), ShopKit.Entries("tickets_container"), Closed());
        var page = new AetherPage
        {
            pack_item_fab = Templates.Get("shop/monster_pack"), ticket_item_fab = Templates.Get("shop/ticket_item"),
            packs_container = packs, tickets_container = tickets, portal_closed_banner_go = closed,
        };
        // The out argument writes the highlighter's image straight into the page, which flashes it
        // in HighlightTickets.
        var highlighter = ShopKit.Highlighter(out page.ticket_highlighter);
        // The closed portal and the highlighter are added beside the tickets container, not in it,
        // so they are no part of the rows that come and go.
        var sold = ShopKit.Section("tickets", ShopKit.Heading("Tickets"), tickets).With(closed, highlighter);
        var drawn = ShopKit.Section("packs", ShopKit.Heading("Monsters for tickets"), packs);
        // Banner fills four more fields of the page while it builds, so the page has to exist by
        // now; the assignment inside the call keeps the banner's root as well.
        var root = ShopKit.Page("aether_page", page, page.bundle_banner_go = Banner(page), drawn, sold);
        // The scroll view is made by ShopKit.Page, so it can be looked up only afterwards, by the
        // name "list".
        page.list = root.Child("list")!.Get<ScrollView>()!;
        return root;
    }

    private static SceneObject Stage(string colour, params ReadOnlySpan<SceneObject> parts) => new SceneObject("stage")
    {
        Rectangle.Fill(2, 2, 2, 2), Skin.Fill(Tone.Outline),
        new SceneObject("view")
        {
            Rectangle.Fill(1, 1, 1, 1).Clipping(),
            new SceneObject("rays")
            {
                new Rectangle { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 0), Pivot = new(0.5f, 0), Anchored = new(0, -30), Fit = Fit.Both },
                Skin.Of("offer_stage_" + colour),
            },
        },
    }.With(parts);

    /// <summary>The boss steps out of the open portal.</summary>
    private static SceneObject Banner(AetherPage page)
    {
        (page.bundle_banner_creature_icon, page.bundle_banner_description, page.bundle_time_remaining_text, page.bundle_banner_button) =
            (new(), Text.Ringed("", Align.TopLeft), Text.Thin("", Align.Left), ShopKit.Price(ButtonColor.GOLD));
        // Image and CharacterPortrait have to sit on the same object: AetherPage keeps only the
        // image and gets the portrait from it.
        var picture = page.bundle_banner_creature_icon;
        // Inactive until SyncBanner finds the bundle available.
        return new("bundle_banner", active: false)
        {
            ShopKit.Across(68), Skin.Card(CharacterRarity.EPIC),
            Stage("violet",
                Icon.Picture("portal_large").At(6, 2, 60, 62, "portal"), Skin.Of("window_shadow").At(25, 53, 22, 5, "shadow"),
                new SceneObject("creature")
                {
                    new Rectangle { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = new(0.5f, 0), Anchored = new(36, 7), Fit = Fit.Both },
                    picture, new CharacterPortrait { image = picture }, new TappedTip(),
                },
                page.bundle_banner_description.Fill(text_left, 7, 0, 0, "description"),
                page.bundle_time_remaining_text.At(text_left, 29, 60, 9, "time_remaining"),
                page.bundle_banner_button.From(1, 0, -5, 4, price_width, 22, "buy_button")),
        };
    }

    /// <summary>
    /// Shown by SyncTickets in place of the ticket rows. It is 10 units higher than the banner, 78
    /// against 68, with the same picture width.
    /// </summary>
    private static SceneObject Closed() => new("portal_closed", active: false)
    {
        ShopKit.Across(78), Skin.Card(),
        Stage("grey",
            Icon.Picture("portal_closed").At(6, 6, 60, 62, "portal"), Text.Ringed("The portal sleeps", Align.TopLeft).Fill(74, 18, 0, 0, "state"),
            Text.Lines("Tickets are sold when it opens again.").Fill(74, 32, 4, 0, "hint")),
    };

    private static SceneObject Pack()
    {
        // The tab list sits on its own child, because its Init destroys all children of its owner;
        // on the row itself that would take the icon and the button too.
        var tabs = new RarityTabList { rarity_tab_fab = Templates.Get("shop/rarity_tab") };
        var item = new MonsterPackListItem { icon = new(), buy_button = ShopKit.Price(), rarity_tabs = tabs };
        // Only packs lose the buy_clip; ticket rows keep what ShopKit.Price gives them. A bought
        // pack goes on to open the card gate.
        item.buy_button.buy_clip = null;
        return new("")
        {
            Rectangle.At(0, 0, 10, 76), Skin.Card(), item, item.icon.InBand(3, 28, "icon"), item.buy_button.Fill(4, 49, 4, 3, "buy_button"),
            new SceneObject("rarity_tabs") { ShopKit.Across(13, left: 2, top: 33, right: 2), new Boards { furthest = 4 }, tabs },
        };
    }

    /// <summary>
    /// The view clips the icon to 42 by 38, which cuts the foot of a high picture that
    /// TicketProductListItem has moved down. The texts end 56 units from the right: the price
    /// button's 51 and its margin of 5. For the note, the label's parent goes into the column,
    /// since Init turns that parent off when the note is empty and the title then stands alone.
    /// </summary>
    private static SceneObject Tickets()
    {
        var item = new TicketProductListItem { icon = new(), title = Text.Title(), special_note = ShopKit.Sticker(), buy_button = ShopKit.Price() };
        return new("")
        {
            ShopKit.Across(40), Skin.Row(), item, new SceneObject("view") { Rectangle.At(2, 1, 42, 38).Clipping(), item.icon.In(0, 0, 42, 38, "icon") },
            new SceneObject("texts")
            {
                Rectangle.Fill(48, 1, 56, 1), new Column { Spacing = 3, Align = Align.Left }, item.title.Free("title"), item.special_note.Owner.Parent!,
            },
            item.buy_button.From(1, 1, -5, -7, price_width, 25, "buy_button"),
        };
    }
}
