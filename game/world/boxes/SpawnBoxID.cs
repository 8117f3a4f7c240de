namespace Vostle;

public enum SpawnBoxID
{
    NONE      = -1,
    STARTER   = 0,
    REGULAR   = 1,
    LEGENDARY = 2,
    MASTER    = 3,
}
