/*
 * Puts three creature boxes and a reset product for each into the catalog. ResetBoxes starts a new
 * round: it renews the seed, empties the three histories, stamps the time and saves, and only then
 * rebuilds the products and raises the event. AddOrReplaceBoxes can also run alone; it rebuilds
 * the products around the saved histories and leaves those as they are.
 */
using Engine;
using Category = Vostle.VostleProductCategory;

namespace Vostle;

/// <summary>The monster boxes of the week. What they have given is saved, so that they go on where they stood.</summary>
public sealed partial class QVIAPCatalogHost
{
    public void ResetBoxes()
    {
        ResetGachaSeed();
        foreach (var history in (List<GachaHistoryEntry>[])[shop_state.high_box_history, shop_state.medium_box_history, shop_state.low_box_history])
            history.Clear();
        // Ends the state in which IsTimeToResetBoxes answers yes because the stored time is
        // negative.
        shop_state.last_box_reset_time = GetResetTime();
        shop_state.Save();
        AddOrReplaceBoxes();
        on_reset_boxes.Raise();
        Input.GiveTimeToSee();
    }

    public void ResetGachaSeed() => shop_state.ResetGachaSeed();

    public void AddOrReplaceBoxes()
    {
        catalog_model.RemoveProductsByCategory(Category.creature_boxes);
        catalog_model.RemoveProductsByCategory(Category.creature_box_resets);
        (string id, Gachapon box, CharacterRarity bonus, List<GachaHistoryEntry> history)[] boxes =
        [
            ("creature_box_low",    CreatureGachaFactory.CreateBox(5, 7, 3, 0, 0),  CharacterRarity.EPIC,      shop_state.low_box_history),
            ("creature_box_medium", CreatureGachaFactory.CreateBox(0, 8, 8, 3, 1),  CharacterRarity.LEGENDARY, shop_state.medium_box_history),
            ("creature_box_high",   CreatureGachaFactory.CreateBox(0, 0, 10, 7, 3), CharacterRarity.MASTER,    shop_state.high_box_history),
        ];
        // Each product works on the saved history list itself, the one that ResetBoxes empties in
        // place.
        foreach (var (id, box, bonus, history) in boxes)
            catalog_model.AddProduct(product_factory.CreateCreatureBoxProduct(id, Category.creature_boxes, box, bonus, new(shop_state, history)));
        foreach (var (id, box, _, _) in boxes)
            catalog_model.AddProduct(product_factory.CreateCreatureBoxResetProduct(id + "_reset", Category.creature_box_resets, box, id));
    }
}
