/*
 * Builds the card that shows one building in the list: picture, name, steps, description, level
 * and the button for the next level. Each part is made first, then handed to BuildingListItem and
 * placed in the tree, so the script and the layout hold the same objects. Texts and pictures are
 * left blank here, apart from the fixed icons.
 */
using Engine;

namespace Vostle;

[Content]
public static class BuildingCardTemplate
{
    private const int height = 186, step_width = 10;

    /// <summary>
    /// The wide button leaves 4 at either side of the card: 4 + 104 + 4 = 112.
    /// </summary>
    internal const int width = 112, wide_button = width - 8, narrow_button = 72;

    public static void Register() => Templates.Register("building_list_item", Build);

    private static SceneObject Build()
    {
        var (card, sprite, name, level, description) = (Skin.Card(), new Image(), Text.Title(), Text.Body(), Text.Lines());
        var (level_price, buy_label, info_button, feast) = (Text.Ringed(), Text.Thin(), Buttons.Tool(Icon.Info), BuildingFeast.Make());
        buy_label.Wraps = true;
        // The price and the label both lie in the level button, and the script gets both.
        var price_box = Line.Of(Icon.Of("up"), Icon.Gold, level_price).Fill(name: "price_box");
        var level_button = Buttons.Holding(ButtonColor.GREEN, price_box, buy_label.Fill(8, 1, 8, 0));
        // On a grey button, too, one wants to read what the level costs or waits for.
        level_button.dim_children = false;
        // The list must be made at once: the marks are used by the script and again by the layout
        // below, and a lazy query would create a second set that the script does not know.
        var steps = Enumerable.Range(0, BuildingInstance.max_level).Select(static _ => Skin.Of("bar_fill_thin_gold").Fill(1, 1, 1, 1, "mark")).ToList();
        // The first group covers the whole card, which pales while the levels are open; the second
        // covers only the words over the picture and below it.
        var (main_container, words) = (new Group(), new Group());
        var (words_button, touch) = (new QVButton { dim_children = false }, TouchRing.Make());
        // The feast has the same rectangle as the picture, so its flash covers just that, and the
        // frame shows one unit around both. The words end at 89 + 64 = 153, right above the level
        // button, which begins at 186 - 32 = 154.
        return new("")
        {
            Rectangle.At(0, 0, width, height), card, main_container,
            new BuildingListItem
            {
                card = card, main_container = main_container, words = words, sprite = sprite,
                name = name, level = level, description = description, steps = steps,
                level_button = level_button, price_box = price_box, level_price = level_price, buy_label = buy_label, feast = feast,
                info_button = info_button, words_button = words_button, level_up_clip = AudioClips.Get("level_up_clip"),
                building_info_fab = Templates.Get("building_info"), overlay_highlighter_fab = Templates.Get("overlay_highlighter"),
            },
            Skin.Fill(Tone.Outline).At(3, 4, 106, 82, "frame"), sprite.At(4, 5, 104, 80), feast.At(4, 5, 104, 80),
            new SceneObject("words")
            {
                Rectangle.Fill(), words,
                info_button.At(90, 7, 16, 17).With(Reach.Beyond(3)),
                new SceneObject("about")
                {
                    Rectangle.At(3, 89, 106, 64), Skin.Fill(Rgba.Clear), words_button, touch, name.At(3, 4, 100, 8),
                    new SceneObject("steps")
                    {
                        Rectangle.At(3, 15, step_width * BuildingInstance.max_level, 5),
                        steps.Select(static (mark, i) => new SceneObject("step") { Rectangle.At(i * step_width, 0, step_width, 5), Skin.Of("bar"), mark }),
                    },
                    description.At(3, 23, 102, 44), touch.ring,
                },
                new SceneObject("level")
                {
                    new Rectangle { AnchorMin = new(1, 1), AnchorMax = new(1, 1), Pivot = new(1, 1), Anchored = new(-4, -78), Fit = Fit.Both },
                    Skin.Plaque(), new Row { Insets = new(5, 4, 5, 3) }, level.Free("text"),
                },
                level_button.At(4, height - 32, wide_button, 28),
            },
        };
    }
}
