namespace Vostle;

public enum BuildingID
{
    NONE       = -1,
    BARRACKS   = 0,
    ALTAR      = 1,
    APOTHECARY = 2,
    MERCHANT   = 3,
    SECRET_LAB = 4,
    ALCHEMIST  = 5,
}
