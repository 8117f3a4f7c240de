using Engine;
using Vostle;

namespace Tests;

public sealed class ConsentTests : GameFixture
{
    private readonly List<string> events = [];

    public ConsentTests() : base(is_new: true) => VostleAnalytics.sink = (name, _) => events.Add(name);

    private GDPROverlay Ask()
    {
        Assert.True(host.RunUntil(static () => Objects.Find<GDPROverlay>() != null, 10));
        Uncover();
        return Objects.Find<GDPROverlay>()!;
    }

    private void Tap(Component x)
    {
        host.Tap(x.Owner);
        host.Run(0.1f);
    }

    private sealed class Tracker : IInstallTracker
    {
        public int starts;
        public void Start(Action<string> on_conversion_data) => starts++;
        public void Stop() { }
    }

    [Fact]
    public void One_plays_once_the_box_is_ticked()
    {
        var overlay = Ask();
        Tap(overlay.play_button);
        Assert.False(overlay.has_accepted);
        // The whole row counts.
        Tap(overlay.consent_toggle.Owner.Parent!.Child("accept")!.Get<Label>()!);
        Assert.Equal((350, 1.77f), (Mixer.Main["frequency"], Mixer.Main["resonance"]));
        var tracker = new Tracker();
        AttributionBootstrapper.instance.tracker = tracker;
        Tap(overlay.play_button);
        overlay.Play();
        Assert.Single(events, "accept_gdpr");
        Assert.Equal(1, tracker.starts);
        Assert.True(Profile.data.has_given_gdpr_consent);
        Assert.False(DataConsent.HasOptedOut);
        Assert.NotNull(Objects.Find<OpeningCutscene>());

        // Left in the middle of the story: neither asked again nor left behind a wall.
        Scenes.LoadAlone("preloader");
        host.Run(5);
        Assert.Null(Objects.Find<GDPROverlay>());
        Assert.Equal((22000, 0), (Mixer.Main["frequency"], Mixer.Main["resonance"]));

        // Left during the first steps, with a monster already chosen: all begins again.
        Catch();
        Scenes.LoadAlone("preloader");
        Ask().Play();
        Assert.NotNull(Objects.Find<OpeningCutscene>());
        Assert.Empty(Profile.data.character_inventory);
    }

    [Fact]
    public void What_one_accepts_can_be_read()
    {
        var overlay = Ask();
        Tap(overlay.opt_out_button);
        Tap(overlay.ccpa_page.privacy_button);
        var papers = Objects.Find<PlayersGuideOverlay>()!;
        Assert.Equal("Privacy", papers.tabbed_interface.pages.Find(static page => page.IsLive)!.Name);
        // The back key closes only what lies on top.
        host.Key(Key.Escape);
        host.Run(0.1f);
        Assert.Equal((false, true), (papers.Exists(), overlay.ccpa_page.IsLive));
    }

    [Fact]
    public void Who_plays_from_the_data_page_accepts_and_whoever_opts_out_there_has_done_so_for_good()
    {
        var overlay = Ask();
        Tap(overlay.opt_out_button);
        host.Key(Key.Escape);
        host.Run(0.1f);
        Assert.Equal((true, false, false), (overlay.gdpr_page.Active, overlay.ccpa_page.Owner.Active, overlay.has_accepted));
        Tap(overlay.opt_out_button);
        Tap(overlay.ccpa_page.play_button);
        Assert.Equal((true, false), (Profile.data.has_given_gdpr_consent, DataConsent.HasOptedOut));
        Assert.Single(events, "accept_gdpr");

        ProfileReplacement.BeginNewGame();
        host.Run(0.6f);
        overlay = Ask();
        Tap(overlay.opt_out_button);
        Tap(overlay.ccpa_page.opt_out_button);
        ProfileReplacement.BeginNewGame();
        Ask();
        Assert.True(DataConsent.HasOptedOut);
    }
}

public sealed class GatewayConsentTests : IDisposable
{
    public GatewayConsentTests() => Environment.SetEnvironmentVariable("VOSTLE_GATEWAY", "https://elsewhere.example");

    public void Dispose() => Environment.SetEnvironmentVariable("VOSTLE_GATEWAY", null);

    [Fact]
    public void Nothing_is_asked_of_another_computer_before_the_player_has_agreed()
    {
        using var host = Host.Headless();
        int num_saves = 0;
        host.Web.On("/save", _ =>
        {
            num_saves++;
            return new(0);
        });
        Game.Open();
        Assert.True(host.RunUntil(static () => Objects.Find<GDPROverlay>() != null, 10));
        VostleUtil.GetProfile().data.cloud_save_enabled = false;
        host.Run(100, 1 / 30f);
        Assert.Empty(host.Web.Sent);
        Objects.Find<GDPROverlay>()!.Play();
        Assert.True(host.RunUntil(() => num_saves > 0, 5));
    }
}
