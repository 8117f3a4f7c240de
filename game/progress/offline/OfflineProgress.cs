using Engine;

namespace Vostle;

/// <summary>Pays for the time away, and for time that was bought.</summary>
[HookOrder(HookOrderAttribute.Last)]
public sealed partial class OfflineProgress : Component, ILate, IAppPause
{
    /// <summary>Seconds after a return in which the summary is still shown.</summary>
    private const float shown_after_return = 60;
    /// <summary>In seconds: a longer frame has been a rest.</summary>
    private const float longest_frame = 1;

    public PlayScene play_scene;
    public NotificationHub notification_hub;
    public TutorialRunner tutorials;
    public SpawnBoxSyncer spawn_boxes;
    public float checkin_delay = 60;
    public float min_offline_time = 300;
    /// <summary>Real seconds since the start or the last return.</summary>
    public double time_since_last_suspend;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>Brings the first party of a run into the world.</summary>
    public void Init(PlayScene play_scene, NotificationHub notification_hub)
    {
        this.play_scene = play_scene;
        this.notification_hub = notification_hub;
        play_scene.FullyHealAllParties();
        if (PlayScene.FindPartyToSpawn() is { } party) play_scene.SpawnPlayerParty(party, PlayScene.spawn_location, false);
    }

    public void Late(float dt)
    {
        CheckInStep();
        // The first frame after a return lasts as long as the time away.
        time_since_last_suspend += Math.Min(Clock.RealDt, longest_frame);
    }

    /// <summary>Pays a player who has left during a video. Called before the video brings something, which mustn't count for the time away.</summary>
    public void PayBeforeReward()
    {
        // This component may have been off, and hasn't heard of the return then.
        if (IsOffline()) time_since_last_suspend = 0;
        CheckInStep();
    }

    public void CheckInStep()
    {
        var data = Profile.data;
        double now = QVTime.instance.NowSecs, last = data.last_local_checkin_time, warped = data.time_warp_offset - data.last_synced_warp_offset;
        bool is_due = last < 0 || last < now - (int)checkin_delay || last > now, is_offline = IsOffline();
        if (!is_due && warped <= 0 && !is_offline) return;
        // A paused game earns nothing. But when only an open card or a lesson has stopped it, the time away is paid once that has closed.
        if (is_offline && (Pauser.instance.IsHeldBy(DropMessages.pause_tag) || Pauser.instance.IsHeldBy(Tutorial.pause_tag))) return;

        try
        {
            if (warped <= 0 && !is_offline || !HasUnlockedOfflineProgress()) return;
            // A video stops the game, too, and asks for the payment at its end.
            if (Pauser.instance.IsPaused() && !Pauser.instance.IsHeldBy(WindowAds.pause_tag)) return;
            double time_away = warped > 0 ? warped : GetOfflineTime();
            data.last_synced_warp_offset = data.time_warp_offset;
            DetermineAndShowRewards(time_away, no_time_limit: warped > 0);
        }
        finally
        {
            // Also when a screen fails: no time is paid twice. Without network time a check-in counts as a minute of presence, so there is one a minute.
            if (is_due || QVTime.instance.NetworkNowSecs > 0) Profile.CheckIn();
        }
    }

    /// <summary>Seconds away by the network's clock; 0 while that is unknown.</summary>
    public double GetOfflineTime()
    {
        double now = QVTime.instance.NetworkNowSecs, last = Profile.data.last_checkin_time;
        return now < 0 || last < 0 ? 0 : Math.Max(0, now - (last + checkin_delay * Profile.data.num_failed_checkins));
    }

    public bool IsOffline() => GetOfflineTime() >= checkin_delay + min_offline_time;

    public bool HasUnlockedOfflineProgress() => Profile.GetTutorialProgress("rarity_boost") > 0 && Profile.data.character_inventory.Count > 4;

    public float GetMaxOfflineTime() =>
        (Profile.GetBuildingLevel(BuildingID.BARRACKS) > (int)BarracksLevels.MORE_OFFLINE_TIME ? 48 : 12) * Util.seconds_per_hour;

    public void DetermineAndShowRewards(double time_away, bool no_time_limit)
    {
        // Boosts count from the start of the absence: the last check-in may have been after the return, when the network's time came late.
        double? since = no_time_limit ? null : QVTime.instance.NowSecs - time_away;
        if (!no_time_limit) time_away = Math.Min(GetMaxOfflineTime(), (float)time_away);
        var furthest = Profile.data.furthest_map_reached_idx;
        long gold = GetOfflineGold(time_away, GetFurthestMapIdx(), since);
        Profile.AddGold(gold, SourcesAndSinks.OFFLINE_PROGRESS);
        var found = RunOfflineCaptures(time_away, furthest);

        // Only the lesson about warps speaks of this page. Others aren't disturbed.
        bool is_wanted = tutorials.GetActiveTutorial() is { } tutorial
            ? tutorial.name == "warps"
            : no_time_limit || time_since_last_suspend < shown_after_return;
        // The summary must not take the place of the question about the ascent: without an answer the party doesn't come back.
        if (is_wanted && !play_scene.world_generator.awaiting_ascension) play_scene.work_area.GoToOfflineProgress(time_away, gold, found);
    }

    private static int GetFurthestMapIdx() =>
        Math.Max(1, WorldSegmentDefStores.Get(WorldID.REGULAR)!.GetAbsoluteIdx(Profile.data.furthest_map_reached_idx));

    public void Paused(bool paused)
    {
        if (!paused) time_since_last_suspend = 0;
        else if (notification_hub.Exists() && notification_hub.CanSendNotifications() && HasUnlockedOfflineProgress()
            && !Pauser.instance.IsPaused() && QVTime.instance.NetworkNowSecs > 0) ScheduleMaxOfflineProgressNotification();
    }

    private void ScheduleMaxOfflineProgressNotification()
    {
        float time = GetMaxOfflineTime();
        string gold = NumberAbbreviator.Suffix(GetOfflineGold(time, GetFurthestMapIdx()), 3);
        notification_hub.ScheduleNotification(
            "Offline Progress", $"{gold} gold is waiting for you!", "gameplay", "offline_progress", Clock.Utc.AddSeconds(time));
    }
}
