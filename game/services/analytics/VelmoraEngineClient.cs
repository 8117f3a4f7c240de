/*
 * Carries out the two requests of the base class: a HEAD, whose date header sets the clock, and a
 * POST with the waiting events as JSON. Each sets its flag until the answer is there, which keeps
 * Step from starting a second one. The callback then lets the base class choose the next interval.
 */
using System.Globalization;
using System.Text;
using Engine;

namespace Vostle;

/// <summary>Talks to the server with the engine's web requests.</summary>
public sealed class VelmoraEngineClient(Component coro_host) : VelmoraAnalyticsClient
{
    private const DateTimeStyles utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;

    protected override void Handshake(Action<bool> on_complete)
    {
        is_handshaking = true;
        Web.Send(new("HEAD", endpoint), answer =>
        {
            // The single & makes TryParse run even after a failed answer; with && the compiler
            // would not accept date as assigned below.
            bool is_known = answer.IsOk & DateTime.TryParse(answer.Headers.GetValueOrDefault("date"), CultureInfo.InvariantCulture, utc, out var date);
            if (is_known) SyncClock(date);
            is_handshaking = false;
            on_complete(is_known);
        }, coro_host);
    }

    protected override void Send(Action<bool> on_complete)
    {
        if (!has_handshaken || !has_inited || is_sending || cached_events.Count == 0)
        {
            // An empty queue counts as a success and brings back the shortest interval.
            on_complete(has_handshaken && has_inited && !is_sending);
            return;
        }
        is_sending = true;
        // This copy settles what the answer may remove; later events stay in the queue.
        var sent = cached_events.ToArray();
        var request = new WebRequest("POST", endpoint) { Body = Encoding.UTF8.GetBytes(Json.Write(sent)), Headers = { ["Content-Type"] = "application/json" } };
        Web.Send(request, answer =>
        {
            // A full queue may have dropped some of them meanwhile.
            if (answer.IsOk)
                while (cached_events.TryPeek(out var oldest) && sent.Contains(oldest)) cached_events.Dequeue();
            is_sending = false;
            on_complete(answer.IsOk);
        }, coro_host);
    }
}
