/*
 * Builds the shop's first page in code. Register files the gem row under "shop/gem_item", and
 * MakePage looks it up by that same name, so the two strings must agree. Labels, images and
 * buttons are made first, handed to the component that will drive them, and then placed in the
 * tree as the same instances. ShowcasePage later fills the list and ShowcaseBanner changes the
 * pictures.
 */
using Engine;

namespace Vostle;

/// <summary>The first page: a banner, and below it a list of gems, from a single stone to a full chest.</summary>
[Content]
public static class FrontTemplate
{
    public static void Register() => Templates.Register("shop/gem_item", GemRow);

    internal static SceneObject MakePage()
    {
        var gems = ShopKit.Entries("gems_container");
        var highlighter = ShopKit.Highlighter(out var gem_highlighter);
        var page = new ShowcasePage { gem_item_fab = Templates.Get("shop/gem_item"), gems_container = gems, gem_highlighter = gem_highlighter };
        return ShopKit.Page("front", page, Banner(), new("gems") { ShopKit.Around(), new Column(), gems, highlighter });
    }

    private static SceneObject Banner()
    {
        // An empty product_id ties a picture to no product, so ShowcaseBanner does not filter it
        // out. Here only the starter offer can drop out, which leaves four or five pictures when
        // no sale brings its own.
        ShowcaseBannerDef Praise(string picture, string destination, string product_id = "") => new(product_id, Skin.Sprite(picture), destination);
        var (current, next, button) = (new Image(), new Image(), new QVButton { dim_children = false });
        var ring = TouchRing.Make();
        return new("banner")
        {
            ShopKit.Across(63), new Image { Color = Rgba.Clear }, button, ring,
            new ShowcaseBanner
            {
                current_frame = current, next_frame = next, button = button,
                portrait_frame_defs =
                [
                    Praise("showcase_starter", "deals", VostleProductID.new_buyer_promo),
                    Praise("showcase_gems", "home"), Praise("showcase_monsters", "characters"),
                    Praise("showcase_sets", "sets_and_singles"), Praise("showcase_potions", "potions"),
                ],
            },
            new SceneObject("view") { Rectangle.Fill(2, 2, 2, 3).Clipping(), Cut(current, "current_frame"), Cut(next, "next_frame") },
            Skin.Of("showcase_frame").Fill(bottom: 1, name: "frame"), ring.ring,
        };
    }

    /// <summary>A picture of the banner. Narrow pages show only its middle.</summary>
    private static SceneObject Cut(Image picture, string name) => new(name) { new Rectangle { Fit = Fit.Both }, picture };

    private static SceneObject GemRow()
    {
        var (title, special, bonus, icon) = (Text.Title(), ShopKit.Sticker(), Text.Body(color: Tone.Bright), new Image());
        title.Wraps = true;
        // The row keeps the QVButton, and GemProductListItem finds the ShopButton through it, so
        // both must stay on one object.
        var buy_button = ShopKit.Price().Get<QVButton>()!;
        // The texts keep 56 units free on the right, which is the button's width of 51 and its
        // offset of 5. On the left they start at 46, past the icon that ends at 2 + 40 = 42.
        return new("")
        {
            ShopKit.Across(40), Skin.Row(),
            new GemProductListItem { title = title, special_note = special, bonus_note = bonus, buy_button = buy_button, icon = icon },
            icon.In(2, 0, 40, 40),
            new SceneObject("texts")
            {
                Rectangle.Fill(46, 1, 56, 1), new Column { Spacing = 3, Align = Align.Left },
                new SceneObject("title") { ShopKit.Around(), title }, special.Owner.Parent!, bonus.Free("bonus_note"),
            },
            buy_button.From(1, 1, -5, -7, 51, 25),
        };
    }
}
