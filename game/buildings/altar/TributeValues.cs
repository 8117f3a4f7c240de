/*
 * Names the effects and brackets of tributes.
 */
namespace Vostle;

public enum TributeEffectID
{
    NONE         = -1,
    ATTACK       = 0,
    DEF          = 1,
    CRIT_DMG     = 2,
    ATTACK_SPEED = 3,
}

/// <summary>
/// TIER_0 to TIER_4 index the multiplier rows in TributeDef, so they must stay 0 to 4.
/// </summary>
public enum TributeBracket
{
    NONE   = -1,
    TIER_0 = 0,
    TIER_1 = 1,
    TIER_2 = 2,
    TIER_3 = 3,
    TIER_4 = 4,
}
