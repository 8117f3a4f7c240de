/*
 * Names the looks of a counter place; NONE is never computed, so the first sync always differs
 * from it and draws.
 */
namespace Vostle;

public enum AlertState
{
    NONE    = -1,
    COOKING = 0,
    DONE    = 1,
    OFFLINE = 2,
}
