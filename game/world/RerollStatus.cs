/*
 * Names the outcomes of a reroll, each with a fixed number.
 */
namespace Vostle;

public enum RerollStatus
{
    ROLL_SUCCESS    = 0,
    ROLL_FAIL       = 1,
    ROLL_DISALLOWED = 2,
    NONE            = 3,
}
