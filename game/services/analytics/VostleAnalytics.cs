using Engine;

namespace Vostle;

/// <summary>Reports what the player does to whoever is allowed to listen; at first that is nobody.</summary>
public static partial class VostleAnalytics
{
    private const float sample_chance = 0.25f;

    /// <summary>The event's name and its fields, which nobody may change.</summary>
    public static Action<string, IReadOnlyDictionary<string, object>>? sink;

    static VostleAnalytics() => Host.OnReset(() =>
    {
        sink = null;
        num_session_embarks = 0;
    });

    private static void DuplicateEvent(string name, params ReadOnlySpan<(string key, object value)> fields)
    {
        if (sink is null) return;
        var parms = new Dictionary<string, object>(fields.Length);
        foreach (var (key, value) in fields) parms[key] = value is Enum ? value.ToString()! : value;
        sink.Raise(name, parms);
    }

    private static bool IsSampled() => Util.Chance(sample_chance);
}
