using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>
/// What time it is, by the device and by the network, in seconds since the year 1. Both clocks are read once and then
/// run with the frames, so that nobody wins days by changing the computer's date while the game runs. They move before all
/// other hooks, or these would still see the evening in the first frame after a night away.
/// </summary>
[HookOrder(0)]
public sealed class QVTime : Component, IFrame
{
    private static QVTime? registered;

    public readonly string endpoint = Gateway.Endpoint("/default/time");
    public float max_time_between_network_calls = 30;

    /// <summary>The gap between two requests; a failure doubles it.</summary>
    public float min_time_between_network_calls = 5;
    public float network_call_ttl = -1;
    public bool is_request_pending;

    /// <summary>Ticks of 100 ns, whatever the name says.</summary>
    public long NowNanoSecs;
    public double NowSecs;

    /// <summary>Negative until the network has answered.</summary>
    public double NetworkNowSecs = -1;

    private readonly bool is_outside = Gateway.IsOutside;
    private bool must_ask = true;

    static QVTime() => Host.OnReset(static () => registered = null);

    public static QVTime instance => registered.OrNone() ?? Templates.Place(new SceneObject("time") { new QVTime() }).Get<QVTime>()!;

    protected override void Created()
    {
        if (!registered.Exists()) registered = this;
        NowNanoSecs = Clock.Utc.Ticks;
        SyncOtherUnits();
        Clock.Slept += AskAgain;
    }

    protected override void Destroyed() => Clock.Slept -= AskAgain;

    public void Frame(float dt)
    {
        dt = Clock.RealDt;
        NowNanoSecs += (long)(dt * Util.nanoseconds_per_second);
        if (NetworkNowSecs >= 0) NetworkNowSecs += dt;
        if (must_ask && network_call_ttl <= 0 && !is_request_pending && MayAsk) Ask(static (_, _) => { });
        SyncOtherUnits();
        if (network_call_ttl > 0) network_call_ttl -= dt;
    }

    /// <summary>The earliest of all dates while the network's time is unknown.</summary>
    public DateTime GetNetworkTime()
    {
        if (NetworkNowSecs < 0 && network_call_ttl <= 0) GetNetworkTime(static (_, _) => { }, force: false);
        return NetworkDate();
    }

    /// <summary>Calls back exactly once: at once when the time is known or may not be asked for yet.</summary>
    public void GetNetworkTime(Action<DateTime, TimeError> on_complete, bool force)
    {
        if (NetworkNowSecs >= 0 && !force) on_complete(NetworkDate(), TimeError.NONE);
        else if (network_call_ttl > 0 || is_request_pending || !MayAsk) on_complete(DateTime.MinValue, TimeError.THROTTLE);
        else Ask(on_complete);
    }

    /// <summary>Not even the time is asked of another computer before the player has agreed.</summary>
    private bool MayAsk => !is_outside || VostleProfileHost.Loaded?.has_given_gdpr_consent == true;

    public void SyncOtherUnits() => NowSecs = NowNanoSecs / (double)Util.nanoseconds_per_second;

    private DateTime NetworkDate() => NetworkNowSecs < 0 ? DateTime.MinValue : Util.ToDate(NetworkNowSecs);

    /// <summary>The computer has slept; an answer that was on its way is too old as well.</summary>
    private void AskAgain() => must_ask = true;

    private void Ask(Action<DateTime, TimeError> on_complete)
    {
        network_call_ttl = min_time_between_network_calls;
        (is_request_pending, must_ask) = (true, false);
        Web.Send(new("HEAD", endpoint), answer =>
        {
            is_request_pending = false;
            var error = Take(answer, out var date);
            must_ask |= error != TimeError.NONE;
            on_complete(date, error);
            if (error == TimeError.NETWORK)
                min_time_between_network_calls = Math.Min(max_time_between_network_calls, min_time_between_network_calls * 2);
        }, owner: this);
    }

    private TimeError Take(WebAnswer answer, out DateTime date)
    {
        date = DateTime.MinValue;
        if (!answer.IsOk) return TimeError.NETWORK;
        const DateTimeStyles utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        if (!DateTime.TryParse(answer.Headers.GetValueOrDefault("Date"), CultureInfo.InvariantCulture, utc, out date)) return TimeError.WRONG;
        NetworkNowSecs = Util.ToUniversalSecs(date);
        return TimeError.NONE;
    }
}

/// <summary>How a request for the network's time ended.</summary>
public enum TimeError
{
    NONE     = 0,
    NETWORK  = 1,
    WRONG    = 2,
    THROTTLE = 3,
}
