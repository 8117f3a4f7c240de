namespace Vostle;

public enum CurrencyID
{
    NONE        = -1,
    GOLD        = 0,
    GEMS        = 1,
    TOWER_KEYS  = 2,
    RED_TICKETS = 3,
    AETHER_KEYS = 4,
}
