/*
 * Kinds of milestone reward, whose member names also end the text keys that AdMilestone looks up.
 */
namespace Vostle;

public enum AdMilestoneEffectID
{
    RARITY_ATK    = 0,
    RARITY_RESIST = 1,
    DUMMY         = 2,
    GEMS          = 3,
}
