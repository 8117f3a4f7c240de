using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Engine;

namespace Vostle;

/// <summary>The form in which the profile is saved. Null keeps what the constructor set, like a missing key.</summary>
public static class ProfileJson
{
    /// <summary>For amounts that may outgrow what other readers of JSON take for a number.</summary>
    public const JsonNumberHandling AsText = JsonNumberHandling.WriteAsString | JsonNumberHandling.AllowReadingFromString;

    public static JsonSerializerOptions Options { get; } = new(Json.Options)
    {
        TypeInfoResolver = JsonTypeInfoResolver.Combine(SaveShapes.Default.WithAddedModifier(Json.KeepFields), Json.Options.TypeInfoResolver)
            .WithAddedModifier(Arrange),
    };

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, Options);

    public static byte[] WriteBytes<T>(T record) => JsonSerializer.SerializeToUtf8Bytes(record, Options);

    /// <exception cref="JsonException">The text is damaged or holds something else.</exception>
    public static T Read<T>(string text) where T : class => JsonSerializer.Deserialize<T>(text, Options) ?? throw Nothing();

    /// <exception cref="JsonException">The tree holds something else.</exception>
    public static T Read<T>(JsonNode tree) where T : class => tree.Deserialize<T>(Options) ?? throw Nothing();

    private static JsonException Nothing() => new("the record is null");

    /// <summary>The fields of a base class come first, what is computed from fields comes last.</summary>
    private static void Arrange(JsonTypeInfo type)
    {
        if (type.Kind == JsonTypeInfoKind.Enumerable && type.Type.IsAssignableTo(typeof(IList)) && !type.Type.IsArray) type.OnDeserialized = DropNulls;
        if (type.Kind != JsonTypeInfoKind.Object) return;
        var properties = type.Properties.OrderBy(p => p.AttributeProvider is PropertyInfo).ThenBy(Depth).ToList();
        type.Properties.Clear();
        foreach (var property in properties)
        {
            // Where nothing can be set, the compiler's description throws.
            if (property.AttributeProvider is PropertyInfo { CanWrite: false }) property.Set = null;
            if (property.Set is { } set && !property.PropertyType.IsValueType)
                property.Set = (record, value) => { if (value is not null) set(record, value); };
            type.Properties.Add(property);
        }
    }

    /// <summary>No list of the game expects an empty place.</summary>
    private static void DropNulls(object list)
    {
        var items = (IList)list;
        for (int i = items.Count - 1; i >= 0; i--)
            if (items[i] is null) items.RemoveAt(i);
    }

    private static int Depth(JsonPropertyInfo property)
    {
        int depth = 0;
        for (var type = ((MemberInfo)property.AttributeProvider!).DeclaringType; type is not null; type = type.BaseType) depth++;
        return depth;
    }
}
