/*
 * Checks how the analytics client learns the server's time, sends its events in batches and keeps
 * its sessions. Start registers a fake server that answers HEAD requests with a Date header and
 * notes the body of other requests. Its handler reads the status and date fields at each request,
 * so a test can change the server's behaviour midway. Time passes either through the host or, by
 * Pass, in the client alone.
 */
using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

public sealed class VelmoraClientTests : ProfileFixture
{
    private readonly List<JsonArray> batches = [];
    private int status = 200;
    private string? date = "Sat, 10 Jan 2026 12:00:00 GMT";

    private static VelmoraAnalyticsHost Server => VelmoraAnalyticsHost.instance;

    private static VelmoraAnalyticsClient Client => Server.client!;

    private void Start()
    {
        // A new profile reports itself.
        host.Run(0.1f);
        host.Web.On("/velmora_gateway/events", request =>
        {
            if (request.Method == "HEAD")
            {
                var answer = new WebAnswer(date == null ? 0 : 200);
                if (date != null) answer.Headers["Date"] = date;
                return answer;
            }
            batches.Add(JsonNode.Parse(request.Text)!.AsArray());
            return new(status);
        });
        Server.Init("app", "somebody");
    }

    private void Pass(double seconds)
    {
        // Steps are whole seconds, so 2.5 would take three of them. No host frame runs in between,
        // which leaves answers undelivered until the test calls Frame.
        for (double t = 0; t < seconds; t++) Client.Step(1);
    }

    [Fact]
    public void Events_wait_for_the_servers_clock_and_travel_in_batches()
    {
        date = "nonsense";
        Start();
        host.Run(5);
        VostleAnalytics.View("door");
        host.Run(3);
        date = "Sat, 10 Jan 2026 12:00:00 GMT";
        // The next question comes 10 s after the first.
        host.Run(15, 0.1f);
        var sent = Assert.Single(batches);
        Assert.Equal(["start_session", "view"], sent.Select(static one => $"{one!["name"]}"));
        Assert.Equal(["guid", "session_id", "app_id", "name", "fields", "user_id", "app_version", "device_model", "operating_system", "platform", "time"],
            sent[0]!.AsObject().Select(static field => field.Key));
        Assert.Equal(("door", "ANDROID"), ($"{sent[1]!["fields"]!["what"]}", $"{sent[1]!["platform"]}"));
        var early = DateTime.Parse($"{sent[1]!["time"]}").ToUniversalTime();
        // The event came about 5 s after the start and the valid date about 10 s after it. Its
        // time is therefore reckoned back from the server's noon to some five seconds before.
        Assert.InRange((new DateTime(2026, 1, 10, 12, 0, 0) - early).TotalSeconds, 4.9, 5.2);
        Assert.Empty(Client.cached_events);
        host.Run(30, 0.1f);
        Assert.Single(batches);
    }

    [Fact]
    public void What_could_not_be_sent_stays_and_only_what_was_sent_goes()
    {
        Start();
        host.Run(0.1f);
        status = 500;
        List<float> gaps = [];
        for (int i = 0; i < 7; i++)
        {
            Pass(Client.send_ttl);
            host.Frame();
            gaps.Add(Client.time_between_sends);
        }
        // A failure adds 10 s to the gap, up to 60; a success sets it back to 10, as checked
        // below.
        Assert.Equal([20, 30, 40, 50, 60, 60, 60], gaps);
        status = 200;
        while (Client.cached_events.Count < 500) VostleAnalytics.View("old");
        Pass(Client.send_ttl);
        // The answer is on its way while the full queue drops ten of those that were sent.
        for (int i = 0; i < 10; i++) VostleAnalytics.View("new");
        Assert.Equal(500, Client.cached_events.Count);
        host.Frame();
        // All 500 that were sent are gone and the ten new ones remain. Removing 500 from the front
        // of the queue would have taken the new ones as well, since ten of the old had already
        // been dropped.
        Assert.Equal((10, 10f), (Client.cached_events.Count(static one => $"{one.fields!["what"]}" == "new"), Client.time_between_sends));
        Assert.Equal(10, Client.cached_events.Count);
    }

    [Fact]
    public void Nobody_asks_for_ever_for_the_time()
    {
        date = null;
        Start();
        int asked = 0;
        host.Frame();
        // The timer at zero or below means that the client has given up. The bound of 100 only
        // keeps the test from running on if it never does.
        while (Client.handshake_ttl > 0 && asked++ < 100)
        {
            Pass(Client.handshake_ttl);
            host.Frame();
        }
        Assert.Equal((30, 300f), (asked, Client.time_between_handshakes));
    }

    /// <summary>
    /// 0.16 h is 576 s and 0.17 h is 612 s, so the limit lies between them.
    /// </summary>
    [Theory]
    [InlineData(0.16, "continue_session")]
    [InlineData(0.17, "start_session")]
    public void A_long_absence_begins_another_session(double hours, string expected)
    {
        // Without a date the handshake fails, and events stay in pre_handshake_events, where the
        // test can read them.
        date = null;
        Start();
        string id = Client.current_session!.session_id;
        Client.pre_handshake_events.Clear();
        Client.current_session.last_checkin_time = Clock.Utc.AddHours(-hours);
        Host.Current!.Close();
        Assert.Equal(expected, Client.pre_handshake_events.Single().what.name);
        Assert.Equal(expected == "start_session", Client.current_session.session_id != id);
    }
}
