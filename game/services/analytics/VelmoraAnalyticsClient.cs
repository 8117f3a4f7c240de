using Engine;

namespace Vostle;

/// <summary>Collects events and sends them in batches to the game's own server, by whose clock they are dated.</summary>
public abstract partial class VelmoraAnalyticsClient
{
    private const int cache_limit = 499;

    private string app_id = "", user_id = "", device_model = "", operating_system = "", platform = "", app_version = "";

    /// <summary>The server's clock, in seconds since the year 1.</summary>
    protected double now = -1;

    public readonly string endpoint = Gateway.Endpoint("/velmora_gateway/events");
    public bool has_inited;
    public bool is_sending;
    public bool has_handshaken;
    public bool is_handshaking;
    /// <summary>Waiting to be sent.</summary>
    public readonly Queue<VelmoraEvent> cached_events = [];
    /// <summary>With the real time at which each came: nobody knows the server's time yet.</summary>
    public readonly Queue<(double at, VelmoraEvent what)> pre_handshake_events = [];
    public VelmoraSession? current_session;

    /// <summary>Asks for the server's time. Calls back once, later.</summary>
    protected abstract void Handshake(Action<bool> on_complete);

    /// <summary>Sends whatever waits.</summary>
    protected abstract void Send(Action<bool> on_complete);

    public void Init(string app_id, string user_id, string device_model, string operating_system, string app_version)
    {
        (this.app_id, this.user_id, this.app_version) = (app_id, user_id, app_version);
        (this.device_model, this.operating_system) = (device_model, operating_system);
        platform = $"{VelmoraPlatform.ANDROID}";
        has_inited = true;
        Handshake(static _ => { });
        StartOrContinueSession();
    }

    public void Event(string name, IReadOnlyDictionary<string, object>? fields)
    {
        if (!has_inited) return;
        var what = new VelmoraEvent
        {
            session_id = current_session?.session_id ?? "", app_id = app_id, name = name, fields = fields, user_id = user_id,
            app_version = app_version, device_model = device_model, operating_system = operating_system, platform = platform,
        };
        if (!has_handshaken)
        {
            Add(pre_handshake_events, (Clock.RealNow, what));
            return;
        }
        what.time = Util.ToDate(now);
        Add(cached_events, what);
    }

    /// <summary>The oldest makes room.</summary>
    private static void Add<T>(Queue<T> queue, T item)
    {
        if (queue.Count > cache_limit) queue.Dequeue();
        queue.Enqueue(item);
    }

    public void StartOrContinueSession()
    {
        string? known = current_session?.session_id;
        if (current_session == null) current_session = new(Clock.Utc);
        else current_session.CheckIn(Clock.Utc);
        Event(current_session.session_id == known ? "continue_session" : "start_session", null);
    }

    /// <summary>The clock is known: whatever came before gets its date.</summary>
    protected void SyncClock(DateTime server_time)
    {
        now = server_time.Ticks / Util.nanoseconds_per_second;
        try
        {
            foreach (var (at, what) in pre_handshake_events)
            {
                what.time = Util.ToDate(now - (Clock.RealNow - at));
                cached_events.Enqueue(what);
            }
            pre_handshake_events.Clear();
        }
        // A server's clock near the year 1.
        catch (ArgumentOutOfRangeException) { VostleAnalytics.ErrorDialog("pre_shake_parse"); }
        has_handshaken = true;
    }
}
