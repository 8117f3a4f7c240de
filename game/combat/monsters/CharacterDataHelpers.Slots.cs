/*
 * Decides how many traits a monster has room for. Dummies are settled first, then the accursed
 * tribe, whose room grows with fusion by a table; the others go by rarity, with one more slot for
 * epics and above at the highest fusion level.
 */
using static Vostle.CharacterPersonality;

namespace Vostle;

public static partial class CharacterDataHelpers
{
    /// <summary>A dummy doesn't fight; it stands in for other monsters wherever some are asked for.</summary>
    public static bool IsDummy(CharacterPersonality personality) => personality is >= LESSER_DUMMY_COMMON and <= GREATER_DUMMY_MASTER;

    /// <summary>How many traits a monster has room for.</summary>
    public static int GetDesiredNumSlots(CharacterDef def, int fusion_level)
    {
        // Relies on the enum's order, in which the greater dummies follow the lesser ones.
        if (IsDummy(def.personality)) return def.personality >= GREATER_DUMMY_COMMON ? 1 : 0;
        if (def.tribe == CharacterTribe.ACCURSED) return GetAccursedNumSlots(def.rarity, fusion_level);

        int bonus = fusion_level >= CharacterInstance.max_fusion_level ? 1 : 0;
        return def.rarity switch
        {
            CharacterRarity.COMMON => 1,
            CharacterRarity.RARE => 2,
            CharacterRarity.EPIC => 3 + bonus,
            CharacterRarity.LEGENDARY => 5 + bonus,
            CharacterRarity.MASTER => 6 + bonus,
            _ => 0,
        };
    }

    private static int GetAccursedNumSlots(CharacterRarity rarity, int fusion_level)
    {
        // Indexed by fusion level, from 0 to 4: an epic at level 2 has 3 slots.
        int[] slots = rarity switch
        {
            CharacterRarity.COMMON => [1, 1, 1, 1, 1],
            CharacterRarity.RARE => [2, 2, 2, 2, 2],
            CharacterRarity.EPIC => [1, 2, 3, 4, 5],
            CharacterRarity.LEGENDARY => [1, 3, 4, 6, 7],
            CharacterRarity.MASTER => [1, 3, 5, 7, 8],
            _ => [],
        };
        // Gives 0 instead of throwing for a level outside the row or a rarity without one.
        return slots.ElementAtOrDefault(fusion_level);
    }
}
