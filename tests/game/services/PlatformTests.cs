/*
 * Covers experiment groups, reminders, install attribution, tracking consent, vibration and the
 * community invitation. PlatformTests collects the analytics events as short texts, so that a test
 * can compare what was reported as well as what was stored in the profile. CommunityAdTests sets
 * its environment variables before the game is prepared and answers the web request itself. Both
 * rely on a profile fixture for the host and the player's data, and advance the host wherever work
 * needs time.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>The small services around the game.</summary>
public sealed class PlatformTests : ProfileFixture
{
    private readonly List<string> events = [];

    public PlatformTests()
    {
        // A new profile reports itself.
        host.Run(0.1f);
        // Replaced only after the first 0.1 seconds, so the list starts without the new profile's
        // own events. An entry is the name followed by the field values; Trim removes the space
        // left by an event without fields.
        VostleAnalytics.sink = (name, fields) => events.Add($"{name} {string.Join(" ", fields.Values)}".Trim());
    }

    [Fact]
    public void A_player_stays_in_the_group_that_was_drawn()
    {
        var runner = VostleUtil.GetABRunner();
        Assert.Contains("roads does not exist", Assert.Throws<ArgumentException>(() => runner.GetExperimentGroup("roads")).Message);
        runner.experiment_defs.Add(new() { name = "roads", proportions = [new(ABGroup.A, 0.7f), new(ABGroup.B, 0.29f)] });
        var group = runner.GetExperimentGroup("roads");
        Assert.Equal([$"join_experiment roads {group}"], events);
        // With the definition gone, the group can only come from the profile. The single event
        // shows that the player was not drawn again.
        runner.experiment_defs.Clear();
        Assert.Equal(group, runner.GetExperimentGroup("roads"));
        Assert.Single(events);
        runner.JoinGroup("roads", ABGroup.C);
        Assert.Equal(ABGroup.C, Data.ab_groups.Single().group);

        // 29 capsules of 100, and not 28.
        runner.experiment_defs.Add(new() { name = "signs", proportions = [new(ABGroup.A, 0.7f), new(ABGroup.B, 0.29f)] });
        // With 70 and 29 capsules, 0.708 * 99 = 70.1 lies just past the 70 of group A. With 28 it
        // would be 0.708 * 98 = 69.4, which still falls to A.
        EngineRandom.Source = new SteeredRandom(0.708);
        Assert.Equal(ABGroup.B, runner.GetExperimentGroup("signs"));
    }

    [Fact]
    public void A_reminder_that_has_called_the_player_back_is_noted()
    {
        var hub = Templates.Place(new("hub") { new NotificationHub() }).Get<NotificationHub>()!;
        // Before Init nothing can be scheduled, and -1 stands for a refusal. After Init a time in
        // the past and an unknown category are refused in the same way.
        Assert.Equal((-1, false), (Remind("gameplay", 60), hub.CanSendNotifications()));
        hub.Init();
        Assert.Equal((-1, -1), (Remind("gameplay", -1), Remind("unknown", 60)));
        Assert.True(Remind("gameplay", 0) > 0 && Remind("gameplay", 60) > 0 && hub.CanSendNotifications());
        host.Away(0.01);
        Assert.Equal(["notification_engagement gameplay"], events);
        events.Clear();
        Remind("promotions", 60);
        // This absence is shorter than the 60 seconds of the reminder, so it can't have called the
        // player back. The longer absence below passes that time and is noted.
        host.Away(0.01);
        Assert.Empty(events);
        Remind("promotions", 60);
        host.Away(1);
        Assert.Equal(["notification_engagement promotions"], events);
        Assert.Empty(Reminders.Waiting);
        // Being away once more adds nothing, as a reminder counts for one return only.
        host.Away(1);
        Assert.Single(events);

        bool? heard = null;
        hub.SetNotificationsEnabled(false, val => heard = val);
        Assert.Equal((false, false), (heard, hub.CanSendNotifications()));

        int Remind(string category, int seconds) => hub.ScheduleNotification("title", "body", category, category, Clock.Utc.AddSeconds(seconds).ToLocalTime());
    }

    /// <summary>
    /// Only counts the calls and never reports conversion data; the test above the consent test
    /// hands such data to OnConversionData directly.
    /// </summary>
    private sealed class Tracker : IInstallTracker
    {
        public int starts, stops;
        public void Start(Action<string> on_conversion_data) => starts++;
        public void Stop() => stops++;
    }

    [Theory]
    [InlineData("{\"af_status\":\"Organic\"}", "conversion Organic", false)]
    [InlineData("{\"af_status\":\"Non-organic\",\"media_source\":\"poster\",\"is_first_launch\":true}", "conversion Non-organic poster", true)]
    [InlineData("{\"af_status\":\"Non-organic\",\"is_first_launch\":false}", "", false)]
    [InlineData("nonsense", "", false)]
    public void Only_a_first_start_tells_where_the_player_comes_from(string json, string expected, bool is_bloop)
    {
        AttributionBootstrapper.OnConversionData(json);
        // Joining without a separator makes "no event" an empty text, which is what a later start
        // and unreadable data have to give. The is_bloop flag is set only for the non-organic
        // first launch.
        Assert.Equal((expected, is_bloop), (string.Join("", events), Data.is_bloop));
    }

    [Fact]
    public void Whoever_is_against_it_is_not_tracked()
    {
        var tracker = new Tracker();
        AttributionBootstrapper.instance.tracker = tracker;
        Data.has_given_gdpr_consent = false;
        Start();
        // Without consent there is neither a start nor a stop, as nothing was running. With
        // consent, two rounds still give one start.
        Assert.Equal((0, 0), (tracker.starts, tracker.stops));
        Data.has_given_gdpr_consent = true;
        Start();
        Start();
        Assert.Equal((1, 0), (tracker.starts, tracker.stops));
        DataConsent.OptOut();
        // Clears the mark of the earlier Init, so that the unchanged count of starts is owed to
        // the opt-out. The second round also shows that the tracker is stopped just once.
        AttributionBootstrapper.instance.has_inited = false;
        Start();
        Start();
        Assert.Equal((1, 1), (tracker.starts, tracker.stops));

        // Calls both entry points in a fixed order, so a round may stop a tracker but must not
        // start one against the player's wish.
        static void Start()
        {
            AttributionBootstrapper.instance.StopTracking();
            AttributionBootstrapper.instance.Init();
        }
    }

    [Fact]
    public void Many_wishes_are_one_vibration()
    {
        int times = 0;
        var vibrator = new Vibrator { device = () => times++ };
        Templates.Place(new("vibrator") { vibrator });
        host.Frame();
        // The three calls come before the next frame and are merged into one. The call after 0.1
        // seconds counts again, so the request must not stay pending or block later ones.
        for (int i = 0; i < 3; i++) vibrator.Vibrate();
        host.Run(0.1f);
        Assert.Equal(1, times);
        vibrator.Vibrate();
        host.Run(0.1f);
        Assert.Equal(2, times);
    }
}

public sealed class CommunityAdTests : ProfileFixture
{
    /// <summary>
    /// Serves both as the configured address and as the expected one whenever the gateway's answer
    /// is turned down.
    /// </summary>
    private const string known = "https://meet.example/old";

    public CommunityAdTests()
    {
        Environment.SetEnvironmentVariable("VOSTLE_COMMUNITY", known);
        Environment.SetEnvironmentVariable("VOSTLE_API_KEY", "KEY");
        Game.Prepare();
    }

    /// <summary>
    /// Both variables apply to the whole process and would reach later tests if they stayed set.
    /// </summary>
    public override void Dispose()
    {
        Environment.SetEnvironmentVariable("VOSTLE_COMMUNITY", null);
        Environment.SetEnvironmentVariable("VOSTLE_API_KEY", null);
        base.Dispose();
    }

    /// <summary>
    /// A new address is taken only from an answer with status 200, readable JSON and a url on the
    /// known host. The other rows break one of these conditions at a time and must leave the known
    /// address in place.
    /// </summary>
    [Theory]
    [InlineData(200, "{\"url\":\"https://meet.example/new\",\"other\":1}", "https://meet.example/new")]
    [InlineData(404, "{\"url\":\"https://meet.example/new\"}", known)]
    [InlineData(200, "{}", known)]
    [InlineData(200, "{\"url\":\"https://elsewhere.example/new\"}", known)]
    [InlineData(200, "{\"url\":\"file:///bin/sh\"}", known)]
    [InlineData(200, "[", known)]
    public void The_invitation_leads_only_where_players_meet(int status, string answer, string expected)
    {
        // Filled by the handler, so comparing it with "KEY" proves that the request was made and
        // carried the key, even where its answer is refused.
        string key = "";
        host.Web.On("/default/discord", request =>
        {
            key = request.Headers["x-api-key"];
            return new(status, answer);
        });
        var icon = Templates.Make<CommunityAd>(Templates.Get("icons/discord_ad"));
        host.Run(0.1f);
        Assert.Equal((expected, "KEY"), (icon.invite_url, key));
        icon.button.Press();
        Assert.True(Data.has_viewed_discord);
    }
}
