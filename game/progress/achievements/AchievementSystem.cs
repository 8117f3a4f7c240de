using Engine;

namespace Vostle;

/// <summary>All quests of the running game. It looks at one a frame, and tells once when a level is reached.</summary>
public sealed partial class AchievementSystem
{
    private const float rest_time = 1;

    private readonly OrderedDictionary<string, Achievement> active_achievements = [];
    private readonly AchievementImplFactory impl_factory = new();
    private VostleProfileModel profile;
    private WorldChunkIndex? requirement;

    public Action<Achievement>? on_achieve;

    /// <param name="coro_host">Lives as long as the game that is being played.</param>
    public void Init(Component coro_host)
    {
        profile = VostleUtil.GetProfile();
        foreach (var quest in EpicAchievements.Create(profile)) AddEpicAchievement(quest);
        DailyAchievements.Register(impl_factory);
        MendDailies();
        coro_host.Run(TestAchievements());
        coro_host.Run(KeepDailiesFresh());
    }

    /// <summary>The profile outlives the scene, and some quests listen to it.</summary>
    public void DeInit()
    {
        foreach (var quest in daily_achievements) quest.DeInit();
    }

    public void AddEpicAchievement(Achievement achievement)
    {
        Restore(achievement);
        active_achievements[achievement.id] = achievement;
    }

    /// <summary>What was reached before the game started is no news, but waits to be claimed.</summary>
    private void Restore(Achievement achievement)
    {
        achievement.SetCurrentLevelIdx(profile.GetHighestAchievementLevel(achievement.id));
        if (achievement.Condition()) achievement.is_active = false;
    }

    public List<Achievement> GetAchievements() => [.. active_achievements.Values];

    public bool IsAnyQuestAwaitingCollection()
    {
        for (int i = 0; i < active_achievements.Count; i++)
            if (active_achievements.GetAt(i).Value.Condition()) return true;
        foreach (var quest in daily_achievements)
            if (quest.Condition()) return true;
        return false;
    }

    /// <summary>The map that opens the quests: the first outpost.</summary>
    public WorldChunkIndex GetSystemUnlockRequirement() =>
        requirement ??= new(0, WorldSegmentDefStores.Get(WorldID.REGULAR)!.GetNextOutpostIdx(new(0, 0, WorldID.REGULAR)), WorldID.REGULAR);

    public bool HasUnlockedAchievements() => profile.data.furthest_outpost_reached_idx >= GetSystemUnlockRequirement();

    private IEnumerator<Wait> TestAchievements()
    {
        while (true)
        {
            bool is_any_active = false;
            for (int i = 0; i < active_achievements.Count; i++)
            {
                if (!Test(active_achievements.GetAt(i).Value)) continue;
                is_any_active = true;
                yield return Wait.Frame;
            }
            // The list may be another one after each frame.
            for (int i = 0; i < daily_achievements.Count; i++)
            {
                if (!Test(daily_achievements[i])) continue;
                is_any_active = true;
                yield return Wait.Frame;
            }
            if (!is_any_active) yield return Wait.RealSeconds(rest_time);
        }
    }

    /// <summary>Looks at one quest. False when there was nothing to look at.</summary>
    private bool Test(Achievement quest)
    {
        if (!quest.is_active || !quest.is_enabled) return false;
        if (quest.Condition())
        {
            on_achieve.Raise(quest);
            quest.is_active = false;
        }
        return true;
    }

    /// <summary>Writes all levels into the log, for whoever balances the rewards.</summary>
    public void Print()
    {
        var quests = GetAchievements();
        foreach (var quest in quests)
        {
            string rows = string.Concat(quest.levels.Select(static level => $"|{level.requirement}|{level.rewards}|\n"));
            Log.Info($"# {quest.id}\n| requirements | rewards |\n|---|---|\n{rows}");
        }
        Log.Info($"Total gems: {quests.Sum(static quest => quest.levels.Sum(static level => level.rewards.gems))}");
    }
}
