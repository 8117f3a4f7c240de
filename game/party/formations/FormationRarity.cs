/*
 * Orders the rarities; 0 to 3 are rows of FormationDefStore's multipliers.
 */
namespace Vostle;

public enum FormationRarity
{
    NONE      = -1,
    COMMON    = 0,
    RARE      = 1,
    EPIC      = 2,
    LEGENDARY = 3,
}
