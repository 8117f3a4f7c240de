/*
 * Names the states between which the bot's state machine switches.
 */
namespace Vostle;

public enum AIState
{
    HOME_WAIT  = 0,
    TRAVELLING = 1,
}
