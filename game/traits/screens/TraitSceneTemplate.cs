using Engine;

namespace Vostle;

/// <summary>A list of traits, one of which is chosen.</summary>
[Content]
public static class TraitSceneTemplate
{
    public static void Register() => Templates.Register("trait_scene", static () =>
    {
        var (title, loss, withheld, price, list) = (Text.Title(), Text.Body("", Align.Right, Tone.Bad), Text.Lines("", Align.Left, Tone.Quiet), Text.Ringed(), Lists.Down(2));
        var (back, all) = (Buttons.Back(), Buttons.Asking(ButtonColor.RED, Line.Of("Forget all", Icon.Gems, price), "Really?"));
        var traits = new TraitList { item_fab = Templates.Get("trait_row"), empty_slot_fab = Templates.Get("trait_row_empty"), container = list.Content! };
        return new("")
        {
            Rectangle.Fill(), new FabScene(), traits,
            new TraitListScene { title = title, loss_text = loss, withheld_text = withheld, back_button = back, trait_list = traits, bulk_unlearn_button = all, bulk_unlearn_price_text = price },
            title.At(12, 201, 240, 10), loss.At(110, 201, 142, 10, "loss"), list.At(8, 213, 254, 150),
            back.At(8, 366, 26, 23, "back_button"), withheld.At(40, 366, 220, 23, "withheld"), all.At(140, 366, 121, 23, "bulk_unlearn_button"),
        };
    });
}
