/*
 * AdContext values are bits to combine and test with &, while PlayerType values exclude each
 * other.
 */
namespace Vostle;

[Flags]
public enum AdContext
{
    NONE        = 0,
    LOGIN       = 1,
    ANYWHERE    = 2,
    BOSS_DEFEAT = 4,
}

public enum PlayerType
{
    NONE        = -1,
    SPENDER     = 0,
    NON_SPENDER = 1,
}
