/*
 * Whether the party takes new outposts or turns back before them; players read FARM as "HOLD".
 */
namespace Vostle;

public enum TravelMode
{
    NONE = -1,
    PUSH = 0,
    FARM = 1,
}
