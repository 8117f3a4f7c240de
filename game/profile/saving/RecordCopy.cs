using System.Reflection;

namespace Vostle;

/// <summary>A copy of a saved record and of every record in it, to be written out while the game goes on. It shares only what isn't saved.</summary>
internal static class RecordCopy
{
    private static readonly Func<object, object> clone =
        typeof(object).GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

    /// <summary>How each type is copied, since a long game has thousands of a few.</summary>
    private static readonly Dictionary<Type, Func<object, object>> copiers = new() { [typeof(string)] = static text => text };

    public static T Of<T>(T record) where T : class => (T)Learn(typeof(T))(record);

    /// <summary>Finding out what the save consists of takes longer than reading or writing one, so it may begin beside the game.</summary>
    public static Func<object, object> Learn(Type type)
    {
        lock (copiers) return CopierOf(type);
    }

    private static Func<object, object> CopierOf(Type type)
    {
        if (copiers.TryGetValue(type, out var known)) return known;
        bool is_list = type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);
        return copiers[type] = is_list ? CopierOfList(type.GetGenericArguments()[0]) : CopierOfRecord(type);
    }

    private static Func<object, object> CopierOfRecord(Type type)
    {
        var parts = ProfileJson.Options.GetTypeInfo(type).Properties.Where(static part => part.Get != null && !part.PropertyType.IsValueType).ToArray();
        // What a record reckons at the first question must not be reckoned beside the game.
        var reckoned = parts.Where(static part => part.Set == null).Select(static part => part.Get!).ToArray();
        var inner = parts.Where(static part => part.Set != null && part.PropertyType != typeof(string))
            .Select(static part => (get: part.Get!, set: part.Set!, copy: CopierOf(part.PropertyType))).ToArray();
        return record =>
        {
            foreach (var get in reckoned) get(record);
            object copy = clone(record);
            foreach (var (get, set, copy_part) in inner)
                if (get(record) is { } part) set(copy, copy_part(part));
            return copy;
        };
    }

    private static Func<object, object> CopierOfList(Type item) =>
        typeof(RecordCopy).GetMethod(item.IsValueType ? nameof(OfValues) : nameof(OfRecords), BindingFlags.Static | BindingFlags.NonPublic)!
            .MakeGenericMethod(item).CreateDelegate<Func<Func<object, object>>>()();

    private static Func<object, object> OfValues<T>() => static list => new List<T>((List<T>)list);

    private static Func<object, object> OfRecords<T>() where T : class
    {
        var copy_item = CopierOf(typeof(T));
        return list =>
        {
            var items = (List<T>)list;
            var copy = new List<T>(items.Count);
            foreach (var item in items) copy.Add(item == null ? item! : (T)copy_item(item));
            return copy;
        };
    }
}
