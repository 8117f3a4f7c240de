using Engine;

namespace Vostle;

/// <summary>Nothing watched yet today.</summary>
public sealed class AdsBench : GiftsBench
{
    protected override void Prepare(VostleProfileData data) { }
}

public sealed class AdsRunningBench : GiftsBench
{
    protected override void Prepare(VostleProfileData data)
    {
        Boost(data.gold_ad_boost, watches: 3, hours: 2.0842);
        Boost(data.speed_ad_boost, watches: 1, hours: 0.7);
        (data.last_ad_milestone_claimed, data.num_ads_watched) = (9, 99);
    }
}

/// <summary>Both boosts are at their height, and neither videos nor gems bring more today.</summary>
public sealed class AdsUsedUpBench : GiftsBench
{
    protected override void Prepare(VostleProfileData data)
    {
        Boost(data.gold_ad_boost, watches: 4, hours: 11.978);
        Boost(data.speed_ad_boost, watches: 4, hours: 26.084);
        (data.last_ad_milestone_claimed, data.num_ads_watched) = (3, 20);
    }
}

public sealed class AdsOfflineBench : GiftsBench
{
    protected override void Prepare(VostleProfileData data)
    {
        Boost(data.gold_ad_boost, watches: 1, hours: 1);
        data.gems = 12;
        AdNetworkWrapper.instance.Init(static _ => { });
        AdNetworkWrapper.instance.network = new Nothing();
        MainThread.Post(static () => AdNetworkWrapper.instance.OnVideoAvailability(false));
    }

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

public sealed class AdsMilestoneReadyBench : GiftsBench
{
    protected override void Prepare(VostleProfileData data) => (data.last_ad_milestone_claimed, data.num_ads_watched) = (3, 24);
}

public sealed class AdsAllClaimedBench : GiftsBench
{
    protected override void Prepare(VostleProfileData data)
    {
        Boost(data.gold_ad_boost, watches: 2, hours: 5.5);
        (data.last_ad_milestone_claimed, data.num_ads_watched) = (31, 1024);
    }
}

/// <summary>The gifts of somebody who has played for some weeks.</summary>
public abstract class GiftsBench : ScreenBench
{
    protected abstract void Prepare(VostleProfileData data);

    public override void Open()
    {
        BenchMonsters.OpenGame(() =>
        {
            var data = VostleUtil.GetProfile().data;
            data.last_ad_boost_reset_time = QVTime.instance.NowSecs;
            Prepare(data);
            Objects.Find<WorkArea>()!.GoToAdsScene();
        });
        Until("the gifts are there", static () => Objects.Find<AdMilestoneView>() != null);
        CheckPixels();
        CheckTexts();
    }

    protected static void Boost(AdBoostableKernel boost, int watches, double hours) =>
        (boost.current_num_watches, boost.current_bonus, boost.end_time) =
            (watches, 1 + 0.25f * watches, QVTime.instance.NowSecs + hours * Util.seconds_per_hour);
}
