/*
 * Keeps small records by name in the saved data: achievement levels, tutorial steps, preferred
 * sorts, redeemed codes, watched ads and the save session. Most setters look for an entry, change
 * it or add one, and queue a save; the getters give a default where there is no entry. The lists
 * are searched from the front, and the setters keep one entry for each name.
 */
namespace Vostle;

public sealed partial class VostleProfileModel
{
    public int GetHighestAchievementLevel(string achievement_name) => GetAchievementRecord(achievement_name)?.level ?? 0;

    /// <summary>
    /// Stores the level as given, even if it is lower than the one before; the caller sees to it
    /// that it is the highest.
    /// </summary>
    public void SetHighestAchievementLevel(string achievement_name, int level)
    {
        var record = GetAchievementRecord(achievement_name);
        if (record is null) data.achievement_levels.Add(record = new() { name = achievement_name });
        record.level = level;
        SaveLocal();
    }

    public AchievementRecord? GetAchievementRecord(string achievement_name) =>
        data.achievement_levels.Find(record => record.name == achievement_name);

    /// <summary>
    /// Afterwards the achievement reads as level 0, like one that was never recorded.
    /// </summary>
    public void ClearAchievementRecord(string achievement_name)
    {
        data.achievement_levels.RemoveAll(record => record.name == achievement_name);
        SaveLocal();
    }

    /// <summary>-1 for a tutorial that never began.</summary>
    public int GetTutorialProgress(string name)
    {
        // Asked in every frame, so it makes no garbage.
        foreach (var pair in data.tutorial_progress)
            if (pair.Key == name) return pair.Value;
        return -1;
    }

    public void SetTutorialProgress(string name, int step)
    {
        // Find hands out the entry of the list itself, so setting its value changes the saved
        // data.
        if (data.tutorial_progress.Find(pair => pair.Key == name) is { } pair) pair.Value = step;
        else data.tutorial_progress.Add(new(name, step));
        SaveLocal();
    }

    public InventorySort GetPreferredInventorySort(string key) =>
        data.preferred_sorts.Find(pref => pref.key == key)?.sort ?? InventorySort.NONE;

    /// <summary>
    /// A key without an entry is added, so a new screen needs no preparation; until then the getter
    /// gives NONE.
    /// </summary>
    public void SetPreferredInventorySort(string key, InventorySort sort)
    {
        if (data.preferred_sorts.Find(pref => pref.key == key) is { } pref) pref.sort = sort;
        else data.preferred_sorts.Add(new(key, sort));
        SaveLocal();
    }

    public bool HasRedeemedCode(string code) => data.redeemed_promo_codes.Contains(code);

    public void RecordCodeRedemption(string code)
    {
        // A repeated code is neither stored nor reported again. Reset puts some codes on this list
        // from the start, and those count as redeemed.
        if (HasRedeemedCode(code)) return;
        data.redeemed_promo_codes.Add(code);
        SaveLocal();
        VostleAnalytics.RedeemCode(code);
    }

    public void NoteAdWatch(string placement_id)
    {
        data.num_ads_watched++;
        VostleAnalytics.WatchAd(placement_id);
        SaveLocal();
    }

    public void StartSaveSession(string session_id)
    {
        data.save_session_id = session_id;
        data.save_session_start_time = NowSecs;
        SaveLocal();
    }

    public void ExpireSaveSession()
    {
        data.save_session_id = "";
        data.save_session_start_time = -1;
        SaveLocal();
    }
}
