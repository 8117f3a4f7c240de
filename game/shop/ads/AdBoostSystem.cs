using Engine;

namespace Vostle;

/// <summary>Shows every rewarded video. Watching brings boosts for some hours, and milestones.</summary>
public sealed partial class AdBoostSystem
{
    private readonly Dictionary<string, AdBoostable> boostables;

    public readonly IAdShower ad_shower;
    public readonly OfflineProgress offline_progress;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public AdBoostSystem(IAdShower ad_shower, OfflineProgress offline_progress)
    {
        (this.ad_shower, this.offline_progress) = (ad_shower, offline_progress);
        boostables = new() { ["gold"] = new("gold", Profile.data.gold_ad_boost), ["speed"] = new("speed", Profile.data.speed_ad_boost) };
        SyncCurrentMilestone();
    }

    public AdBoostable GetBoostable(string placement_id) => boostables[placement_id];

    /// <summary>The factor on gold, 1 without a boost.</summary>
    public float GetGoldBoost() => GetBoostable("gold").GetCurrentBonus();

    public float GetMoveSpeedBoost() => GetBoostable("speed").GetCurrentBonus();

    public bool IsAdAvailable(string placement_id) => ad_shower.IsAdAvailable();

    /// <summary>Shows a video. Its time counts neither as time away nor as presence of a player who has long gone.</summary>
    public void ShowAd(string placement_id, Action<bool> on_reward, Action on_close)
    {
        bool has_closed = false;
        offline_progress.Enabled = false;
        ad_shower.ShowAd(placement_id, was_watched =>
        {
            if (was_watched)
            {
                offline_progress.PayBeforeReward();
                NoteAd(placement_id);
            }
            on_reward.Raise(was_watched);
            // A video that could not be shown may never report that it has closed.
            if (!was_watched) Close();
        }, Close);

        void Close()
        {
            if (has_closed) return;
            has_closed = true;
            offline_progress.Enabled = true;
            if (offline_progress.IsOffline()) offline_progress.time_since_last_suspend = 0;
            else Profile.CheckIn();
            on_close.Raise();
        }
    }

    private void NoteAd(string placement_id)
    {
        if (boostables.TryGetValue(placement_id, out var boostable)) boostable.NoteWatch();
        Profile.NoteAdWatch(placement_id);
    }

    /// <summary>Ends the boosts that have run out. It runs before the time away is paid, so that they don't count for it.</summary>
    public void Step(float dt)
    {
        foreach (var boostable in boostables.Values) boostable.Step(dt);
        if (IsNewDay()) Reset();
    }

    /// <summary>Whether a new day has begun since the last reset: at midnight UTC. A reset that lies ahead comes from a clock that was wrong.</summary>
    private static bool IsNewDay()
    {
        double last = Profile.data.last_ad_boost_reset_time, now = QVTime.instance.NowSecs;
        return last <= 0 || last > now || now > (Math.Floor(last / Util.seconds_per_day) + 1) * Util.seconds_per_day;
    }

    private void Reset()
    {
        foreach (var boostable in boostables.Values) boostable.Reset();
        Profile.data.last_ad_boost_reset_time = QVTime.instance.NowSecs;
        Profile.SaveLocal();
    }
}
