/*
 * Numbers the kinds and qualities of quests, with -1 for none.
 */
namespace Vostle;

public enum AchievementType
{
    NONE  = -1,
    DAILY = 0,
    EPIC  = 1,
    EVENT = 2,
}

public enum AchievementQuality
{
    NONE    = -1,
    NORMAL  = 0,
    SPECIAL = 1,
}
