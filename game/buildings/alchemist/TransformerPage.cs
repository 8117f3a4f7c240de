/*
 * Lays out the transformer's page from left to right, with the slot for the item, the sign and the
 * slot for the outcome, and the results below. The two icons and the results text are given both
 * to the layout and to the TransformerView, which changes them later without knowing their places.
 */
using Engine;

namespace Vostle;

internal static class TransformerPage
{
    public static TransformerView Make(ItemPicker item_picker)
    {
        var (in_icon, out_icon, results_text) = (new Image(), new Image(), Text.Lines("", Align.Centre, Tone.Main));
        var in_slot_button = MachineParts.InSlot(in_icon);
        var view = new TransformerView
        {
            item_picker = item_picker, in_slot_button = in_slot_button, in_slot_icon = in_icon, out_slot_icon = out_icon, results_text = results_text,
        };
        _ = new SceneObject("transformer_container")
        {
            Rectangle.Fill(), view,
            MachineParts.Pipe(15, 242, 240, 34, 230), in_slot_button.At(61, 223, "in_slot_button"), MachineParts.Sign("next", 135, 237),
            MachineParts.OutSlot(out_icon, 161, 223), AlchemistTemplate.Results(results_text, 281, 65),
        };
        AlchemistTemplate.AddFoot(view, can_skip: true);
        return view;
    }
}
