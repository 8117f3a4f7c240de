/*
 * Numbers the wheel's prizes: a key, a lesser and a greater dummy for each of four rarities, and
 * small and large gold and gems.
 */
namespace Vostle;

public enum PrizeID
{
    KEY                     = 0,
    LESSER_DUMMY_RARE       = 1,
    GREATER_DUMMY_RARE      = 2,
    LESSER_DUMMY_EPIC       = 3,
    GREATER_DUMMY_EPIC      = 4,
    LESSER_DUMMY_LEGENDARY  = 5,
    GREATER_DUMMY_LEGENDARY = 6,
    LESSER_DUMMY_MASTER     = 7,
    GREATER_DUMMY_MASTER    = 8,
    SMALL_GOLD              = 9,
    SMALL_GEM               = 10,
    LARGE_GOLD              = 11,
    LARGE_GEM               = 12,
}
