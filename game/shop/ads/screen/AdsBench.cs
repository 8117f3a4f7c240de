/*
 * Puts the page of gifts into several states and checks pixels and texts in each. GiftsBench does
 * the work: it writes the milestones, opens the game, lets Prepare set up boosts and gems, goes to
 * the page and waits for it. The other benches differ in what they override, mostly Milestones and
 * Prepare.
 */
using Engine;

namespace Vostle;

/// <summary>Nothing watched yet today.</summary>
public sealed class AdsBench : GiftsBench;

/// <summary>
/// Boosts under way, with the milestone at index 10 being worked towards.
/// </summary>
public sealed class AdsRunningBench : GiftsBench
{
    protected override (int last_claimed, int watched) Milestones => (9, 99);

    protected override void Prepare(VostleProfileData data)
    {
        // Three watches give 1 + 3 * 0.25 = 1.75, shown as 75%, and 2.0842 hours are about
        // 2:05:03.
        Boost(data.gold_ad_boost, watches: 3, hours: 2.0842);
        Boost(data.speed_ad_boost, watches: 1, hours: 0.7);
    }
}

/// <summary>Both boosts are at their height, and neither videos nor gems bring more today.</summary>
public sealed class AdsUsedUpBench : GiftsBench
{
    protected override (int last_claimed, int watched) Milestones => (3, 20);

    protected override void Prepare(VostleProfileData data)
    {
        Boost(data.gold_ad_boost, watches: 4, hours: 11.978);
        Boost(data.speed_ad_boost, watches: 4, hours: 26.084);
    }
}

/// <summary>
/// No video can be had, and 12 gems are fewer than the 20 that skipping costs by default, so both
/// buttons are off though a watch has been noted.
/// </summary>
public sealed class AdsOfflineBench : GiftsBench
{
    protected override void Prepare(VostleProfileData data)
    {
        Boost(data.gold_ad_boost, watches: 1, hours: 1);
        data.gems = 12;
        AdNetworkWrapper.instance.Init(static _ => { });
        AdNetworkWrapper.instance.network = new Nothing();
        // Posted and not called at once, because WindowAds also posts its report from Init, and a
        // direct call would come before that one.
        MainThread.Post(static () => AdNetworkWrapper.instance.OnVideoAvailability(false));
    }

    /// <summary>
    /// Never reports to its listener, so it can't change the availability set above.
    /// </summary>
    private sealed class Nothing : IAdNetwork
    {
        public void Init(AdNetworkWrapper listener, IReadOnlyList<string> ad_units) { }

        public void ShowRewardedVideo(string placement_id) { }

        public void DropVideo() { }

        public void ShowOfferwall() { }

        public void AskForOfferwallCredits() { }

        public void Paused(bool paused) { }
    }
}

/// <summary>
/// Index 4 comes after the last claimed, and 24 videos are enough for it, which the check in Open
/// confirms.
/// </summary>
public sealed class AdsMilestoneReadyBench : GiftsBench
{
    protected override (int last_claimed, int watched) Milestones => (3, 24);

    public override void Open()
    {
        base.Open();
        Check("it can be claimed", static () => VostleUtil.GetPlayScene()!.ad_boost_system!.GetCurrentMilestoneProgress() == 1);
    }
}

/// <summary>
/// The last index is claimed, so the scroller stays on it and shows the tick.
/// </summary>
public sealed class AdsAllClaimedBench : GiftsBench
{
    protected override (int last_claimed, int watched) Milestones => (31, 1024);

    protected override void Prepare(VostleProfileData data) => Boost(data.gold_ad_boost, watches: 2, hours: 5.5);
}

/// <summary>The gifts of somebody who has played for some weeks.</summary>
public abstract class GiftsBench : ScreenBench
{
    /// <summary>The game reads them as it starts.</summary>
    protected virtual (int last_claimed, int watched) Milestones => (-1, 0);

    protected virtual void Prepare(VostleProfileData data) { }

    public override void Open()
    {
        var profile = VostleUtil.GetProfile();
        // Comes before the milestones are written, so that a reset can't undo them.
        if (profile.data.parties.Count == 0) profile.Reset();
        (profile.data.last_ad_milestone_claimed, profile.data.num_ads_watched) = Milestones;
        BenchMonsters.OpenGame(() =>
        {
            var data = VostleUtil.GetProfile().data;
            // Marks the daily count as fresh before Prepare fills it in; with an old time the
            // watches could count as those of a past day.
            data.last_ad_boost_reset_time = QVTime.instance.NowSecs;
            Prepare(data);
            Objects.Find<WorkArea>()!.GoToAdsScene();
        });
        // The scroller makes this view in Init, which AdsScene calls last when it starts, so its
        // presence means that the page is filled.
        Until("the gifts are there", static () => Objects.Find<AdMilestoneView>() != null);
        CheckPixels();
        CheckTexts();
    }

    /// <summary>
    /// The end is a moment on the game's clock, in seconds, so the time left shrinks while the
    /// bench runs.
    /// </summary>
    protected static void Boost(AdBoostableKernel boost, int watches, double hours) =>
        (boost.current_num_watches, boost.current_bonus, boost.end_time) =
            (watches, 1 + 0.25f * watches, QVTime.instance.NowSecs + hours * Util.seconds_per_hour);
}
