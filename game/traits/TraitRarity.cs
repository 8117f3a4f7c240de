/*
 * Grades traits by rarity; NONE is numbered after RARE, not before COMMON.
 */
namespace Vostle;

public enum TraitRarity
{
    COMMON   = 0,
    UNCOMMON = 1,
    RARE     = 2,
    NONE     = 3,
}
