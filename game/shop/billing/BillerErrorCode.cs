/*
 * How a sale ended: ProfileBiller takes NONE as success, anything else as failure.
 */
namespace Vostle;

public enum BillerErrorCode
{
    NONE               = 0,
    INSUFFICIENT_FUNDS = 1,
    UNKNOWN            = 2,
}
