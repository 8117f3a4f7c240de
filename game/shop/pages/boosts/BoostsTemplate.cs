/*
 * Builds the page of boosters: a bundle banner, and under it the container that BoostsPage fills
 * with rows. Register stores the row's template and that of a single level line, which the row
 * takes by name. Banner and Row both put their pictures on a shelf and give it to Boards.Stage,
 * which makes the stage around it. Row also creates the BoostProductListItem, and places the very
 * parts that its fields refer to.
 */
using Engine;

namespace Vostle;

/// <summary>The page of boosters, each on a stage of its own colour; above them what they cost together.</summary>
[Content]
public static class BoostsTemplate
{
    // Layout units.
    private const int height = 79, stage_width = 54, text_left = 64, price_width = 50, room_for_stars = 8;

    public static void Register()
    {
        Templates.Register("shop/level_detail", static () => new("") { new Rectangle { Fit = Fit.Both }, Text.Body() });
        Templates.Register("shop/boost_item", Row);
    }

    internal static SceneObject MakePage()
    {
        // Banner returns its button, which is all the page needs: the button's owner is the object
        // that gets hidden when a booster's first level is no longer available.
        var banner = Banner();
        var boosts = ShopKit.Entries("boosts_container");
        return ShopKit.Page("boosts_page", new BoostsPage
        {
            boost_product_list_item_fab = Templates.Get("shop/boost_item"), boost_bundle_banner_go = banner.Owner,
            boost_bundle_banner_button = banner, boosts_container = boosts,
        }, banner.Owner, boosts);
    }

    private static QVButton Banner()
    {
        var shelf = new SceneObject("shelf");
        foreach (string booster in (string[])["auto_tapper_0", "gold_booster", "drop_booster"])
            shelf.Add(Boards.Standing(Icon.Picture(booster), room_for_stars));
        // Each picture on the shelf is given 8 units for stars, and the front is set back by the
        // same 8: 3 - 8 = -5.
        var stage = Boards.Stage(Rectangle.Fill(3, 3, 3, 2), Skin.Of("deal_stage_violet"), shelf, front: 3 - room_for_stars);
        // Takes 80 units off the width that the shelf has on the stage, so that the pictures leave
        // the right side to the words, a column 84 wide.
        shelf.Get<Rectangle>()!.SizeOffset -= new System.Numerics.Vector2(80, 0);
        // The words go into the stage's own view, tied to its right edge over the full height, so
        // they keep their place whatever the width of the banner.
        stage.Child("view")!.Add(new SceneObject("words")
        {
            new Rectangle { AnchorMin = new(1, 0), AnchorMax = new(1, 1), Pivot = new(1, 0), SizeOffset = new(84, 0) },
            Text.Figures("All 3").In(0, 10, 84, 18, "large"), Text.Ringed("in a bundle").In(0, 31, 84, 12, "small"),
        });
        var button = Buttons.Holding(ButtonColor.VIOLET, stage);
        button.Owner.Add(ShopKit.Across(68));
        button.Owner.Name = "banner";
        return button;
    }

    /// <summary>
    /// The row has two layers, each with its own Group so that they fade apart: "main" with the
    /// booster and its price, and "details" with the levels, inactive until somebody opens it.
    /// </summary>
    private static SceneObject Row()
    {
        var (main, details, levels) = (new Group(), new Group(), new SceneObject("levels") { Rectangle.Fill(5, 7, 4, 4), new Column { Spacing = 3 } });
        // The item makes its labels, images and buttons first, and the tree below places these
        // same objects; a part put in only one of the two would be unseen or never filled.
        var item = new BoostProductListItem
        {
            level_detail_fab = Templates.Get("shop/level_detail"), main_container = main,
            details_container = details, level_detail_list_container = levels, stage = new(), icon = new(),
            title = Text.Title(), description = Text.Lines(), gems_text = Text.Body(color: Tone.Bright), shop_button = ShopKit.Price(owned: "Owned"),
            details_button = Buttons.Tool(Icon.Info), cancel_details_button = Buttons.Stop(Icon.Close),
        };
        var shelf = new SceneObject("shelf") { Boards.Standing(item.icon, room_for_stars) };
        // The stage spans 4 to 58 across and is 79 - 8 = 71 high, with its front at 6 - 8 + 2 = 0.
        // The details start at 61, so the booster's picture stays in view beside them. Their
        // plaque takes touches, which keeps presses on the list from reaching the price button
        // under it.
        return new("")
        {
            ShopKit.Across(height), Skin.Row(), item,
            new SceneObject("main")
            {
                Rectangle.Fill(), main,
                Boards.Stage(Rectangle.At(4, 4, stage_width, height - 8), item.stage, shelf, front: 6 - room_for_stars + 2),
                item.details_button.At(39, 6, 17, 18, "details_button"),
                item.title.Fill(text_left, 7, 4, 0, "title"), item.description.Fill(text_left, 20, 4, 0, "description"),
                item.gems_text.At(text_left, 60, 56, 9, "gems_text"),
                item.shop_button.From(1, 0, -4, 4, price_width, 25, "shop_button"),
            },
            new SceneObject("details", active: false)
            {
                Rectangle.Fill(61, 4, 4, 4), details, new Image { Sprite = Skin.Sprite("plaque"), TakesTouches = true },
                levels, item.cancel_details_button.From(1, 1, -1, -1, 17, 18, "cancel_details_button"),
            },
        };
    }
}
