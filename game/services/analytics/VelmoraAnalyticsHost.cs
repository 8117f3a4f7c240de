using System.Runtime.InteropServices;
using Engine;

namespace Vostle;

/// <summary>Keeps the client of the game's own server over all scenes. Nobody starts one as long as there is no such server.</summary>
public sealed class VelmoraAnalyticsHost : Component, IFrame, IAppPause
{
    private static VelmoraAnalyticsHost? current;

    static VelmoraAnalyticsHost() => Host.OnReset(static () => current = null);

    public static VelmoraAnalyticsHost instance
    {
        get
        {
            if (current.Exists()) return current;
            current = new();
            Templates.Place(new SceneObject("") { current }).KeepOverScenes();
            return current;
        }
    }

    /// <summary>None once the player has opted out: what still waited to be sent is dropped with it.</summary>
    public VelmoraAnalyticsClient? client { get => field == null || DataConsent.MayReport ? field : field = null; set; }

    /// <summary>Nothing before the player has agreed.</summary>
    public void Init(string app_id, string user_id)
    {
        if (!DataConsent.MayReport) return;
        client = new VelmoraEngineClient(this);
        client.Init(app_id, user_id, $"{RuntimeInformation.ProcessArchitecture}", RuntimeInformation.RuntimeIdentifier, App.Version);
    }

    public void Event(string name, IReadOnlyDictionary<string, object>? fields) => client?.Event(name, fields);

    public void Frame(float dt) => client?.Step(Clock.RealDt);

    public void Paused(bool paused) => client?.StartOrContinueSession();
}
