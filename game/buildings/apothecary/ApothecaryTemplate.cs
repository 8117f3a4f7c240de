/*
 * Builds the apothecary's card: a counter with one place for potions, one for scrolls, and an
 * offline sign. Place makes each of them from the same parts and bundles these with three
 * functions that read the progress, read the quantity and claim the batch. The ApothecaryAlert
 * receives both bundles, so it can treat potions and scrolls alike without knowing which it holds.
 * Register ties the builder to the apothecary's template name.
 */
using Engine;

namespace Vostle;

[Content]
public static class ApothecaryTemplate
{
    private const int place_width = 27, place_height = 34;

    public static void Register() => Templates.Register(BuildingPanel.TemplateOf(BuildingID.APOTHECARY), Build);

    private static SceneObject Build()
    {
        // Both places differ only in id, picture and functions. The lambdas are static and get the
        // apothecary as an argument, since no building exists yet when the template is built.
        var bottle = Place(1, "bottle",
            static apothecary => apothecary.GetProgressTowardNextPotion(), static made => made.quantity, static apothecary => apothecary.ClaimPotion());
        var scroll = Place(0, "scroll",
            static apothecary => apothecary.GetProgressTowardNextScroll(), static made => made.scroll_quantity, static apothecary => apothecary.ClaimScroll());
        var offline_label = MachineParts.OfflineSign().At(31, 59, 54, 12);
        // The counter stands at the wall, so that the house itself can still be seen.
        var counter = new SceneObject("counter") { Rectangle.At(4, 5, 104, 80) }.With(
            bottle.group.At(3, 44, place_width, place_height, "potions"), scroll.group.At(3, 3, place_width, place_height, "scrolls"), offline_label);
        var on_card = BuildingSheet.Card(counter);
        return new("")
        {
            Rectangle.Fill(),
            new ApothecaryAlert { on_card = on_card, counter = counter, bottle_state = bottle, scroll_state = scroll, offline_label = offline_label },
            on_card,
        };
    }

    /// <summary>
    /// The caller sets where the group goes on the counter; positions in here are relative to the
    /// group.
    /// </summary>
    private static AlertData Place(
        int id, string thing, Func<ApothecaryImpl, float> progress, Func<ApothecaryLevelDef, int> quantity, Func<ApothecaryImpl, bool> claim)
    {
        var (image, group, fill) = (new Image(), new Group(), Bars.Make("thin_gold", null));
        // Unscaled time keeps the brewing animation independent of the game's time scale.
        image.Free("item").Add(new AnimatedImage { frames = Sprites.Frames("gui_atlas", "brewing_" + thing), fps = 8, use_unscaled_time = true });
        var button = Buttons.Go(image);
        // Nothing to press yet: the goods lie in a sunk place.
        button.Faces = button.Faces! with { Disabled = Skin.Sprite("well_copper") };
        button.dim_children = false;
        var dot = Dot.Make();
        button.Owner.Add(dot.Owner);
        // The new object is not lost: it carries the group, through which Build places it. Button
        // 27, gap 1 and bar 6 add up to place_height, 34, so change them together.
        _ = new SceneObject { group, button.At(0, 0, place_width, 27), fill.At(0, 28, place_width, 6) };
        return new()
        {
            id = id, button = button, item_image = image, dot = dot, fill = fill, group = group,
            progress_fun = progress, quantity_fun = quantity, claim_fun = claim, clickable_spr = Skin.Sprite("clickable_" + thing),
        };
    }
}
