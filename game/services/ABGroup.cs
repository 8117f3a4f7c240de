/*
 * Numbers the groups, since ABRunner casts them to int and back.
 */
namespace Vostle;

public enum ABGroup
{
    NONE = -1,
    A    = 0,
    B    = 1,
    C    = 2,
}
