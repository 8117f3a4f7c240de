using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vostle;

/// <summary>Reads what a client sent, whoever wrote that client.</summary>
internal static class GatewayParams
{
    /// <exception cref="JsonException">There is no such text.</exception>
    public static string Text(JsonObject from, string key) =>
        from[key] is JsonValue value && value.TryGetValue(out string? text) ? text : throw new JsonException($"no text \"{key}\"");

    /// <summary>Only records that the game wrote: an object as text, in Base64.</summary>
    public static JsonObject Save(string encoded)
    {
        try { return JsonNode.Parse(Convert.FromBase64String(encoded)) as JsonObject ?? throw new JsonException("the save is no record"); }
        catch (FormatException) { throw new JsonException("the save is damaged"); }
    }
}
