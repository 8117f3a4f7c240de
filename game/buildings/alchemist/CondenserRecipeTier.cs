/*
 * Grades condenser recipes; CondenserRecipeStore casts potion sizes to it.
 */
namespace Vostle;

public enum CondenserRecipeTier
{
    NONE   = -1,
    TIER_0 = 0,
    TIER_1 = 1,
    TIER_2 = 2,
}
