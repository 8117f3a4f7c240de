using static Vostle.ItemType;

namespace Vostle;

/// <summary>What a kind may drop beside gold follows from its rarity. The order of the rows decides which item a seeded roll gives.</summary>
static class CharacterLoot
{
    private static readonly LootTableEntry[]
        none    = [],
        small   = Rows(ItemDroprate.LOW,        SMALL_HP_POTION,  SMALL_ATK_SPEED_POTION, SMALL_ATK_POTION,        SMALL_DEF_POTION,  SMALL_AVOID_POTION),
        medium  = Rows(ItemDroprate.LOW_MEDIUM, MEDIUM_HP_POTION, MEDIUM_ATK_POTION,      MEDIUM_ATK_SPEED_POTION, MEDIUM_DEF_POTION, MEDIUM_AVOID_POTION),
        large   = Rows(ItemDroprate.HIGH,       LARGE_HP_POTION,  LARGE_ATK_POTION,       LARGE_ATK_SPEED_POTION,  LARGE_DEF_POTION,  LARGE_AVOID_POTION),
        holiday = Rows(ItemDroprate.ALWAYS,     REVIVE,           LARGE_DEF_POTION,       GREATER_BANISH_SCROLL,   GREATER_STUN_SCROLL);

    public static IReadOnlyList<LootTableEntry> Of(CharacterRarity rarity, CharacterTribe tribe, CharacterClass @class, GoldDrop gold_drop)
    {
        bool is_dummy = @class == CharacterClass.NONE;
        if (is_dummy || gold_drop != GoldDrop.AUTO) return none;
        if (tribe == CharacterTribe.NONE) return holiday;
        return rarity switch
        {
            CharacterRarity.RARE or CharacterRarity.EPIC => small,
            CharacterRarity.LEGENDARY or CharacterRarity.MASTER => medium,
            CharacterRarity.NONE => large,
            _ => none,
        };
    }

    private static LootTableEntry[] Rows(ItemDroprate droprate, params ItemType[] items) =>
        [.. items.Select(item => new LootTableEntry(item, droprate))];
}
