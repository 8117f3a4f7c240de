/*
 * Tells physical from magical damage; NONE, at -1, marks that no type is set.
 */
namespace Vostle;

public enum DamageType
{
    NONE     = -1,
    PHYSICAL = 0,
    MAGICAL  = 1,
}
