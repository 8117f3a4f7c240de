/*
 * Levels a trait by handing over other monsters from the inventory. A press on the level button
 * reads the price of the next level, turns its conditions into inventory filters and opens the
 * inventory scene. Once enough monsters are chosen, the profile augments the trait and the player
 * returns to the character's info scene.
 */
namespace Vostle;

/// <summary>The way to a trait's next level, which is paid with other monsters.</summary>
public partial class TraitListItem
{
    /// <summary>
    /// Conditions add up, and one that is unset (NONE or 0) adds no filter, so a price without
    /// conditions gives an empty list.
    /// </summary>
    private static List<InventoryFilterParams> LevelPriceToInventoryFilter(TraitLevelPrice price)
    {
        List<InventoryFilterParams> filters = [];
        if (price.rarity != CharacterRarity.NONE) Add(InventoryFilterID.MIN_RARITY, (int)price.rarity);
        if (price.min_level > 0) Add(InventoryFilterID.MIN_LEVEL, price.min_level);
        if (price.required_trait != TraitID.NONE) Add(InventoryFilterID.HAS_TRAIT, (int)price.required_trait);
        return filters;

        void Add(InventoryFilterID id, int param) => filters.Add(new(id, param, 0, false));
    }

    /// <summary>
    /// A minimum level takes precedence over a required trait in this text.
    /// </summary>
    private static string GetCost(TraitLevelPrice price) =>
        Inventory.GetCost(price.quantity, price.rarity)
        + (price.min_level > 0 ? $"\nfrom LVL {price.min_level}" : price.required_trait != TraitID.NONE ? "\nwith this trait" : "");

    private void OnLevelButton(PartyID party_id, Action? on_back)
    {
        if (trait == null) return;
        // The lambdas below run after the scene has changed, so they hold on to these values
        // instead of reading the row's fields.
        var (subject, levelled, price) = (character, trait, trait.GetPriceOfNextLevel());
        if (!level_button.Interactable)
        {
            LockTracker.Tell(GetCost(price), level_button);
            return;
        }
        List<InventoryFilterParams> filters =
        [
            new(InventoryFilterID.UNEQUIPPED), new(InventoryFilterID.UNLOCKED), new(InventoryFilterID.NOT_FUSING),
            .. LevelPriceToInventoryFilter(price),
        ];
        // With a quantity of 3, the first test accepts any monster while fewer than 3 are chosen,
        // then just those already chosen. The second holds at exactly 3.
        work_area.GoToInventoryScene(filters, "trait_level", [subject.id], price.quantity, chosen =>
        {
            VostleUtil.GetProfile().AugmentTrait(subject.id, levelled, chosen);
            Back();
        }, Back, (item, chosen) => chosen.Count < price.quantity || chosen.Contains(item), chosen => chosen.Count == price.quantity);

        void Back() => work_area.GoToCharacterInfoScene(subject, party_id, on_back!);
    }
}
