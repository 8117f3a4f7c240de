/*
 * Puts together the scene in which TraitListScene and TraitList work on the same list, and wires
 * both to its title, buttons and row templates.
 */
using Engine;

namespace Vostle;

/// <summary>A list of traits, one of which is chosen.</summary>
[Content]
public static class TraitSceneTemplate
{
    public static void Register() => Templates.Register("trait_scene", static () =>
    {
        var (title, price, list) = (Text.Title(), Text.Ringed(), Lists.Down(2));
        var (back, all) = (Buttons.Back(), Buttons.Stop("Forget all", Icon.Gems, price));
        // The container has to be the list's content and nothing wider, as TraitList.Init destroys
        // all its children before it adds rows. The list is 254 wide below, the same as a row.
        var traits = new TraitList { item_fab = Templates.Get("trait_row"), empty_slot_fab = Templates.Get("trait_row_empty"), container = list.Content! };
        return new("")
        {
            Rectangle.Fill(), new FabScene(), traits,
            new TraitListScene { title = title, back_button = back, trait_list = traits, bulk_unlearn_button = all, bulk_unlearn_price_text = price },
            title.At(12, 201, 240, 10), list.At(8, 213, 254, 150),
            back.At(8, 366, 26, 23, "back_button"), all.At(140, 366, 121, 23, "bulk_unlearn_button"),
        };
    });
}
