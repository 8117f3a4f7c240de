namespace Vostle;

/// <summary>When to ask for the time, to send, and to say that the player is still there.</summary>
public partial class VelmoraAnalyticsClient
{
    private const float
        min_time_between_sends = 10, max_time_between_sends = 60, time_between_heartbeats = 60,
        min_time_between_handshakes = 10, max_time_between_handshakes = 300;

    public float time_between_sends = min_time_between_sends;
    public float send_ttl = min_time_between_sends;
    public float heartbeat_ttl = time_between_heartbeats;
    public float time_between_handshakes = min_time_between_handshakes;
    public float handshake_ttl = min_time_between_handshakes;

    /// <summary>By the real clock.</summary>
    public void Step(float dt)
    {
        if (!has_inited) return;
        if (handshake_ttl > 0 && !has_handshaken && !is_handshaking && (handshake_ttl -= dt) <= 0) Handshake(OnHandshake);
        if (!has_handshaken) return;

        now += dt;
        if (send_ttl > 0 && !is_sending && (send_ttl -= dt) <= 0) Send(OnSend);
        if ((heartbeat_ttl -= dt) > 0) return;
        StartOrContinueSession();
        heartbeat_ttl = time_between_heartbeats;
    }

    /// <summary>After a failure at the longest interval, nobody asks again in this run.</summary>
    private void OnHandshake(bool success)
    {
        if (success || time_between_handshakes >= max_time_between_handshakes) return;
        time_between_handshakes += min_time_between_handshakes;
        handshake_ttl = time_between_handshakes;
    }

    private void OnSend(bool success)
    {
        time_between_sends = success ? min_time_between_sends : Math.Min(time_between_sends + min_time_between_sends, max_time_between_sends);
        send_ttl = time_between_sends;
    }
}
