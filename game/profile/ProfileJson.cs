using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Vostle;

/// <summary>
/// The one form in which records are saved: keys are field names in the order of declaration, enumerations are numbers.
/// Keys that no field has are passed over; missing ones, and null, keep what the constructor set.
/// </summary>
public static class ProfileJson
{
    /// <summary>For amounts that may outgrow what other readers of JSON take for a number.</summary>
    public const JsonNumberHandling AsText = JsonNumberHandling.WriteAsString | JsonNumberHandling.AllowReadingFromString;

    public static JsonSerializerOptions Options { get; } = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        // One odd measurement must not keep the whole profile from being written.
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { ArrangeFields } },
    };

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, Options);

    public static byte[] WriteBytes<T>(T record) => JsonSerializer.SerializeToUtf8Bytes(record, Options);

    /// <exception cref="JsonException">The text is damaged or holds something else.</exception>
    public static T Read<T>(string text) where T : class => JsonSerializer.Deserialize<T>(text, Options) ?? throw Nothing();

    public static T Read<T>(JsonNode tree) where T : class => tree.Deserialize<T>(Options) ?? throw Nothing();

    private static JsonException Nothing() => new("the record is null");

    private static void ArrangeFields(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        var saved = type.Properties.Where(IsSaved).OrderBy(IsComputed).ThenBy(p => Depth(p)).ToList();
        type.Properties.Clear();
        foreach (var property in saved)
        {
            if (property.Set is { } set && !property.PropertyType.IsValueType)
                property.Set = (record, value) => { if (value is not null) set(record, value); };
            type.Properties.Add(property);
        }
    }

    private static bool IsSaved(JsonPropertyInfo p) =>
        p.AttributeProvider is FieldInfo || p.AttributeProvider!.IsDefined(typeof(JsonIncludeAttribute), false);

    private static bool IsComputed(JsonPropertyInfo p) => p.AttributeProvider is not FieldInfo;

    /// <summary>The fields of a base class come first.</summary>
    private static int Depth(JsonPropertyInfo p)
    {
        int depth = 0;
        for (var t = ((MemberInfo)p.AttributeProvider!).DeclaringType; t is not null; t = t.BaseType) depth++;
        return depth;
    }
}
