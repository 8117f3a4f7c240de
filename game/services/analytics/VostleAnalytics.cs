using Engine;

namespace Vostle;

/// <summary>Reports what the player does: to the platform, and to the game's own server once somebody has started that client.</summary>
public abstract partial class VostleAnalytics : QVAnalytics
{
    private const float default_sample_chance = 0.25f;

    public new static float sample_chance = default_sample_chance;

    static VostleAnalytics() => Host.OnReset(static () => (sample_chance, num_session_embarks) = (default_sample_chance, 0));

    /// <summary>To both, with the same fields.</summary>
    private static void DuplicateEvent(string name, params ReadOnlySpan<(string key, object value)> fields)
    {
        if (!DataConsent.MayReport) return;
        var parms = Collect(fields);
        sink.Raise(name, parms);
        VelmoraAnalyticsHost.instance.Event(name, parms);
    }

    /// <summary>To the game's own server only.</summary>
    private static void Tell(string name, Dictionary<string, object>? parms = null)
    {
        if (DataConsent.MayReport) VelmoraAnalyticsHost.instance.Event(name, parms);
    }

    /// <summary>Drawn before consent is looked at: a run with a fixed seed must not depend on it.</summary>
    private static bool IsSampled() => Util.Chance(sample_chance);
}
