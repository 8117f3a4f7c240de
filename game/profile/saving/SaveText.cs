using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vostle;

internal static class SaveText
{
    // A tree would find out about double keys much later, in the middle of an upgrade.
    private static readonly JsonDocumentOptions strict = new() { AllowDuplicateProperties = false };

    /// <exception cref="JsonException">It is no record.</exception>
    public static JsonObject Parse(string text) => JsonNode.Parse(text, null, strict) as JsonObject ?? throw new JsonException("this is no record");
}
