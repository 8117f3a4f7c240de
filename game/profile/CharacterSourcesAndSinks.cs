namespace Vostle;

public enum CharacterSourcesAndSinks
{
    NONE             = -1,
    DROP             = 0,
    REROLL           = 1,
    OFFLINE_PROGRESS = 2,
    IAP              = 3,
    GACHA            = 4,
    GACHA_REROLL     = 5,
    CODE             = 6,
    TOWER_BEAT       = 7,
    TOWER_WHEEL      = 8,
    AD_MILESTONE     = 9,
    STARTER          = 10,
    AETHER_BEAT      = 11,
    AETHER_PACK      = 12,
    AETHER_REROLL    = 13,
    ALCHEMIST        = 14,
    CONSUMPTION      = 15,
    REROLL_SUCCESS   = 16,
    SELL             = 17,
    LEARN_TRAIT      = 18,
    LEVEL_TRAIT      = 19,
    LEVEL_CHARACTER  = 20,
    TRIBUTE          = 21,
}
