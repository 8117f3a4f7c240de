namespace Vostle;

public sealed partial class VostleProfileModel
{
    private bool IsBagFull() => GetTotalNumCharactersInBag() >= GetMaxNumCharacters();

    /// <summary>Party members take no room, captures waiting for a reroll do.</summary>
    public int GetTotalNumCharactersInBag()
    {
        int count = data.reroll_inventory.Count;
        // The play screen asks ten times a second, so it must leave no garbage.
        foreach (var character in data.character_inventory)
            if (!IsInAnyParty(character.id)) count++;
        return count;
    }

    public int GetMaxNumCharacters()
    {
        int room = GetBuildingLevel(BuildingID.BARRACKS) switch { < 1 => 20, < 4 => 25, < 9 => 30, _ => 40 };
        for (int level = 1; level <= data.inventory_expander_level; level++)
            room += InventoryExpanderHelpers.GetExtraSlotsForLevel(level);
        int depth = data.mono_furthest_map_reached_idx.depth_idx;
        return room + depth switch { < 1 => 0, 1 => 3, 2 => 6, _ => 10 + depth - 3 };
    }

    /// <summary>How many monsters may be captured while the player is away.</summary>
    public int GetMaxNumAwayCharacters() =>
        GetBuildingLevel(BuildingID.BARRACKS) switch { < 2 => 2, < 5 => 3, < 8 => 4, _ => 6 };

    public bool CanAffordNextInventoryExpanderLevel() =>
        !InventoryExpanderHelpers.IsMaxLevel(data.inventory_expander_level)
        && data.gems >= InventoryExpanderHelpers.GetPrice(data.inventory_expander_level + 1);

    public void BuyNextInventoryExpanderLevel()
    {
        if (!CanAffordNextInventoryExpanderLevel()) return;
        int level = data.inventory_expander_level + 1, price = InventoryExpanderHelpers.GetPrice(level);
        AddGems(-price, SourcesAndSinks.INVENTORY_EXPANDER);
        VostleAnalytics.BuyInventoryExpander(level, price);
        data.inventory_expander_level = level;
        SaveLocal();
    }
}
