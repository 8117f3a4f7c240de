/*
 * Builds the three columns that the party screen can show: a monster, a free place to tap, and a
 * bare gap. All have the same size, so one can take the place of another without shifting its
 * neighbours. The parts are made first and then used twice: as children that are placed in the
 * column, and as fields of the component that works with them.
 */
using Engine;

namespace Vostle;

/// <summary>One monster of the party: picture, level, four numbers, traits, and the next level's price.</summary>
[Content]
public static class PartyColumnTemplate
{
    /// <summary>
    /// The rows start at first_row - 1 = 49 and end at 49 + 4 * 11 = 93, one pixel above the traits
    /// at 94. Those and the level button have fixed places, so taller or more rows would run into
    /// them.
    /// </summary>
    private const int width = 47, height = 151, first_row = 50, row_height = 11, rows = 4;

    public static void Register()
    {
        // Column asks for party_column_gap while it builds, so that name must be registered by the
        // time it runs.
        Templates.Register("party_column", Column);
        Templates.Register("party_column_empty", Empty);
        Templates.Register("party_column_gap", static () => new("") { Rectangle.At(0, 0, width, height), Skin.Hollow() });
    }

    private static SceneObject Column()
    {
        var (card, picture, button) = (Skin.Card(), new Image(), new QVButton { dim_children = false });
        var portrait = new CharacterPortrait { image = picture };
        var (traits, core) = TraitStrip.Make();
        var level_up = LevelButton.Make();
        var level = Text.Title("", Align.Top, Tone.Bright);
        var (touch, feast) = (TouchRing.Make(), LevelFeast.Make(picture, level));
        // The order counts: the component below takes each label by its index.
        Label[] numbers = [.. Enumerable.Range(0, 7).Select(_ => Text.Body("", Align.Top))];
        var column = new SceneObject("")
        {
            Rectangle.At(0, 0, width, height), card, button, touch,
            new PartyMembersListItem
            {
                filler_fab = Templates.Get("party_column_gap"), card = card, portrait = portrait, level_text = level,
                str_text = numbers[0], vit_text = numbers[1], int_text = numbers[2], spd_text = numbers[3],
                fus_text = numbers[4], dps_text = numbers[5], hps_text = numbers[6],
                trait_list = traits, level_up_button = level_up, level_feast = feast, item_button = button,
            },
            MonsterWindow.Named(portrait).At(3, 4, 41, 35, "portrait").With(core.At(0, 19, 16, 16)),
            level.At(0, 41, width, 8, "level").AroundMiddle(),
        };
        for (int row = 0; row < rows; row++)
            column.Add(Skin.Fill(row % 2 == 0 ? Tone.RowDark : Tone.Row).At(1, first_row - 1 + row * row_height, width - 2, row_height, "row"));
        // Seven labels share four rows, so 4 to 6 lie exactly over 0 to 2: label 5 lands at 50 + 1
        // + 1 * 11 = 62, just as label 1 does. Only one of the two sets can be readable at a time.
        for (int i = 0; i < numbers.Length; i++) column.Add(numbers[i].At(0, first_row + 1 + i % rows * row_height, width, row_height, "number"));
        column.Add(traits.At(1, 94, 45, 28, "traits"));
        column.Add(touch.ring);
        // Covers the same rectangle as the portrait's window; move both together.
        column.Add(feast.At(3, 4, 41, 35, "feast"));
        column.Add(level_up.At(2, 123, 43, 26, "level_button"));
        return column;
    }

    /// <summary>
    /// A tap leads to choosing a monster only after FillablePartyMembersListItem.Init, which sets
    /// the party and the slot and binds the action.
    /// </summary>
    private static SceneObject Empty()
    {
        var (button, touch, question) = (new QVButton { dim_children = false }, TouchRing.Make(), Text.Lines("", Align.Centre, Tone.Bright));
        var require_home = new RequireHomeButton { text = question, overlay_highlighter_fab = Templates.Get("overlay_highlighter") };
        return new("")
        {
            Rectangle.At(0, 0, width, height), Skin.Hollow(), button, touch, require_home,
            new FillablePartyMembersListItem { button = button, require_home = require_home },
            Icon.Of("plus").In(0, 0, width, height, "plus"), question.At(2, 88, width - 4, 24, "question"), touch.ring,
        };
    }
}
