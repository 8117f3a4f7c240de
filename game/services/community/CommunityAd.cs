using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

/// <summary>The icon beside the world that leads to where players meet. The place may move, so the game's server is asked for it.</summary>
public sealed class CommunityAd : Component
{
    private readonly string endpoint_uri = Gateway.Endpoint("/default/discord");

    public string invite_url = DefaultLink;
    public QVButton button;

    /// <summary>Where players meet until the server names another place; "" when there is none.</summary>
    public static string DefaultLink => Environment.GetEnvironmentVariable("VOSTLE_COMMUNITY") ?? "";

    protected override void Started()
    {
        button.OnClick += Open;
        if (Gateway.ApiKey == "" || !DataConsent.MayReport) return;
        Web.Send(new("GET", endpoint_uri) { Headers = { ["x-api-key"] = Gateway.ApiKey } }, TakeAnswer, owner: this);
    }

    private void Open()
    {
        App.OpenAddress(invite_url);
        VostleUtil.GetProfile().data.has_viewed_discord = true;
        VostleUtil.GetProfile().SaveLocal();
        VostleAnalytics.View("discord_ad");
    }

    /// <summary>Whatever can't be read or leads elsewhere leaves the link as it is.</summary>
    private void TakeAnswer(WebAnswer answer)
    {
        if (!answer.IsOk) return;
        try
        {
            if (JsonNode.Parse(answer.Text) is JsonObject found && found["url"] is JsonValue url && url.TryGetValue(out string? text) && IsTrusted(text))
                invite_url = text;
        }
        catch (JsonException) { }
    }

    private static bool IsTrusted(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeHttps
        && Uri.TryCreate(DefaultLink, UriKind.Absolute, out var known) && uri.Host == known.Host;
}
