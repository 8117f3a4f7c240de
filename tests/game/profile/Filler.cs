using System.Collections;
using System.Reflection;
using System.Text.Json.Serialization;

namespace Tests;

/// <summary>Gives every saved field of a record, and of the records in it, a value that differs from its default.</summary>
static class Filler
{
    public static object Fill(Type type, int seed)
    {
        if (type == typeof(string)) return $"text {seed}";
        if (type == typeof(bool)) return true;
        if (type == typeof(DateTime)) return new DateTime(2026, 1, 1 + seed % 28, 0, 0, 0, DateTimeKind.Utc);
        if (type.IsEnum) return Enum.ToObject(type, 3);
        if (type.IsPrimitive || type == typeof(decimal)) return Convert.ChangeType(100 + seed, type);

        object record = Activator.CreateInstance(type)!;
        if (record is IList list)
        {
            list.Add(Fill(type.GetGenericArguments()[0], seed + 1));
            return list;
        }
        int i = seed;
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
            if (!field.IsDefined(typeof(JsonIgnoreAttribute)))
                field.SetValue(record, Fill(Nullable.GetUnderlyingType(field.FieldType) ?? field.FieldType, ++i));
        return record;
    }
}
