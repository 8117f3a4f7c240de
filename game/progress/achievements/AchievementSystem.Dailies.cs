using Engine;

namespace Vostle;

/// <summary>Three quests a day, and a present for whoever has done them all.</summary>
public sealed partial class AchievementSystem
{
    private const int num_dailies = 3, attempts = 1000, least_gems = 3, most_gems = 10;
    private const float time_between_looks = 0.5f;

    private readonly List<DailyAchievement> daily_achievements = [];

    public int max_meta_daily_streak = 7;

    private VostleProfileData Data => profile.data;

    /// <summary>The current quests. Every change makes new objects, so a screen compares them with those it shows.</summary>
    public IReadOnlyList<DailyAchievement> GetDailies() => daily_achievements;

    /// <summary>Replaces saved quests that the game can't ask any more, so that there are three again.</summary>
    private void MendDailies()
    {
        var kinds = impl_factory.GetKeys();
        Data.daily_achievement_defs = [.. Data.daily_achievement_defs.Where(def => kinds.Remove(def.name)).Take(num_dailies)];
        SyncDailyImpls();
        if (Data.next_daily_refresh_time <= 0) return;
        while (Data.daily_achievement_defs.Count < num_dailies) GenerateDaily(Data.daily_achievement_defs.Count, "");
    }

    private void SyncDailyImpls()
    {
        DeInit();
        daily_achievements.Clear();
        foreach (var def in Data.daily_achievement_defs) AddDailyAchievement(def);
    }

    private void AddDailyAchievement(DailyAchievementDef def)
    {
        if (impl_factory.Create(def) is not { } quest) return;
        Restore(quest);
        daily_achievements.Add(quest);
    }

    private IEnumerator<Wait> KeepDailiesFresh()
    {
        while (true)
        {
            RefreshDailies();
            yield return Wait.RealSeconds(time_between_looks);
        }
    }

    /// <summary>Brings new quests at midnight by the network's time. Only a new player's first ones don't wait for it.</summary>
    private void RefreshDailies()
    {
        double now = QVTime.instance.NetworkNowSecs, next = Data.next_daily_refresh_time;
        if (now <= 0)
        {
            if (next > 0) return;
            now = QVTime.instance.NowSecs;
        }
        // A refresh more than a day ahead was set by a computer's clock that was wrong.
        if (now <= next && next <= now + Util.seconds_per_day) return;

        for (int idx = 0; idx < num_dailies; idx++) GenerateDaily(idx, "");

        double today = (long)now / Util.seconds_per_day * Util.seconds_per_day;
        if (!Data.has_redeemed_meta_daily || Data.meta_daily_streak >= max_meta_daily_streak || next != today) Data.meta_daily_streak = 0;
        Data.next_daily_refresh_time = today + Util.seconds_per_day;
        Data.has_redeemed_meta_daily = false;
        Data.meta_daily_gold_reward = Data.meta_daily_gem_reward = 0;
        profile.SaveLocal();
    }

    /// <summary>Puts a new quest in one of the three places: neither the replaced one nor one that stands in another place.</summary>
    private void GenerateDaily(int idx, string force_id)
    {
        var defs = Data.daily_achievement_defs;
        string replaced = idx < daily_achievements.Count ? Retire(daily_achievements[idx]) : "";
        if (idx < defs.Count) defs.RemoveAt(idx);
        for (int i = 0; i < attempts; i++)
        {
            var kinds = impl_factory.GetKeys().FindAll(kind => kind != replaced && !defs.Exists(def => def.name == kind));
            if (kinds.Count == 0) break;
            Util.Shuffle(kinds);
            if (i == 0 && force_id != "") kinds[0] = force_id;
            if (impl_factory.Create(kinds[0]) is not { } quest || !quest.IsAvailable(profile)) continue;

            var drawn = quest.Generate(profile);
            drawn.slot_idx = idx;
            profile.ClearAchievementRecord(drawn.name);
            defs.Insert(idx, drawn);
            profile.SaveLocal();
            SyncDailyImpls();
            return;
        }
        throw new InvalidOperationException($"Failed to generate a daily quest after {attempts} attempts");
    }

    /// <summary>Takes a quest out of its place. What was reached but not claimed is paid now.</summary>
    private string Retire(DailyAchievement quest)
    {
        if (quest.Condition()) quest.Payout(profile);
        profile.ClearAchievementRecord(quest.id);
        quest.DeInit();
        return quest.id;
    }

    /// <summary>Whether all three are reached, claimed or not.</summary>
    public bool IsMetaDailyComplete()
    {
        foreach (var quest in daily_achievements)
            if (quest.is_active && !quest.Condition()) return false;
        return true;
    }

    public void RedeemMetaDaily()
    {
        if (Data.has_redeemed_meta_daily || !IsMetaDailyComplete()) return;
        // The amount stays the same when the game is started again.
        int seed = unchecked(Data.shop_state.singles_seed + Data.num_dailies_completed);
        int gems = new SeededRandom(seed).Next(least_gems, most_gems + 1);
        profile.AddGems(gems, SourcesAndSinks.ACHIEVEMENT);
        Data.meta_daily_gem_reward = gems;
        Data.has_redeemed_meta_daily = true;
        Data.meta_daily_streak++;
        profile.SaveLocal();
    }

    /// <summary>The number of days in a row on which the present was fetched, seven at most.</summary>
    public int GetCappedMetaDailyStreak() => Math.Min(max_meta_daily_streak, Data.meta_daily_streak);
}
