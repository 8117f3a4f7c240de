namespace Vostle;

public enum WorldID
{
    NONE          = -1,
    REGULAR       = 0,
    TOWER         = 1,
    DARK_CARNIVAL = 2,
    PIRATES_COVE  = 3,
    BIZARRO_WORLD = 4,
    DREAMWORLD_II = 5,
}
