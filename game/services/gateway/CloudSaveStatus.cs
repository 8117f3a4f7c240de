/*
 * Tells how the last cloud backup ended, or why none runs.
 */
namespace Vostle;

public enum CloudSaveStatus
{
    NONE     = -1,
    OFF      = 0,
    CONFLICT = 1,
    GOOD     = 2,
    ERROR    = 3,
}
