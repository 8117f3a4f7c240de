/*
 * Builds the rarifier's page and wires its parts into a RarifierView. Register stores the template
 * for one monster's window, and Make needs it there already, since it hands it to the view for
 * later copies. Two layers share the same place on the page: the rarity buttons for an idle
 * machine and the grid of chosen monsters, which the view fills and empties.
 */
using Engine;

namespace Vostle;

[Content]
public static class RarifierPage
{
    private const int window_width = 42, window_height = 45;

    public static void Register() => Templates.Register("rarifier_input", static () =>
        MonsterWindow.Named(new() { image = new() }).At(0, 0, window_width, window_height, ""));

    internal static RarifierView Make()
    {
        var (preview_icon, results_text, output) = (new Image(), Text.Title("", Align.Centre), new Image());
        var output_portrait = new CharacterPortrait { image = output };
        // The portrait and its window draw on the same image. It starts hidden, and
        // RarifierView.Show brings it out while the machine rests.
        var window = MonsterWindow.Make(output).At(4, 4, 42, 42, "output_portrait").Hidden();
        window.Add(output_portrait);
        var input_cancel_button = Buttons.Door(Icon.Back);
        // Four windows of 42 with three gaps of 1 make the width of 171; two rows of 45 with one
        // gap make the height of 91.
        var input_container = new SceneObject("input_container") { Rectangle.At(19, 222, 171, 91), new Grid { Gaps = new(1) } };
        var input_buttons = new List<RarityButton>();
        var entrypoint_container = new SceneObject("entrypoint_container") { Rectangle.Fill() };
        for (var rarity = CharacterRarity.COMMON; rarity <= CharacterRarity.LEGENDARY; rarity++)
        {
            input_buttons.Add(InputButton(rarity));
            // A step of 43 is the button's width of 42 and a gap of 1, so the buttons stand in
            // line with the grid's columns.
            entrypoint_container.Add(input_buttons[^1].Owner.At(19 + 43 * (int)rarity, 222, window_width, 91));
        }
        var view = new RarifierView
        {
            input_fab = Templates.Get("rarifier_input"), input_container = input_container, input_cancel_button = input_cancel_button,
            input_buttons = input_buttons, entrypoint_container = entrypoint_container, preview_icon = preview_icon,
            output_portrait = output_portrait, results_text = results_text,
        };
        _ = new SceneObject("rarifier_container")
        {
            Rectangle.Fill(), view, input_container, entrypoint_container, MachineParts.Pipe(191, 263, 18),
            Skin.Of("well_copper").At(201, 242, 50, 50, "output").With(preview_icon.In(0, 0, 50, 50), window),
            AlchemistTemplate.Results(results_text, 317, 29), input_cancel_button.At(19, 352, 36, 28),
        };
        AlchemistTemplate.AddFoot(view, can_skip: false);
        return view;
    }

    /// <summary>
    /// Shows the rarity that goes in above the one that comes out. The lower one is taken as rarity
    /// + 1, so CharacterRarity has to keep its order, with a value after LEGENDARY.
    /// </summary>
    private static RarityButton InputButton(CharacterRarity rarity)
    {
        var (num_text, group) = (Text.Ringed(), new Group());
        var color = rarity switch
        {
            CharacterRarity.RARE => ButtonColor.BLUE,
            CharacterRarity.EPIC => ButtonColor.VIOLET,
            CharacterRarity.LEGENDARY => ButtonColor.GOLD,
            _ => ButtonColor.PLUM,
        };
        var button = Buttons.Holding(color,
            num_text.At(0, 10, window_width, 8), Capsule(rarity).In(0, 21, window_width, 22, "input"),
            Icon.Of("down").In(0, 43, window_width, 10, "becomes"), Capsule(rarity + 1).In(0, 54, window_width, 22, "output"));
        var input = new RarityButton { rarity = rarity, button = button, num_text = num_text, group = group };
        // The new object needs no variable, for the returned input leads to it by its Owner, which
        // Make uses to place it.
        _ = new SceneObject(Skin.NameOf(rarity)) { group, input, button.Fill(name: "button") };
        return input;
    }

    private static Image Capsule(CharacterRarity rarity) => new() { Sprite = AtlasProvider.Get("characters_atlas", Skin.NameOf(rarity)) };
}
