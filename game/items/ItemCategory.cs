namespace Vostle;

public enum ItemCategory
{
    NONE           = -1,
    REGULAR_POTION = 0,
    MULTI_POTION   = 1,
    SCROLL         = 2,
    SPECIAL_POTION = 3,
}
