/*
 * Builds the alchemist's scene objects: the card with its door, and the sheet with a choice of
 * machines and one page for each. Build makes the three choice buttons and the pages, wires them
 * into an AlchemistView and returns everything under one root. AddFoot and Results are shared
 * parts that lay out a machine's page. AddFoot must come after the view has been put into its
 * page's scene object, because it adds to the view's Owner.
 */
using Engine;

namespace Vostle;

[Content]
public static class AlchemistTemplate
{
    /// <summary>
    /// Shared by the choice and the pages, so that their edges line up: the right one is at 19 +
    /// 232 = 251.
    /// </summary>
    private const int left = 19, full_width = 232, foot = 352;

    /// <summary>
    /// Build is handed over as a method, not run here.
    /// </summary>
    public static void Register() => Templates.Register(BuildingPanel.TemplateOf(BuildingID.ALCHEMIST), Build);

    private static SceneObject Build()
    {
        // The offline sign goes on the card, and AlchemistView switches it on and off every frame.
        var (entrypoint_button, offline_label) = (Buttons.Door(Icon.Of("alchemist")), MachineParts.OfflineSign());
        var heading = Ribbon.Heading("Alchemist");
        heading.Color = "green";
        var transformer = Machine("Transformer", "Swap one item", AlchemistLevels.TRANSFORMER_0,
            Item(ItemType.LARGE_HP_POTION), Icon.Of("becomes"), Icon.Of("question"));
        var condenser = Machine("Condenser", "Two potions make one", AlchemistLevels.CONDENSER_0,
            Item(ItemType.SMALL_HP_POTION), Item(ItemType.SMALL_DEF_POTION), Icon.Of("becomes"), Item(ItemType.SMALL_DEF_AND_HP));
        var rarifier = Machine("Rarifier", "Monsters make a rarer one", AlchemistLevels.RARIFIER_0,
            Capsule("common"), Capsule("common"), Icon.Of("becomes"), Capsule("rare"));
        var entry_container = new SceneObject("entry_container")
        {
            Rectangle.Fill(),
            transformer.At(left, 222, full_width, 50), condenser.At(left, 275, full_width, 50), rarifier.At(left, 328, full_width, 50),
        };

        // The picker comes first because two pages need it, while its backend can follow only once
        // the sheet with those pages exists.
        var item_picker = new ItemPicker();
        var (transformer_view, condenser_view, rarifier_view) = (TransformerPage.Make(item_picker), CondenserPage.Make(item_picker), RarifierPage.Make());
        // All four pages lie in the sheet together; AlchemistView.Show leaves one of them active.
        var sheet = BuildingSheet.Make(heading, entry_container, transformer_view.Owner, condenser_view.Owner, rarifier_view.Owner);
        var on_card = BuildingSheet.Card(entrypoint_button.OnCard(), offline_label);
        var backend = new BuildingBackendView { entrypoint_button = entrypoint_button, main_container = sheet };
        item_picker.backend = backend;
        return new("")
        {
            Rectangle.Fill(), backend, item_picker,
            new AlchemistView
            {
                on_card = on_card, backend = backend, heading = heading, external_offline_label = offline_label,
                transformer_button = transformer, condenser_button = condenser, rarifier_button = rarifier,
                entry_container = entry_container, transformer_view = transformer_view, condenser_view = condenser_view, rarifier_view = rarifier_view,
            },
            on_card, sheet,
        };
    }

    private static Image Item(ItemType item) => new() { Sprite = ItemTypeHelpers.GetSprite(item) };

    /// <summary>
    /// The rarity is the sprite's name in the atlas, so it must be spelt as it is there.
    /// </summary>
    private static Image Capsule(string rarity) => new() { Sprite = AtlasProvider.Get("characters_atlas", rarity) };

    /// <summary>The exchange is drawn, so that few words are enough.</summary>
    private static MachineButton Machine(string name, string words, AlchemistLevels opens_with, params ReadOnlySpan<Piece> exchange)
    {
        // Kept in a variable because both the button, which draws it, and the MachineButton need
        // the same icon.
        var lock_icon = Icon.Lock.In(212, 4, 14, 14, "lock_icon");
        var button = Buttons.Holding(ButtonColor.PLUM,
            Skin.Plaque().At(6, 6, 82, 36, "picture").With(Line.Of(exchange).Fill(name: "exchange")),
            Text.Ringed(name, Align.TopLeft).At(96, 10, 120, 10, "name"), Text.Body(words).At(96, 25, 132, 10, "words"), lock_icon);
        var machine = new MachineButton { opens_with = opens_with, button = button, lock_icon = lock_icon };
        // The MachineButton lives on the button's own scene object, so placing the one places the
        // other.
        button.Owner.Add(machine);
        return machine;
    }

    /// <summary>The foot of a machine's page: the deed, and in its place the rest that follows.</summary>
    internal static void AddFoot<TState>(MachineView<TState> view, bool can_skip) where TState : struct, Enum
    {
        // The parts are stored in the view's fields, through which the view later fills and
        // switches them.
        view.start_text = Text.Ringed();
        view.start_button = Buttons.Main(view.start_text);
        var time = Text.Thin();
        view.progress_bar = Bars.Gold(time);
        view.progress_bar.label_type = LabelType.TIME;
        // Start button and bar share one place, so the bar starts hidden. The 5 centres its height
        // of 18 on the skip button's 28. With a skip button it is 158 wide and ends at 177, nine
        // before the button at 186; without one it takes the full width.
        view.progress_bar_container = new SceneObject("progress_bar_container")
        {
            Rectangle.Fill(), view.progress_bar.At(left, foot + 5, can_skip ? 158 : full_width, 18, "progress_bar"),
        }.Hidden();
        // Without skipping, skip_price_text and skip_button are left unset.
        if (can_skip)
        {
            view.skip_price_text = Text.Ringed("?");
            view.skip_button = Buttons.Asking(ButtonColor.GREEN, Line.Of(Icon.Gems, view.skip_price_text), "Sure?");
            // 186 + 65 = 251, the same right edge as the full width.
            view.progress_bar_container.Add(view.skip_button.At(186, foot, 65, 28, "skip_button"));
        }
        // Centred like the rows above it: 70 + 130 / 2 and 19 + 232 / 2 are both 135.
        view.Owner.With(view.start_button.At(70, foot, 130, 28, "start_button"), view.progress_bar_container);
    }

    /// <summary>What the machine is going to make, or has made.</summary>
    internal static SceneObject Results(Label results_text, float y, float height) =>
        Skin.Row().At(left, y, full_width, height, "results").With(results_text.Fill(6, 4, 6, 4));
}
