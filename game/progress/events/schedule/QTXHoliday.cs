/*
 * Numbers six holidays from 0 to 5 in calendar order.
 */
namespace Vostle;

public enum QTXHoliday
{
    VALENTINES   = 0,
    EASTER       = 1,
    INDEPENDENCE = 2,
    HALLOWEEN    = 3,
    THANKSGIVING = 4,
    CHRISTMAS    = 5,
}
