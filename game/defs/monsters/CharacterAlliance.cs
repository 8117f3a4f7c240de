namespace Vostle;

/// <summary>The event world whose roster a kind belongs to; worlds are matched by these names.</summary>
public enum CharacterAlliance
{
    NONE          = -1,
    DARK_CARNIVAL = 0,
    PIRATES_COVE  = 1,
    BIZARRO_WORLD = 2,
    DREAMWORLD_II = 3,
}
