namespace Vostle;

public enum ItemSize
{
    NONE    = -1,
    SMALL   = 0,
    MEDIUM  = 1,
    LARGE   = 2,
    MEGA    = 3,
    LESSER  = 4,
    GREATER = 5,
}
