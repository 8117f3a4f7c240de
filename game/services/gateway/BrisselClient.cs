using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;
using Engine;

namespace Vostle;

/// <summary>Calls the methods of one address of the game's server, and not too many at once.</summary>
public sealed class BrisselClient(string endpoint_uri, string api_key, Component coro_host)
{
    private const float HottestForCall = 100, HeatOfCall = 30;

    /// <summary>Parameters may also be anonymous types, whose members are properties.</summary>
    private static readonly JsonSerializerOptions any_members = new(Json.Options) { TypeInfoResolver = new DefaultJsonTypeInfoResolver() };

    public uint next_request_id;

    /// <summary>Each call raises it by 30; a second takes 1 away.</summary>
    public float heat;

    /// <summary>Calls back exactly once: in this call when it is refused, else later. No response reached the game when it is none.</summary>
    public void CallRemoteMethod(
        string method_name, object @params, Action<RPCMessage.SuccessResponse> on_success, Action<RPCMessage.FailureResponse?> on_failure)
    {
        if (heat > HottestForCall)
        {
            on_failure(OwnFailure("Too much heat"));
            return;
        }
        heat += HeatOfCall;
        var message = new RPCMessage.Request
        {
            method = method_name,
            @params = JsonSerializer.SerializeToNode(@params, any_members)!.AsObject(),
            id = CreateRequestID(),
        };
        var request = new WebRequest("POST", endpoint_uri)
        {
            Body = JsonSerializer.SerializeToUtf8Bytes(message, Json.Options),
            Headers =
            {
                ["Content-Type"] = "application/json; charset=utf-8",
                ["Accept"] = "application/json",
                ["x-api-key"] = api_key,
            },
        };
        Web.Send(request, answer => TakeAnswer(answer, on_success, on_failure), coro_host);
    }

    public string CreateRequestID() => next_request_id++.ToString(CultureInfo.InvariantCulture);

    public void Step(float dt) => heat = Math.Max(0, heat - dt);

    private static void TakeAnswer(WebAnswer answer, Action<RPCMessage.SuccessResponse> on_success, Action<RPCMessage.FailureResponse?> on_failure)
    {
        if (!answer.IsOk)
        {
            on_failure(null);
            return;
        }
        // What the callbacks do must not count as a damaged answer, or both would be called.
        RPCMessage.Response response;
        try { response = Parse(answer.Text); }
        catch (JsonException) { response = OwnFailure("Unable to parse response"); }
        if (response is RPCMessage.SuccessResponse success) on_success(success);
        else on_failure((RPCMessage.FailureResponse)response);
    }

    private static RPCMessage.Response Parse(string text)
    {
        var answer = JsonNode.Parse(text) as JsonObject ?? throw new JsonException();
        return answer["error"] is null
            ? ProfileJson.Read<RPCMessage.SuccessResponse>(answer)
            : ProfileJson.Read<RPCMessage.FailureResponse>(answer);
    }

    private static RPCMessage.FailureResponse OwnFailure(string message) => new() { id = "reqid", error = new() { message = message } };
}
