/*
 * Names what a machine's page can show. Powers of two let OFFLINE join another state: the
 * condenser's PENDING | OFFLINE is 2 + 32.
 */
namespace Vostle;

[Flags]
public enum TransformerViewState
{
    NONE     = 0,
    IDLE     = 1,
    PENDING  = 2,
    COOLDOWN = 4,
    OFFLINE  = 8,
}

[Flags]
public enum CondenserViewState
{
    NONE      = 0,
    IDLE      = 1,
    PENDING   = 2,
    PENDING_0 = 4,
    PENDING_1 = 8,
    COOLDOWN  = 16,
    OFFLINE   = 32,
}

[Flags]
public enum RarifierViewState
{
    NONE     = -1,
    IDLE     = 1,
    PENDING  = 2,
    COOLDOWN = 4,
    OFFLINE  = 8,
}
