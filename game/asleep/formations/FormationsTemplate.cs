/*
 * Builds the objects of the formations screen and registers each under a name. Build makes the
 * screen, Row a line of its list, Member a monster picture in that line and ResearchMember a
 * monster with a remove button. The components get their labels, images and containers here, and
 * their Init methods fill them later. Screen and rows find their inner templates by name through
 * Templates.Get.
 */
using Engine;

namespace Vostle;

[Content]
public static class FormationsTemplate
{
    /// <summary>
    /// The width is shared by heading, note, rows and the empty frame, which keeps them flush. The
    /// portrait height also sets the height of the strip of monsters in a row.
    /// </summary>
    private const int width = 250, height = 58, portrait_width = 36, portrait_height = 36;

    /// <summary>
    /// The names must match those in Build and Row: Build asks for formation_list_item and Row for
    /// formation_member. Each is registered before the template that asks for it.
    /// </summary>
    public static void Register()
    {
        Templates.Register("formation_member", Member);
        Templates.Register("formation_research_member", ResearchMember);
        Templates.Register("formation_list_item", Row);
        Templates.Register("formations_scene", Build);
    }

    private static SceneObject Build()
    {
        var view = Lists.Down(2);
        var (found, mastered, active) = (Text.Figures(), Text.Figures(), Text.Figures());
        // Three plaques of 82 with gaps of 2: they start at 0, 84 and 168, and the last ends at
        // 250, the full width.
        var heading = new SceneObject("heading")
        {
            Rectangle.At(0, 0, width, 42), Count("FOUND", found, 0), Count("MASTERED", mastered, 84), Count("ACTIVE", active, 168),
        };
        var explanation = Text.Lines("A formation makes the whole party stronger. Once mastered away from home, its bonus stays.");
        var instructions = Plates.Note(explanation).At(0, 0, width, 31).Named("instructions");
        // Heading and note lie in the scrolled content, so they move with the rows. The scene gets
        // references to both, which is how SyncItems knows to spare them.
        var list = view.Content!.With(heading, instructions);
        var empty_message = Text.Body("", Align.Centre, Tone.Quiet);
        var back_button = InventoryTemplate.BackButton();
        var (sort_button, filter_button) = (InventoryTemplate.SortButton(), InventoryTemplate.SortButton("FILTER"));
        return new("")
        {
            Rectangle.Fill(), new FabScene(),
            new FormationsScene
            {
                formation_list_item_fab = Templates.Get("formation_list_item"), heading_go = heading,
                instructions_go = instructions, empty_message = empty_message,
                found_value_text = found, mastered_value_text = mastered, active_value_text = active,
                back_button = back_button, filter_button = filter_button, sort_button = sort_button, formation_list_container = list,
            },
            view.At(8, 198, 254, 165, "list"),
            Skin.Hollow().At(10, 286, width, 60, "empty").With(empty_message.Fill()),
            back_button.Owner, sort_button.At(36, 366, 66, 23), filter_button.At(104, 366, 72, 23),
        };
    }

    /// <summary>
    /// The caption ends at 5 + 7 = 12, where the value begins. The value is 28 high, because
    /// FormationsScene.Share writes two lines into it.
    /// </summary>
    private static SceneObject Count(string caption, Label value, int x) => Skin.Plaque().At(x, 0, 82, 42, "count").With(
        Text.Caption(caption, Align.Top).At(0, 5, 82, 7, "caption"), value.At(0, 12, 82, 28, "value"));

    private static SceneObject Row()
    {
        var (id_text, active_text) = (Text.Title(), Text.Body("Active", Align.TopRight, Tone.Good));
        var (effects_text, timer_text) = (Text.Lines("", color: Tone.Bright), Text.Thin());
        // Four portraits take 4 * 36 + 3 * 2 = 150 of the 160 units, and the strip ends at 165,
        // close to the column on the right.
        var members = new SceneObject("characters") { Rectangle.At(5, 17, 160, portrait_height), new Row { Spacing = 2 } };
        var bar = Bars.Gold(timer_text);
        // It counts down in its own way.
        bar.label = null;
        // Lies exactly where the mastery bar lies. FormationListItem.Sync shows one and hides the
        // other, so they never overlap on screen.
        var mastered = Line.Of(Icon.Of("check"), Text.Body("Mastered", color: Tone.Good)).At(163, 39, 82, 14, "mastered");
        return new("")
        {
            Rectangle.At(0, 0, width, height), Skin.Row(),
            new FormationListItem
            {
                character_fab = Templates.Get("formation_member"), id_text = id_text, active_text = active_text,
                effects_text = effects_text, timer_text = timer_text,
                character_container = members, mastery_bar = bar.At(163, 39, 82, 14, "mastery"), mastery_fill = bar.fill, mastered_row = mastered,
            },
            id_text.At(6, 5, 170, 9), active_text.At(180, 5, 64, 9), members, effects_text.At(163, 17, 82, 20), bar.Owner, mastered,
        };
    }

    /// <summary>
    /// One image serves both the portrait, which sets its sprite, and the window that displays it.
    /// Portrait and tooltip must sit on the same object as FormationMemberListItem, whose Init
    /// looks for them there.
    /// </summary>
    private static SceneObject Member()
    {
        var image = new Image();
        return new("")
        {
            Rectangle.At(0, 0, portrait_width, portrait_height), new CharacterPortrait { image = image },
            new Tooltipped(), new FormationMemberListItem(), MonsterWindow.Make(image).Fill(),
        };
    }

    /// <summary>
    /// The button comes after the picture, and FormationResearchMember.Init hides it where removal
    /// isn't allowed.
    /// </summary>
    private static SceneObject ResearchMember()
    {
        var (image, remove_button) = (new Image(), Buttons.Stop(Icon.Close));
        return new("")
        {
            Rectangle.At(0, 0, 41, 40), new FormationResearchMember { image = image, remove_button = remove_button },
            MonsterWindow.Make(image).Fill(), remove_button.From(1, 1, 3, 3, 17, 17),
        };
    }
}
