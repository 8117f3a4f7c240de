namespace Vostle;

internal static partial class ProfileRepairs
{
    private const int max_quest_level = 5;

    /// <summary>
    /// A quest below its first level could never be claimed, and one that stands there twice would count twice. Today's quests are looked
    /// after by their system.
    /// </summary>
    [Repair]
    private static void MendQuests(VostleProfileData data)
    {
        foreach (var record in data.achievement_levels) record.level = Math.Clamp(record.level, 0, max_quest_level);
        data.achievement_levels =
            [.. data.achievement_levels.GroupBy(static record => record.name).Select(static records => records.MaxBy(static record => record.level)!)];
    }
}
