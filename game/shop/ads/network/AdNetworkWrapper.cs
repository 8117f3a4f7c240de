/*
 * Stands between the game and an IAdNetwork, as one shared object made at first use. Init comes
 * first, because it gives the network this listener. A request for a video stores two callbacks,
 * and the network's later On calls answer them: first the reward, then the closing. Frame drops a
 * video whose scene has gone and asks for offerwall credits from time to time after the wall was
 * closed, until an answer comes.
 */
using Engine;

namespace Vostle;

/// <summary>Turns what the network of the videos says into answers for the game. It outlives the scenes, as the network does.</summary>
public sealed class AdNetworkWrapper : Component, IFrame, IAppPause
{
    /// <summary>Seconds between two questions for what the wall of offers has earned.</summary>
    private static readonly int between_polls = 5 * Util.seconds_per_minute;

    private static AdNetworkWrapper? current;

    /// <summary>
    /// Set while a video still owes its answer or its closing; each is emptied as it is delivered.
    /// </summary>
    private Action<bool>? on_show_rewarded_video_reward;
    private Action? on_show_rewarded_video_close;
    private Action<int>? on_offerwall_credited;
    private Scene? asking_scene;
    private bool has_checked_initial_rewards;
    /// <summary>
    /// True from the closing of the wall until the network answers about credits, even with none.
    /// </summary>
    private bool should_poll_for_offerwall_rewards;
    private float time_since_last_offerwall_reward_poll;

    /// <summary>
    /// To use another network, set it before Init, which hands it the listener.
    /// </summary>
    public IAdNetwork network = new WindowAds();
    public bool has_inited;
    public bool is_ad_available;
    public bool is_offerwall_available;

    static AdNetworkWrapper() => Host.OnReset(static () => current = null);

    /// <summary>
    /// Reading this can create the object and its scene object.
    /// </summary>
    public static AdNetworkWrapper instance =>
        current.OrNone() ?? (current = Templates.Place(new SceneObject("ad_network") { new AdNetworkWrapper() }).Get<AdNetworkWrapper>()!);

    protected override void Created() => Owner.KeepOverScenes();

    /// <summary>Starts the network. Only the first caller is heard.</summary>
    public void Init(Action<int> on_offerwall_credited)
    {
        if (has_inited) return;
        has_inited = true;
        this.on_offerwall_credited = on_offerwall_credited;
        network.Init(this, ["rewardedvideo", "offerwall"]);
    }

    public bool IsAdAvailable() => is_ad_available;

    public bool IsOfferwallAvailable() => is_offerwall_available;

    public void ShowOfferwall() => network.ShowOfferwall();

    /// <summary>Shows a video, one at a time: whoever asks for another one meanwhile hears nothing.</summary>
    public void ShowRewardedVideo(string placement_id, Action<bool> on_reward, Action on_close)
    {
        // Both must be waiting for a refusal. A video that failed has given its answer already, so
        // it doesn't block the next one even if it never reports its closing.
        if (on_show_rewarded_video_reward != null && on_show_rewarded_video_close != null) return;
        (on_show_rewarded_video_reward, on_show_rewarded_video_close) = (on_reward, on_close);
        // Remembers the scene loaded last as the one that asked; Frame watches whether it stays
        // loaded.
        asking_scene = Scenes.Loaded.LastOrDefault();
        network.ShowRewardedVideo(placement_id);
    }

    public void Frame(float dt)
    {
        // Stands before the early returns below, so that it is checked in each frame, polling or
        // not.
        if (asking_scene != null && !Scenes.Loaded.Contains(asking_scene)) ForgetVideo();
        if (!should_poll_for_offerwall_rewards) return;
        time_since_last_offerwall_reward_poll += dt;
        if (time_since_last_offerwall_reward_poll < between_polls) return;
        time_since_last_offerwall_reward_poll = 0;
        network.AskForOfferwallCredits();
    }

    /// <summary>Drops a video whose scene has gone, so that the next one that asks is answered.</summary>
    private void ForgetVideo()
    {
        (on_show_rewarded_video_reward, on_show_rewarded_video_close, asking_scene) = (null, null, null);
        // The network ends the video without telling the listener, so the forgotten callbacks
        // aren't called.
        network.DropVideo();
    }

    public void Paused(bool paused) => network.Paused(paused);

    public void OnVideoAvailability(bool is_available) => is_ad_available = is_available;

    public void OnVideoRewarded() => Answer(true);

    public void OnVideoFailed() => Answer(false);

    private void Answer(bool was_watched)
    {
        // Emptied before the call: a callback that asks for another video would otherwise have its
        // new request wiped.
        var on_reward = on_show_rewarded_video_reward;
        on_show_rewarded_video_reward = null;
        on_reward.Raise(was_watched);
    }

    public void OnVideoClosed()
    {
        // Taken out first for the same reason, so that on_close may ask for the next video.
        var on_close = on_show_rewarded_video_close;
        (on_show_rewarded_video_close, asking_scene) = (null, null);
        on_close.Raise();
    }

    public void OnOfferwallAvailability(bool is_available)
    {
        is_offerwall_available = is_available;
        // Asks once, when the wall first becomes available, for credits earned earlier; the
        // polling wouldn't find them, as it starts only when a wall closes.
        if (!is_available || has_checked_initial_rewards) return;
        has_checked_initial_rewards = true;
        network.AskForOfferwallCredits();
    }

    public void OnOfferwallClosed() => should_poll_for_offerwall_rewards = true;

    public void OnOfferwallCredited(int credits)
    {
        // An answer of zero pays nothing but ends the polling all the same, until the wall is
        // closed again.
        if (credits > 0) on_offerwall_credited.Raise(credits);
        (time_since_last_offerwall_reward_poll, should_poll_for_offerwall_rewards) = (0, false);
    }
}
