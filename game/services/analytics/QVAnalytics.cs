using Engine;

namespace Vostle;

/// <summary>What any game may report to the platform. Nobody hears of anything before the player has agreed, nor after opting out.</summary>
public abstract class QVAnalytics
{
    private const float default_sample_chance = 0.25f;

    public static float sample_chance = default_sample_chance;

    /// <summary>The platform's listener: the event's name and its fields, which nobody may change. At first there is none.</summary>
    public static Action<string, IReadOnlyDictionary<string, object>>? sink;

    static QVAnalytics() => Host.OnReset(static () => (sink, sample_chance) = (null, default_sample_chance));

    public static void Version(string version) => Report("version", ("what", version));
    public static void View(string what) => Report("view", ("what", what));
    public static void Toggle(string what, bool val) => Report("toggle", ("what", what), ("value", val));
    public static void IAP(string item_id, float price) => Report("transaction", ("context", "store"), ("price", price), ("item_id", item_id));
    public static void IAPFailed(string what) => Report("iap_failed", ("what", what));
    public static void RestoreIAP(bool result) => Report("restore_iap", ("result", result));
    public static void AdUnavailable(string type) => Report("ad_unavailable", ("type", type));
    public static void ErrorDialog(string what) => Report("error_dialog", ("what", what));

    public static void WatchAd(string type)
    {
        if (EngineRandom.Value <= sample_chance) Report("watch_ad", ("type", type));
    }

    protected static void Report(string name, params ReadOnlySpan<(string key, object value)> fields)
    {
        if (sink != null && DataConsent.MayReport) sink.Raise(name, Collect(fields));
    }

    protected static Dictionary<string, object> Collect(ReadOnlySpan<(string key, object value)> fields)
    {
        var parms = new Dictionary<string, object>(fields.Length);
        foreach (var (key, value) in fields) parms[key] = value is Enum ? value.ToString()! : value;
        return parms;
    }
}
