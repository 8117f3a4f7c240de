using Engine;

namespace Vostle;

/// <summary>What a desktop has in place of videos: a monster introduces itself on a small stage in the game's window. There is no wall of offers.</summary>
public sealed class WindowAds : IAdNetwork
{
    public const string pause_tag = "video";

    private AdNetworkWrapper listener;
    private PuppetShow? show;

    public void Init(AdNetworkWrapper listener, IReadOnlyList<string> ad_units)
    {
        this.listener = listener;
        MainThread.Post(() => listener.OnVideoAvailability(ad_units.Contains("rewardedvideo")));
    }

    /// <summary>Opens the stage. The game is paused until just before the listener hears that the stage has gone.</summary>
    public void ShowRewardedVideo(string placement_id)
    {
        Pauser.instance.Pause(true, pause_tag);
        show = Templates.Make<PuppetShow>(Templates.Get("puppet_show"), EngineUtil.GetRootCanvas()!.Owner.Child("misc"));
        show.on_end = listener.OnVideoRewarded;
        show.page.on_close = () =>
        {
            Pauser.instance.Pause(false, pause_tag);
            listener.OnVideoClosed();
        };
    }

    public void DropVideo()
    {
        if (!show.Exists()) return;
        Objects.Destroy(show.Owner);
        Pauser.instance.Pause(false, pause_tag);
    }

    public void ShowOfferwall() { }

    public void AskForOfferwallCredits() { }

    public void Paused(bool paused) { }
}
