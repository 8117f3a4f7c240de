namespace Vostle;

[Flags]
public enum InventoryFilterID
{
    NONE             = 0,
    UNEQUIPPED       = 1,
    COMMON           = 2,
    RARE             = 4,
    EPIC             = 8,
    LEGENDARY        = 16,
    DEAD             = 32,
    ENRICHING        = 64,
    MIN_LEVEL        = 128,
    HAS_TRAIT        = 256,
    MASTER           = 512,
    MIN_RARITY       = 1024,
    UNLOCKED         = 2048,
    LOCKED           = 4096,
    EQUIPPED         = 8192,
    LOOKALIKE        = 16384,
    MAX_FUSION       = 32768,
    EQUIPPABLE       = 65536,
    NOT_FUSING       = 131072,
    FULFILLS_TRIBUTE = 262144,
}
