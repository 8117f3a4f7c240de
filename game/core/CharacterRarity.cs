/*
 * Ranks rarity upwards from COMMON at 0; NONE lies below, at -1.
 */
namespace Vostle;

public enum CharacterRarity
{
    NONE      = -1,
    COMMON    = 0,
    RARE      = 1,
    EPIC      = 2,
    LEGENDARY = 3,
    MASTER    = 4,
}
