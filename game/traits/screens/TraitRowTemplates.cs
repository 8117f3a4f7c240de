/*
 * Builds the rows that TraitList puts into its container: one for a trait, one for an innate
 * ability and one for an empty slot. Row creates the labels, icon and buttons first, hands them to
 * a TraitListItem by reference and then places them in the scene tree. Both buttons are built into
 * each trait row, and TraitListItem's Init decides which one is seen.
 */
using Engine;

namespace Vostle;

/// <summary>The rows of trait lists, 254 wide and as high as their texts.</summary>
[Content]
public static class TraitRowTemplates
{
    /// <summary>
    /// Texts start at 25, clear of the icon, which ends at 19, and of the gold ring, which ends at
    /// 20.
    /// </summary>
    private const int width = 254, text_left = 25, button_width = 47, button_height = 32, least_height = 36, empty_height = 32;

    /// <summary>
    /// The names are looked up elsewhere as plain strings, as TraitSceneTemplate does with
    /// "trait_row" and "trait_row_empty", so a change here must be made there too.
    /// </summary>
    public static void Register()
    {
        Templates.Register("trait_row", static () => Row(is_ability: false));
        Templates.Register("ability_row", static () => Row(is_ability: true));
        Templates.Register("trait_row_empty", Empty);
    }

    private static SceneObject Row(bool is_ability)
    {
        var (name, level, what) = (Text.Title(), Text.Body("", color: Tone.Bright), Text.Lines());
        var icon = new TraitIcon();
        var (level_button, choose) = (LevelButton(), Choose(out var choose_text, out var price, out var price_box));
        // An ability has no button beside its text and gets 254 - 25 - 6 = 223 units. A trait
        // gives up 47 + 6 more for the button and keeps 170.
        int text_width = width - text_left - 6 - (is_ability ? 0 : button_width + 6);
        // The least height of 36 leaves room for the button of 32 even when the description is
        // short. An ability's row has no such button and passes 0. Its level label is made but not
        // placed, which is why TraitListItem leaves that text alone for abilities.
        var row = TextRow.Make(Skin.Row(), width, text_left, 6, is_ability ? 0 : least_height,
            new SceneObject("heading")
            {
                new Rectangle { SizeOffset = new(text_width, 10) }, new Row { Spacing = 6 }, name.Free("name"), is_ability ? null : level.Free("level"),
            },
            TextRow.Lines(what, text_width, "description"));
        row.Add(new TraitListItem
        {
            trait_icon = icon, name_text = name, level_label = level, description = what, level_button = level_button,
            choose_button = choose, choose_button_text = choose_text, choose_button_price = price, choose_price_box = price_box,
        });
        // The ring of 16 lies one unit outside the icon of 14 on each side.
        if (is_ability) row.Add(Aside(new("frame") { Rectangle.At(4, 5, 16, 16), Skin.GoldRing() }));
        row.Add(Aside(new("icon") { Rectangle.At(5, 6, 14, 14), new Image(), icon }));
        row.Add(TextRow.Beside(level_button, button_width, button_height, "level_button").Shown(!is_ability));
        // Starts hidden, since the Init for levelling does not touch this button. The Init for
        // choosing shows it and hides the level button.
        row.Add(TextRow.Beside(choose, button_width, button_height, "choose_button").Hidden());
        return row;
    }

    /// <summary>
    /// Takes an object out of its parent's layout, so that it keeps the position given to it and
    /// does not push the texts. The object must already have a Rectangle.
    /// </summary>
    private static SceneObject Aside(SceneObject x)
    {
        x.Get<Rectangle>()!.InLayout = false;
        return x;
    }

    private static SceneObject Shown(this SceneObject x, bool is_shown)
    {
        x.Active = is_shown;
        return x;
    }

    private static QVButton LevelButton()
    {
        var (quantity, card, more, trait) = (Text.Ringed(), new Image(), Text.Ringed(), new Image());
        var second = Line.Of(more, trait);
        var lines = Line.Stack(Line.Of(Icon.Of("up"), quantity, card), second);
        lines.Spacing = -1;
        var button = Buttons.Go(lines);
        // Must sit on the button's own object, because TraitListItem finds it through
        // level_button.Get.
        button.Owner.Add(new TraitLevelButton
        {
            row_1 = second.Owner, quantity_text = quantity, rarity_card = card, rarity_tab_sprites = Skin.RarityTabs(),
            secondary_text = more, secondary_image = trait,
        });
        return button;
    }

    /// <summary>
    /// The button holds both the word for a free choice and the box with the price. TraitListItem
    /// shows one of them, depending on whether the price is above 0.
    /// </summary>
    private static QVButton Choose(out Label free, out CurrencyView price, out SceneObject price_box)
    {
        (free, price) = (Text.Ringed("Learn"), Prices.View());
        var box = Line.Titled("FORGET", price);
        price_box = box.Owner;
        return Buttons.Go(free, box);
    }

    /// <summary>
    /// The learn button starts at 254 - 94 = 160 and is 90 wide, which leaves 4 units at the right
    /// edge. Its height of 24 leaves 4 above and below in a row of 32. The text ends at 155, just
    /// before it.
    /// </summary>
    private static SceneObject Empty()
    {
        var price = Text.Thin();
        var learn = Buttons.Go("Learn", Line.Of(Icon.Of("gold_small"), price));
        return new("")
        {
            new Rectangle { SizeOffset = new(width, empty_height) }, Skin.Hollow(),
            new FillableEmptyTraitListItem { learn_button = learn, price_text = price },
            Icon.Of("plus").In(3, 0, 18, empty_height, "plus"),
            Text.Body("Room for a trait that\nanother monster knows", Align.Left, Tone.Off).At(text_left, 0, 130, empty_height, "text"),
            learn.At(width - 94, 4, 90, 24, "learn_button"),
        };
    }
}
