using System.Reflection;
using Engine;
using Vostle;

namespace Tests;

/// <summary>Public fields that are declared plainly and yet are none: neither the template nor the scene has filled them.</summary>
public static class OpenFields
{
    private static readonly NullabilityInfoContext nullability = new();
    private static readonly Dictionary<Type, FieldInfo[]> plain_fields = [];

    public static List<string> Find() =>
    [
        .. Objects.FindAll<Component>().Where(static component => component.GetType().Assembly == typeof(Game).Assembly)
            .SelectMany(static component => GetPlainFields(component.GetType()).Where(field => field.GetValue(component) == null).Select(field => $"{component.GetType().Name}.{field.Name}"))
            .Distinct().Order(),
    ];

    private static FieldInfo[] GetPlainFields(Type type)
    {
        if (plain_fields.TryGetValue(type, out var known)) return known;
        return plain_fields[type] = [.. type.GetFields(BindingFlags.Public | BindingFlags.Instance)
            .Where(static field => !field.FieldType.IsValueType && nullability.Create(field).ReadState == NullabilityState.NotNull)];
    }
}
