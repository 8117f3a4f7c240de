namespace Vostle;

public enum QuickSlotsMode
{
    NONE     = -1,
    REGULAR  = 0,
    SELECTOR = 1,
}
