/*
 * Marks a stock record: InventoryResolver sells only what is AVAILABLE, the value an unset field
 * has.
 */
namespace Vostle;

public enum ProductStatus
{
    NONE        = -1,
    AVAILABLE   = 0,
    UNAVAILABLE = 1,
}
