namespace Vostle;

/// <summary>Something to reach, level by level: its metric has to grow to what the current level requires.</summary>
public abstract partial class Achievement(string id)
{
    public string id = id;
    public AchievementType type;
    public AchievementQuality quality;
    /// <summary>False from the moment in which the current level was announced, until it is claimed.</summary>
    public bool is_active = true;
    public bool is_enabled = true;
    /// <summary>Whether the quest shows a bar that fills.</summary>
    public bool is_incremental = true;

    public abstract long GetMetric();

    /// <summary>Whether the current level waits to be claimed.</summary>
    public virtual bool Condition() => GetCurrentLevel() is { } level && GetMetric() >= level.requirement;

    /// <summary>How far the quest is from the last level to the current one. Not bounded: what is far beyond it comes first in a list.</summary>
    public virtual float GetProgress()
    {
        if (GetCurrentLevel() is not { } level) return 0;
        long start = GetPreviousLevel()?.requirement ?? 0;
        return (float)(GetMetric() - start) / (level.requirement - start);
    }

    /// <summary>False when there is nothing to claim, as for the second of two quick taps, or for a quest of yesterday that is still on the screen.</summary>
    public bool Claim(VostleProfileModel profile)
    {
        if (!is_enabled || !Condition()) return false;
        Payout(profile);
        IncrementLevel();
        profile.SetHighestAchievementLevel(id, current_level_idx);
        return true;
    }

    protected internal virtual void Payout(VostleProfileModel profile)
    {
        var rewards = GetRewards()!;
        if (rewards.gold > 0) profile.AddGold(rewards.gold, SourcesAndSinks.ACHIEVEMENT);
        if (rewards.gems > 0) profile.AddGems(rewards.gems, SourcesAndSinks.ACHIEVEMENT);
    }
}
