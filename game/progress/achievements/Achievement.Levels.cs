namespace Vostle;

public abstract partial class Achievement
{
    /// <summary>Their requirements only grow.</summary>
    public readonly List<AchievementLevelDef> levels = [];
    /// <summary>The number of levels that have been claimed.</summary>
    public int current_level_idx;

    /// <summary>None when every level has been claimed.</summary>
    public AchievementLevelDef? GetCurrentLevel() => GetLevel(current_level_idx);

    public AchievementLevelDef? GetPreviousLevel() => GetLevel(current_level_idx - 1);

    /// <summary>The first level above the metric.</summary>
    public AchievementLevelDef? GetNextLevel() => GetLevel(GetNextLevelIdx());

    /// <summary>The index of that level; -1 when the metric is past them all.</summary>
    public int GetNextLevelIdx()
    {
        long metric = GetMetric();
        for (int i = 0; i < levels.Count; i++)
            if (levels[i].requirement > metric) return i;
        return -1;
    }

    private AchievementLevelDef? GetLevel(int idx) => idx >= 0 && idx < levels.Count ? levels[idx] : null;

    public AchievementLevelDef GetMaxLevel() => levels[^1];

    public int GetMaxLevelIdx() => levels.Count - 1;

    public int GetCurrentLevelIdx() => current_level_idx;

    public AchievementRewards? GetRewards() => GetCurrentLevel()?.rewards;

    public bool IsDone() => current_level_idx > GetMaxLevelIdx();

    public void SetCurrentLevelIdx(int idx)
    {
        current_level_idx = idx;
        is_active = !IsDone();
    }

    public void IncrementLevel() => SetCurrentLevelIdx(current_level_idx + 1);
}

public sealed class AchievementLevelDef(long requirement, AchievementRewards rewards)
{
    public long requirement = requirement;
    public AchievementRewards rewards = rewards;
}

public sealed class AchievementRewards(long gold, long gems)
{
    public long gold = gold;
    public long gems = gems;

    public override string ToString() => $"{gold} gold, {gems} gems";
}
