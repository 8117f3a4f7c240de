/*
 * Numbers the effects; 0 to 3 are columns of FormationDefStore's multipliers.
 */
namespace Vostle;

public enum FormationEffectID
{
    NONE         = -1,
    ATTACK       = 0,
    DEF          = 1,
    CRIT_DMG     = 2,
    ATTACK_SPEED = 3,
}
