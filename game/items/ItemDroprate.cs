namespace Vostle;

public enum ItemDroprate
{
    NONE        = -1,
    ALWAYS      = 0,
    HIGH_HIGH   = 1,
    HIGH        = 2,
    MEDIUM_HIGH = 3,
    MEDIUM      = 4,
    LOW_MEDIUM  = 5,
    LOW         = 6,
    LOW_LOW     = 7,
    AUTO        = 8,
}
