/*
 * Maps each rarity to its numbers: stat power, prices, the chance of starting traits and the
 * inventory filter. The switches give zero or NONE for a rarity they don't list.
 */
using static Vostle.CharacterRarity;

namespace Vostle;

public static partial class CharacterDataHelpers
{
    /// <summary>
    /// Multiplies both the base stats of a new monster and its growth per level, so it weighs on
    /// every level.
    /// </summary>
    public static int ToPowerMulti(CharacterRarity rarity) => rarity == NONE ? 5 : (int)rarity + 1;

    public static long GetBaseLearnPrice(CharacterRarity rarity) => rarity switch
    {
        COMMON => 10_000,
        RARE => 100_000,
        EPIC => 1_000_000,
        LEGENDARY => 10_000_000,
        MASTER => 1_000_000_000,
        _ => 0,
    };

    /// <summary>
    /// Rolled once per slot when starting traits are drawn: an unfused epic with 3 slots gets 1.2
    /// traits on average at most, as a pick can still fail.
    /// </summary>
    public static float GetSlotFillProbability(CharacterRarity rarity) => rarity switch
    {
        COMMON or RARE => 0.5f,
        EPIC or LEGENDARY or MASTER => 0.4f,
        _ => 0,
    };

    /// <summary>In gems.</summary>
    public static int GetRerollPrice(CharacterRarity rarity) => rarity switch
    {
        COMMON => 5,
        RARE => 10,
        EPIC or LEGENDARY or MASTER => 50,
        _ => 0,
    };

    public static InventoryFilterID ToInventoryFilterID(CharacterRarity rarity) => rarity switch
    {
        COMMON => InventoryFilterID.COMMON,
        RARE => InventoryFilterID.RARE,
        EPIC => InventoryFilterID.EPIC,
        LEGENDARY => InventoryFilterID.LEGENDARY,
        MASTER => InventoryFilterID.MASTER,
        _ => InventoryFilterID.NONE,
    };
}
