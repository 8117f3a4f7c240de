/*
 * Lays out the condenser's page, with two slots, the product and the result's text, and returns
 * the view that runs it. The icons and buttons are made first because both the view and the layout
 * refer to them.
 */
using Engine;

namespace Vostle;

internal static class CondenserPage
{
    public static CondenserView Make(ItemPicker item_picker)
    {
        var (icon_0, icon_1, out_icon, results_text) = (new Image(), new Image(), new Image(), Text.Lines("", Align.Centre, Tone.Main));
        var (slot_0_button, slot_1_button) = (MachineParts.InSlot(icon_0), MachineParts.InSlot(icon_1));
        var view = new CondenserView
        {
            item_picker = item_picker, slot_0_button = slot_0_button, slot_1_button = slot_1_button, slot_0_icon = icon_0, slot_1_icon = icon_1,
            out_slot_icon = out_icon, results_text = results_text,
        };
        // Only the view is returned, but this object becomes its Owner, which AddFoot and the
        // sheet's builder rely on.
        _ = new SceneObject("condenser_container")
        {
            Rectangle.Fill(), view,
            MachineParts.Pipe(15, 242, 240),
            slot_0_button.At(23, 223, "slot_0_button"), MachineParts.Sign("plus", 91, 237), slot_1_button.At(111, 223, "slot_1_button"),
            MachineParts.Sign("next", 179, 237), MachineParts.OutSlot(out_icon, 199, 223), AlchemistTemplate.Results(results_text, 281, 65),
        };
        AlchemistTemplate.AddFoot(view, can_skip: true);
        return view;
    }
}
