/*
 * Builds the bundle page and the templates for its rows, their monsters and things, and the
 * highlighter. MakePage gives DealsPage the templates for rows and highlighter; DealsPage makes a
 * row and initialises the one component in it that fits the product. That component then fills the
 * shelf from the monster or thing template. Register must have run before MakePage.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The page of bundles: name, stage, a few words, price. What one gets is seen before it is read.</summary>
[Content]
public static class DealsTemplate
{
    // Layout units.
    internal const int front = 3, room_for_stars = 8;
    /// <summary>
    /// The stage ends at 14 + 55 = 69, the price spans 70 to 93, and the words begin at 72. They
    /// have 95 - 72 - 1 = 22 units of height; DealListItem.Init makes the row taller when they need
    /// more.
    /// </summary>
    private const int height = 95, price_width = 54;

    public static void Register()
    {
        Templates.Register("shop/deal_monster", Monster);
        Templates.Register("shop/deal_thing", static () => Boards.Standing(new()));
        Templates.Register("shop/deal_booster", static () => Boards.Standing(new(), room_for_stars));
        Templates.Register("shop/deal", Deal);
        Templates.Register("shop/deal_highlighter", static () => ShopKit.Highlighter(out _));
    }

    internal static SceneObject MakePage()
    {
        var bundles = ShopKit.Entries("bundle_container");
        return ShopKit.Page("deals_page", new DealsPage
        {
            deal_product_list_item_fab = Templates.Get("shop/deal"), highlighter_fab = Templates.Get("shop/deal_highlighter"), bundle_container = bundles,
        }, bundles);
    }

    private static SceneObject Deal()
    {
        // There is one set of widgets for all five components of a row. This works because only
        // one of them is initialised; the others keep a null product, and their Frame returns at
        // once.
        var (stage, shelf, title, description, time, price) =
            (new Image(), new SceneObject("shelf"), Text.Title(color: Tone.Bright), Text.Lines(), Text.Body("", Align.TopRight), ShopKit.Price(owned: "Owned"));
        // Sets the shared widgets on a component. Boosters get their own thing template, which
        // leaves room for stars.
        T Row<T, TProduct>(T row) where T : DealListItem<TProduct> where TProduct : BaseProduct
        {
            (row.creature_icon_fab, row.thing_fab) =
                (Templates.Get("shop/deal_monster"), Templates.Get(row is BoostBundleListItem ? "shop/deal_booster" : "shop/deal_thing"));
            (row.stage, row.shelf, row.title, row.description, row.time_remaining_text, row.shop_button) = (stage, shelf, title, description, time, price);
            return row;
        }
        return new("")
        {
            ShopKit.Across(height), Skin.Card(),
            Row<NBPListItem, NBPProduct>(new()), Row<BoostBundleListItem, BundleProduct>(new()), Row<TowerBundleListItem, TowerBundleProduct>(new()),
            Row<AetherBundleListItem, AetherBundleProduct>(new() { ticket_spr = Skin.Sprite("tickets_medium") }),
            Row<AccursedBundleListItem, AccursedBundleProduct>(new() { amplifier_spr = Skin.Sprite("icon_amplifier") }),
            title.At(7, 4, 120, 9, "title"), time.From(1, 1, -7, -4, 80, 9, "time_remaining_text"),
            Boards.Stage(ShopKit.Across(55, left: 2, top: 14, right: 2), stage, shelf, front),
            description.Fill(7, 72, price_width + 8, 1, "description"), price.From(1, 1, -4, -70, price_width, 23, "shop_button"),
        };
    }

    /// <summary>A monster of a bundle. Its innate trait hangs at its heel.</summary>
    private static SceneObject Monster()
    {
        // Both pictures take touches, so that a tap on the monster or on its trait can bring up a
        // tip.
        var portrait = new CharacterPortrait { image = new() { TakesTouches = true }, trait_icon = new() { TakesTouches = true }, trait_outline = new() };
        var monster = Boards.Standing(portrait.image);
        monster.Add(portrait);
        monster.Add(new TappedTip());
        return monster.With(new SceneObject("ability")
        {
            new Rectangle
            {
                // The ring is 16 wide and starts 9 left of the monster, so 7 units lie over it.
                // AddMonsters moves the shelf's edge by 7 to make room. Outside the layout, it
                // doesn't push the neighbours apart.
                AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = Vector2.Zero, Anchored = new(-9, -1), SizeOffset = new(16), InLayout = false,
            },
            portrait.trait_outline, Skin.GoldRing().Fill(name: "ring"), portrait.trait_icon.In(0, 0, 16, 16, "icon"),
        });
    }
}
