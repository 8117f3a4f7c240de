/*
 * Tells kinds of blessing apart, whereas Blessing.id numbers the single instances.
 */
namespace Vostle;

public enum BlessingID
{
    GOLD  = 0,
    SPEED = 1,
}
