/*
 * Names what may be sold automatically, with -1 for nothing.
 */
namespace Vostle;

public enum AutoSellType
{
    NONE      = -1,
    LEARNABLE = 0,
    ANY       = 1,
}
