namespace Vostle;

public enum InventorySort
{
    NONE       = -1,
    NEW        = 0,
    RARITY     = 1,
    RARITY_ASC = 2,
    LVL        = 3,
    VIT        = 4,
    STR        = 5,
    INT        = 6,
    SPD        = 7,
    FUS        = 8,
}
