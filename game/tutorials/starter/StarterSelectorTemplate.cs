/*
 * Registers two templates: the card for one monster and the scene that holds the cards. The
 * scene's builder fetches the card template and hands it to StarterSelectorScene, which makes the
 * cards when it starts. Option creates each picture, text and button once, and gives the same
 * object to the layout and to the component that fills it later.
 */
using Engine;

namespace Vostle;

/// <summary>Three cards side by side, each with its whole story: face, name, trait, and the one green button.</summary>
[Content]
public static class StarterSelectorTemplate
{
    private const int width = 82, height = 189;

    public static void Register()
    {
        Templates.Register("starter_option", Option);
        Templates.Register("starter_selector_scene", static () =>
        {
            // The width fits exactly three cards: 3 * 82 + 2 * 3 = 252. Another kind, card width
            // or spacing changes this sum.
            var options = new SceneObject("options") { Rectangle.At(9, 199, 252, height), new Row { Spacing = 3 } };
            var selector = new StarterSelectorScene { option_fab = Templates.Get("starter_option"), options_container = options };
            return new("") { Rectangle.Fill(), new FabScene(), selector, options };
        });
    }

    private static SceneObject Option()
    {
        var (picture, name, choose) = (new Image(), Text.Title("", Align.Top), Buttons.Go("Choose"));
        var (icon, trait, description) = (new Image(), Text.Body("", color: Tone.Bright), Text.Lines());
        var row = new TraitsGuideListItem { icon = new SimpleTraitIcon { icon = icon }, name = trait, description = description };
        var portrait = new CharacterPortrait { image = picture };
        var numbers = new TappedTip();
        // The clear touch panel "numbers" ends at 5 + 149 = 154, above the button that begins at
        // 158, so the button stays free.
        var card = new SceneObject("")
        {
            Rectangle.At(0, 0, width, height), Skin.Card(CharacterRarity.LEGENDARY),
            new StarterSelectorOption { portrait = portrait, numbers = numbers, monster_name = name, trait = row, choose_button = choose },
            MonsterWindow.Living(picture).At(4, 5, 74, 48, "portrait"), name.At(0, 59, width, 9, "name"), Skin.Fill(Tone.Sunk).At(6, 71, 70, 1, "line"),
            new SceneObject("trait")
            {
                Rectangle.Fill(), row, icon.In(5, 75, 14, 14, "icon"), trait.At(21, 79, 60, 9, "name"), description.At(7, 94, 72, 56, "description"),
            },
            new SceneObject("numbers") { Rectangle.At(4, 5, 74, 149), new Image { Color = Rgba.Clear, TakesTouches = true }, numbers },
            choose.At(5, 158, 72, 27, "choose_button"),
        };
        // The components go onto objects that the layout above has made, found by name: renaming
        // "portrait", "trait" or "icon" there makes this lookup fail.
        card.Child("portrait")!.Add(portrait);
        card.Child("trait")!.Child("icon")!.Add(row.icon);
        return card;
    }
}
