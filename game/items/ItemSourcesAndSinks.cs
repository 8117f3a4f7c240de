namespace Vostle;

public enum ItemSourcesAndSinks
{
    NONE       = -1,
    DROP       = 0,
    IAP        = 1,
    APOTHECARY = 2,
    CODE       = 3,
    ALCHEMIST  = 4,
}
