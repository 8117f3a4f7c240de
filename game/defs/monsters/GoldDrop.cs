namespace Vostle;

public enum GoldDrop
{
    SPECIAL = -3, // as a legendary kind a hundred maps further on
    AUTO    = -2, // from the kind's rarity, boss flag and map
    NONE    = -1, // a special monster leaves it to its kind
    _0      = 0, // any number from 0 up is the amount itself
}
