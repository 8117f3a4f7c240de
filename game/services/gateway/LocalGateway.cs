using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

/// <summary>The game's server, played by the game itself: the same requests, answered from the data folder and this computer's clock.</summary>
public sealed class LocalGateway(IFiles files) : IWebServer
{
    private const string save_path = "/default/save";

    private readonly Lock one_at_a_time = new();

    /// <summary>Saves are long and a disk is slow, so they are kept beside the game.</summary>
    public Task<WebAnswer> Answer(WebRequest request, CancellationToken stop) =>
        files.IsSlow && new Uri(request.Address).AbsolutePath == save_path ? Task.Run(() => Answer(request), stop) : Task.FromResult(Answer(request));

    private WebAnswer Answer(WebRequest request) => new Uri(request.Address).AbsolutePath switch
    {
        "/default/time" => new(200) { Headers = { ["Date"] = Clock.Utc.ToString("R", CultureInfo.InvariantCulture) } },
        // Read anew each time: another game may have written there.
        save_path => CallSaves(request),
        "/default/codes" => Call(request, GatewayCodes.Call),
        _ => new(404),
    };

    private WebAnswer CallSaves(WebRequest request)
    {
        lock (one_at_a_time) return Call(request, new GatewaySaves(files).Call);
    }

    /// <summary>One remote call: a method's name, its parameters and an id in, a result or an error out.</summary>
    private static WebAnswer Call(WebRequest request, Func<string, JsonObject, JsonObject> call)
    {
        JsonObject answer = [];
        try
        {
            var message = JsonNode.Parse(request.Text) as JsonObject ?? throw new JsonException();
            answer["id"] = GatewayParams.Text(message, "id");
            answer["result"] = call(GatewayParams.Text(message, "method"), message["params"] as JsonObject ?? []);
        }
        catch (JsonException) { return new(400); }
        catch (GatewayException e)
        {
            answer["error"] = new JsonObject { ["code"] = e.Code, ["message"] = e.Message, ["data"] = e.Payload };
        }
        return new(200, answer.ToJsonString());
    }
}
