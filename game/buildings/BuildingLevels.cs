namespace Vostle;

// What each level of a building brings, counted from 0: a building has it when its level is greater than the value.

public enum BarracksLevels
{
    EXTRA_SLOTS_0          = 0,
    MORE_OFFLINE_SLOTS_0   = 1,
    ALLOW_LEGENDARY_SPAWNS = 2,
    EXTRA_SLOTS_1          = 3,
    MORE_OFFLINE_SLOTS_1   = 4,
    SECOND_PARTY           = 5,
    ALLOW_MASTER_SPAWNS    = 6,
    MORE_OFFLINE_SLOTS_2   = 7,
    EXTRA_SLOTS_2          = 8,
    MORE_OFFLINE_TIME      = 9,
}

public enum AltarLevels
{
    TIER_0_TRIBUTES         = 0,
    TIER_1_TRIBUTES         = 1,
    INCREASE_DEFENSIVE_0    = 2,
    TIER_2_TRIBUTES         = 3,
    MORE_TAP_SPEED_LEVELS_0 = 4,
    INCREASE_OFFENSIVE_0    = 5,
    TIER_3_TRIBUTES         = 6,
    INCREASE_DEFENSIVE_1    = 7,
    INCREASE_OFFENSIVE_1    = 8,
    TIER_4_TRIBUTES         = 9,
}

public enum ApothecaryLevels
{
    MAKE_MEDIUM_POTIONS_0     = 0,
    MAKE_MEDIUM_POTIONS_1     = 1,
    MAKE_LESSER_SCROLLS_0     = 2,
    MAKE_LARGE_POTIONS_0      = 3,
    INCREASE_POTION_EFFECTS_0 = 4,
    MAKE_LARGE_POTIONS_1      = 5,
    MAKE_GREATER_SCROLLS_0    = 6,
    INCREASE_POTION_EFFECTS_1 = 7,
    MAKE_GREATER_SCROLLS_1    = 8,
    MAKE_LARGE_POTIONS_2      = 9,
}

public enum MerchantLevels
{
    SELL_CHARACTERS     = 0,
    MORE_STICKER_GOLD_0 = 1,
    MORE_DROPPED_GOLD_0 = 2,
    MORE_SELLING_GOLD_0 = 3,
    UNLOCK_AUTO_SELLER  = 4,
    MORE_OFFLINE_GOLD_0 = 5,
    MORE_STICKER_GOLD_1 = 6,
    MORE_DROPPED_GOLD_1 = 7,
    MORE_SELLING_GOLD_1 = 8,
    MORE_OFFLINE_GOLD_1 = 9,
}

public enum SecretLabLevels
{
    EPIC_FUSION_0      = 0,
    EPIC_FUSION_1      = 1,
    EPIC_FUSION_2      = 2,
    LEGENDARY_FUSION_0 = 3,
    LEGENDARY_FUSION_1 = 4,
    LEGENDARY_FUSION_2 = 5,
    MASTER_FUSION_0    = 6,
    MASTER_FUSION_1    = 7,
    MASTER_FUSION_2    = 8,
    MASTER_FUSION_3    = 9,
}

public enum AlchemistLevels
{
    TRANSFORMER_0    = 0,
    CONDENSER_0      = 1,
    TRANSFORMER_1    = 2,
    CONDENSER_1      = 3,
    RARIFIER_0       = 4,
    TRANSFORMER_ODDS = 5,
    RARIFIER_1       = 6,
    REDUCE_COOLDOWNS = 7,
    RARIFIER_2       = 8,
    RARIFIER_3       = 9,
}
