using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

/// <summary>Starts whoever finds out which advert has brought the player, unless the player is against it. Beside a desktop game there is nobody.</summary>
public sealed class AttributionBootstrapper : Component
{
    private static AttributionBootstrapper? current;

    public IInstallTracker? tracker;
    public bool has_inited;

    static AttributionBootstrapper() => Host.OnReset(static () => current = null);

    public static AttributionBootstrapper instance
    {
        get
        {
            if (current.Exists()) return current;
            current = new();
            Templates.Place(new SceneObject("attribution") { current }).KeepOverScenes();
            return current;
        }
    }

    public void Init()
    {
        if (has_inited || tracker == null || !DataConsent.MayReport) return;
        has_inited = true;
        tracker.Start(OnConversionData);
    }

    /// <summary>Tells the tracker, once, that the player has opted out.</summary>
    public void StopTracking()
    {
        var data = VostleUtil.GetProfile().data;
        if (!DataConsent.HasOptedOut || data.has_sent_opt_out_to_partners) return;
        tracker?.Stop();
        data.has_sent_opt_out_to_partners = true;
    }

    /// <summary>Only what a first start tells counts.</summary>
    public static void OnConversionData(string json)
    {
        JsonObject? data;
        try { data = JsonNode.Parse(json) as JsonObject; }
        catch (JsonException) { return; }
        if (data == null || $"{data["is_first_launch"]}".Equals("false", StringComparison.OrdinalIgnoreCase)) return;

        string status = $"{data["af_status"]}";
        bool is_organic = status == "Organic";
        VostleAnalytics.RecordConversion(status, is_organic ? "" : $"{data["media_source"]}");
        if (!is_organic) VostleUtil.GetProfile().data.is_bloop = true;
    }
}

public interface IInstallTracker
{
    /// <summary>Calls back with what it has found out, as JSON.</summary>
    void Start(Action<string> on_conversion_data);

    void Stop();
}
