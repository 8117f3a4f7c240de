/*
 * Lists the milestones in the order in which they are claimed. AdBoostSystem walks the table by
 * position, and the profile saves the position of the last one claimed, so a row that is inserted,
 * removed or moved changes what existing players have reached. ProfileRepairs clamps the saved
 * position to the length of the table.
 */
using static Vostle.AdMilestoneEffectID;
using static Vostle.CharacterPersonality;
using static Vostle.CharacterRarity;

namespace Vostle;

internal static class AdMilestoneRows
{
    /// <summary>
    /// The columns are id, videos, effect, param_0 and param_1. Videos count from the milestone
    /// before: the first four rows are reached at 2, 5, 10 and 16 videos in all, so at 13 the
    /// fourth stands at (13 - 10) / 6 = 0.5. For an attack param_1 is a factor, 1.03 being 3% more;
    /// for resistance it is the share spared, 0.03 being 3%. Rows of the same rarity multiply: EPIC
    /// ends at 1.05 * 1.1 = 1.155 for attack and 1 - 0.95 * 0.9 = 0.145 for resistance.
    /// </summary>
    public static readonly AdMilestone[] all =
    [
        new( 0,  2, GEMS,          5,                               0),
        new( 1,  3, RARITY_ATK,    (int)COMMON,                     1.03f),
        new( 2,  5, RARITY_RESIST, (int)COMMON,                     0.03f),
        new( 3,  6, GEMS,          10,                              0),
        new( 4,  8, DUMMY,         (int)GREATER_DUMMY_RARE,         1),
        new( 5, 10, RARITY_ATK,    (int)RARE,                       1.05f),
        new( 6, 12, RARITY_RESIST, (int)RARE,                       0.05f),
        new( 7, 13, GEMS,          15,                              0),
        new( 8, 14, DUMMY,         (int)GREATER_DUMMY_EPIC,         1),
        new( 9, 15, RARITY_ATK,    (int)EPIC,                       1.05f),
        new(10, 20, RARITY_RESIST, (int)EPIC,                       0.05f),
        new(11, 20, GEMS,          20,                              0),
        new(12, 30, DUMMY,         (int)GREATER_DUMMY_LEGENDARY,    1),
        new(13, 30, RARITY_ATK,    (int)LEGENDARY,                  1.05f),
        new(14, 30, RARITY_RESIST, (int)LEGENDARY,                  0.05f),
        new(15, 20, GEMS,          20,                              0),
        new(16, 40, DUMMY,         (int)GREATER_DUMMY_MASTER,       1),
        new(17, 40, RARITY_ATK,    (int)MASTER,                     1.05f),
        new(18, 40, RARITY_RESIST, (int)MASTER,                     0.05f),
        new(19, 20, GEMS,          30,                              0),
        new(20, 50, DUMMY,         (int)GREATER_DUMMY_EPIC,         2),
        new(21, 50, RARITY_ATK,    (int)EPIC,                       1.1f),
        new(22, 50, RARITY_RESIST, (int)EPIC,                       0.1f),
        new(23, 20, GEMS,          35,                              0),
        new(24, 50, DUMMY,         (int)GREATER_DUMMY_LEGENDARY,    2),
        new(25, 50, RARITY_ATK,    (int)LEGENDARY,                  1.1f),
        new(26, 50, RARITY_RESIST, (int)LEGENDARY,                  0.1f),
        new(27, 20, GEMS,          40,                              0),
        new(28, 50, DUMMY,         (int)GREATER_DUMMY_MASTER,       2),
        new(29, 50, RARITY_ATK,    (int)MASTER,                     1.1f),
        new(30, 50, RARITY_RESIST, (int)MASTER,                     0.1f),
        new(31, 20, GEMS,          50,                              0),
    ];
}
