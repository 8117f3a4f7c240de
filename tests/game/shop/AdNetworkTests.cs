/*
 * Checks the wrapper between the game and an ad network, with the test class itself as the
 * network. What the wrapper asks of the network goes into asked, what it tells the game goes into
 * heard, and the tests compare the two logs. The constructor must set the network before Init, or
 * the request would not arrive here.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class AdNetworkTests : HostFixture, IAdNetwork
{
    private readonly List<string> asked = [], heard = [];
    private readonly AdNetworkWrapper ads;

    public AdNetworkTests()
    {
        ads = AdNetworkWrapper.instance;
        ads.network = this;
        ads.Init(credits => heard.Add($"{credits} credits"));
        // A second Init changes nothing: its callback is never heard, and the ad units are asked
        // for once.
        ads.Init(_ => heard.Add("somebody else"));
        host.Frame();
    }

    private string Heard => string.Join(", ", heard);

    private void Show(string name) => ads.ShowRewardedVideo(name, was_watched => heard.Add($"{name} {was_watched}"), () => heard.Add($"{name} closed"));

    [Fact]
    public void One_video_at_a_time_and_each_answers_once()
    {
        Show("gold");
        Show("speed");
        ads.OnVideoRewarded();
        ads.OnVideoRewarded();
        ads.OnVideoClosed();
        ads.OnVideoClosed();
        Show("speed");
        ads.OnVideoFailed();
        Show("offline_progress");
        ads.OnVideoClosed();
        // The speed video asked for during gold is dropped without an answer, and repeated rewards
        // or closings are ignored. After a failure the wrapper reports False but no closing.
        Assert.Equal("gold True, gold closed, speed False, offline_progress closed", Heard);
        Assert.Equal("rewardedvideo offerwall, gold, speed, offline_progress", string.Join(", ", asked));
    }

    /// <summary>As after a change of the window's size.</summary>
    [Fact]
    public void A_video_ends_with_the_scene_that_has_asked_for_it()
    {
        Scenes.Register("test", static () => []);
        host.LoadAlone("test");
        host.Frame();
        Show("gold");
        host.LoadAlone("test");
        host.Frame();
        Show("speed");
        ads.OnVideoClosed();
        // Gold never answers, since its scene is gone. The network is told to drop it, which frees
        // the way for speed.
        Assert.Equal(("speed closed", "rewardedvideo offerwall, gold, dropped, speed"), (Heard, string.Join(", ", asked)));
    }

    [Fact]
    public void Whoever_was_at_the_wall_of_offers_is_asked_for_until_something_comes()
    {
        ads.OnOfferwallAvailability(true);
        ads.OnOfferwallAvailability(false);
        ads.OnOfferwallAvailability(true);
        asked.Clear();
        host.Run(301, 0.1f);
        Assert.Empty(asked);
        ads.OnOfferwallClosed();
        host.Run(601, 0.1f);
        // Nothing is asked until the wall has been closed. Two questions in 601 s fit a gap of 300
        // s with none at the very beginning.
        Assert.Equal(["credits?", "credits?"], asked);
        ads.OnOfferwallCredited(0);
        ads.OnOfferwallClosed();
        ads.OnOfferwallCredited(25);
        host.Run(301, 0.1f);
        // Zero credits are not announced. The 25 are, and they end the asking.
        Assert.Equal(("25 credits", 2), (Heard, asked.Count));
    }

    void IAdNetwork.Init(AdNetworkWrapper listener, IReadOnlyList<string> ad_units) => asked.Add(string.Join(' ', ad_units));

    void IAdNetwork.ShowRewardedVideo(string placement_id) => asked.Add(placement_id);

    void IAdNetwork.DropVideo() => asked.Add("dropped");

    void IAdNetwork.ShowOfferwall() { }

    void IAdNetwork.AskForOfferwallCredits() => asked.Add("credits?");

    void IAdNetwork.Paused(bool paused) { }
}
