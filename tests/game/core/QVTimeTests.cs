using Engine;
using Vostle;

namespace Tests;

public sealed class QVTimeTests() : HostFixture(date: new(2026, 1, 10, 12, 0, 0, DateTimeKind.Utc))
{
    private const double Midday = 63903643200;

    private readonly List<TimeError> errors = [];

    private void Answer(string? date, int status = 200) =>
        host.Web.On("/default/time", _ => date is null ? new(status) : new(status) { Headers = { ["Date"] = date } });

    [Fact]
    public void Both_clocks_run_with_real_time()
    {
        Answer("Sun, 11 Jan 2026 06:00:00 GMT");
        Assert.Equal((Midday, -1, DateTime.MinValue), (QVTime.instance.NowSecs, QVTime.instance.NetworkNowSecs, QVTime.instance.GetNetworkTime()));
        Clock.Scale = 0;
        host.Run(1);
        double network = QVTime.instance.NetworkNowSecs;
        Assert.InRange(network, Midday + 18 * 3600 + 0.9, Midday + 18 * 3600 + 1.01);
        host.Run(10);
        Assert.Equal(Midday + 11, QVTime.instance.NowSecs, 0.01);
        Assert.Equal(network + 10, QVTime.instance.NetworkNowSecs, 0.01);
        Assert.Empty(host.Web.Sent.Skip(1));
        Assert.Equal("HEAD", host.Web.Sent[0].Method);
    }

    [Fact]
    public void Failures_widen_the_gaps()
    {
        var starts = new List<double>();
        host.Web.On("/default/time", _ =>
        {
            starts.Add(Clock.RealNow);
            return new(500);
        });
        _ = QVTime.instance;
        host.Run(100, dt: 0.1f);
        double[] gaps = [.. starts.Zip(starts.Skip(1), (a, b) => Math.Round((b - a) / 5) * 5)];
        Assert.Equal([5, 10, 20, 30, 30], gaps);
    }

    [Fact]
    public void Who_asks_hears_what_became_of_it()
    {
        var time = QVTime.instance;
        Answer(null);
        Ask(force: false);
        Ask(force: true);
        host.Frame();
        Assert.Equal([TimeError.THROTTLE, TimeError.WRONG], errors);
        Assert.Equal(5, time.min_time_between_network_calls);

        Answer("Sat, 10 Jan 2026 12:00:00 GMT");
        host.Run(6);
        Ask(force: false);
        Assert.Equal(TimeError.NONE, errors[^1]);
        Assert.Equal(2, host.Web.Sent.Count);
    }

    [Fact]
    public void After_a_sleep_the_network_is_asked_again()
    {
        Answer("Sat, 10 Jan 2026 12:00:00 GMT");
        _ = QVTime.instance;
        host.Run(6);
        Answer("Sat, 10 Jan 2026 20:00:00 GMT");
        host.Sleep(8 * 3600);
        host.Run(1);
        Assert.InRange(QVTime.instance.NetworkNowSecs, Midday + 8 * 3600, Midday + 8 * 3600 + 1.01);
    }

    private void Ask(bool force) => QVTime.instance.GetNetworkTime((_, error) => errors.Add(error), force);
}
