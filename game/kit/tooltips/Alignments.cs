/*
 * Name the side of its subject where Tooltip puts the bubble; NONE and MIDDLE both centre it.
 */
namespace Vostle;

public enum HorizontalAlignment
{
    NONE   = -1,
    LEFT   = 0,
    MIDDLE = 1,
    RIGHT  = 2,
}

public enum VerticalAlignment
{
    NONE   = -1,
    TOP    = 0,
    MIDDLE = 1,
    BOTTOM = 2,
}
