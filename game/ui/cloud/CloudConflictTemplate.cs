/*
 * Registers and builds the overlay that CloudConflictScene drives. View makes the labels of one
 * save, Card places them with their button, and Build joins two cards, the question and the third
 * button in a dialog over a dark backdrop. The same instances go into the scene's fields, so what
 * it fills is what is seen.
 */
using Engine;

namespace Vostle;

/// <summary>The two saves as cards with their buttons; the button that leaves both as they are stands alone below.</summary>
[Content]
public static class CloudConflictTemplate
{
    /// <summary>
    /// The settings row and the bench ask for the template by this name.
    /// </summary>
    public static void Register() => Templates.Register("cloud_conflict_overlay", Build);

    private static SceneObject Build()
    {
        // Shares an object with the panel, so blocking its touches while the device's save is sent
        // shuts all three buttons.
        var content = new Group();
        var (keep_cloud, keep_local, neither) = (Buttons.Go("Keep cloud"), Buttons.Go("Keep device"), Buttons.Door("Turn backup off"));
        // KeepLocal expects an AsyncButton on this button and doesn't check for it.
        Buttons.Loader(keep_local);
        var (cloud, local) = (View(), View());
        var question = Text.Body("Keep one. The other is lost.", Align.Top, Tone.Quiet);
        // Both cards are 110 wide, at 11 and 123: that leaves 2 between them and 11 at either side
        // of the 244.
        var panel = Plates.Dialog(Ribbon.Heading("Two saves found")).At(13, 118, 244, 226).With(
            question.At(10, 18, 224, 10),
            Card("Cloud", "cloud", cloud, keep_cloud).At(11, 33, 110, 130).Named("cloud_save"),
            Card("This device", "home", local, keep_local).At(123, 33, 110, 130).Named("local_save"),
            neither.At(65, 188, 114, 25, "neither_button"));
        return new("")
        {
            Rectangle.Fill(), new Image { Color = Tone.Dimmer, TakesTouches = true },
            new CloudConflictScene
            {
                content_container = content, question_text = question, keep_cloud_button = keep_cloud, keep_local_button = keep_local, neither_button = neither,
                cloud_save_view = cloud, local_save_view = local,
            },
            new SceneObject("content_container") { Rectangle.Middle(PlayInterface.width, PlayInterface.height), content, panel },
        };
    }

    private static SaveView View() => new()
    {
        time_text = Text.Body(color: Tone.Quiet), furthest_map_text = Text.Body(), num_captured_text = Text.Body(color: Tone.Quiet), gold_text = Text.Lines(),
    };

    /// <summary>
    /// The view's labels must have been made before, as they are placed here. Gold gets 21 units of
    /// height instead of 10, because a very large amount takes two lines.
    /// </summary>
    private static SceneObject Card(string name, string icon, SaveView view, QVButton keep) => new("")
    {
        Skin.Card(), view,
        Icon.Of(icon).In(5, 6, 20, 14), Text.Title(name, color: Tone.Bright).At(26, 10, 80, 10, "name"), Skin.Fill(Tone.RowDark).At(6, 22, 98, 1, "line"),
        view.time_text.At(7, 28, 98, 10, "time"), view.furthest_map_text.At(7, 42, 98, 10, "furthest_map"),
        view.num_captured_text.At(7, 56, 98, 10, "num_captured"), view.gold_text.At(7, 70, 98, 21, "gold"),
        keep.At(6, 96, 98, 27, "keep_button"),
    };
}
