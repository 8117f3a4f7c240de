/*
 * Builds the laboratory's widgets and hands them to a SecretLab, which fills and switches them.
 * There are two separate trees: the sheet, with the regular page and the help page, and the small
 * display on the building's card, with door, bar and offline sign. The widgets are made first and
 * kept in locals, because each is needed twice: once for its place in a tree and once for
 * SecretLab's fields. A new widget therefore needs both steps.
 */
using Engine;

namespace Vostle;

[Content]
public static class SecretLabTemplate
{
    /// <summary>
    /// The common left edge, and the top of the row of buttons.
    /// </summary>
    private const int left = 19, foot = 352;

    public static void Register() => Templates.Register(BuildingPanel.TemplateOf(BuildingID.SECRET_LAB), Build);

    private static SceneObject Build()
    {
        var (entrypoint_button, external_bar, offline) = (Buttons.Door(Icon.Of("secret_lab")), Bars.Gold(), MachineParts.OfflineSign());
        var (source_label, target_label, output_description) = (Text.Body(), Text.Body(), Text.Lines("", color: Tone.Main));
        // The image is made here but hung inside the tank by Tank, so that it is clipped there.
        var portrait = new CharacterPortrait { image = new() };
        var (learn_more_button, claim_button, slow_fuse_text, time) = (Buttons.Tool(Icon.Of("question")), Buttons.Go("CLAIM"), Text.Ringed(), Text.Thin());
        var (slow_fuse_button, bar) = (Buttons.Main(slow_fuse_text), Bars.Gold(time));
        // The label shows a time, for which SecretLab sets the bar's max_value to the fusion's
        // duration.
        bar.label_type = LabelType.TIME;
        // Hidden until SyncButtons finds a fusion under way.
        var fusion_in_progress_container = bar.At(62, foot + 5, 189, 18, "fusion_in_progress_container").Hidden();
        // Claim and start button lie on the same spot, and the fusion bar covers it too. That
        // works only because SyncButtons shows no two of them at once. The bar starts at 62, clear
        // of the help button, which ends at 55.
        var regular_container = new SceneObject("regular_container")
        {
            Rectangle.Fill(),
            MachineParts.SteelPipe(111, 233, 40, 126), MachineParts.SteelPipe(111, 270, 40, 126),
            Plate("USED UP", Tone.Bad, Skin.Card(CharacterRarity.MASTER), source_label).At(left, 221, 92, 34),
            Plate("GROWS", Tone.Good, Skin.Of("card_green"), target_label).At(left, 258, 92, 34),
            Tank(portrait), Skin.Row().At(left, 295, 232, 53, "results").With(output_description.At(8, 5, 218, 44)),
            learn_more_button.At(left, foot, 36, 28), slow_fuse_button.At(70, foot, 130, 28), claim_button.At(70, foot, 130, 28), fusion_in_progress_container,
        };
        // The button that leaves the help page comes with it, and SecretLab attaches LeaveHelp.
        var (extra_help_container, help_area_button) = SecretLabHelp.Make();
        var sheet = BuildingSheet.Make(Ribbon.Make(CharacterRarity.EPIC, "Secret Lab"), regular_container, extra_help_container);
        // Kept outside the sheet, so that the bar and the pulsing door can still be seen when the
        // sheet is closed.
        var on_card = BuildingSheet.Card(entrypoint_button.OnCard(), external_bar.OnCard(), offline);
        // The door is scaled when a fusion is ready, and should grow around its middle rather than
        // from a corner.
        entrypoint_button.Owner.AroundMiddle();
        var backend = new BuildingBackendView { entrypoint_button = entrypoint_button, main_container = sheet };
        return new("")
        {
            Rectangle.Fill(), backend,
            new SecretLab
            {
                on_card = on_card, backend = backend, external_progress_bar = external_bar, external_offline_indicator = offline,
                regular_container = regular_container, learn_more_button = learn_more_button,
                extra_help_container = extra_help_container, help_area_button = help_area_button,
                slot_0 = portrait, source_label = source_label, target_label = target_label, output_description = output_description,
                slow_fuse_button = slow_fuse_button, slow_fuse_text = slow_fuse_text, claim_button = claim_button,
                fusion_progress_bar = bar, fusion_in_progress_container = fusion_in_progress_container,
            },
            on_card, sheet,
        };
    }

    /// <summary>The plate that describes one of the two monsters.</summary>
    private static SceneObject Plate(string fate, Rgba color, Image card, Label label) => new(fate.ToLowerInvariant().Replace(' ', '_'))
    {
        card, Text.Caption(fate, color: color).At(7, 5, 80, 6, "fate"), label.At(7, 13, 80, 20, "label"),
    };

    /// <summary>The tank, in which the fused monster floats even before the fusion.</summary>
    private static SceneObject Tank(CharacterPortrait portrait) => new("tank")
    {
        Rectangle.At(148, 221, 103, 71), Skin.Of("tank"),
        new SceneObject("inside") { Rectangle.At(3, 14, 97, 45).Clipping(), new MonsterStand(), portrait.image.Free("monster").With() },
        portrait,
    };
}
