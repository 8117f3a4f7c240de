using Engine;

namespace Vostle;

public static partial class Util
{
    /// <summary>Puts an item into an ascending list at its place; an item equal to the last one goes behind it.</summary>
    public static void AddSorted<T>(List<T> list, T item) where T : IComparable<T>
    {
        if (list.Count == 0 || list[^1].CompareTo(item) <= 0)
        {
            list.Add(item);
            return;
        }
        int i = list[0].CompareTo(item) < 0 ? list.BinarySearch(item) : 0;
        list.Insert(i < 0 ? ~i : i, item);
    }

    public static T GetLast<T>(IReadOnlyList<T> list) =>
        list.Count > 0 ? list[^1] : throw new InvalidOperationException("Can't get last element of an empty list");

    public static void RemoveLast<T>(List<T> list) => list.RemoveAt(list.Count - 1);

    /// <summary>All values of an enumeration in ascending order; the platform's own list has negative values last.</summary>
    public static T[] EnumToArray<T>() where T : struct, Enum
    {
        var values = Enum.GetValues<T>();
        Array.Sort(values);
        return values;
    }

    /// <summary>The value after this one; after the last comes the first.</summary>
    public static T After<T>(this T[] values, T value) => values[(Array.IndexOf(values, value) + 1) % values.Length];

    public static string ListToString<T>(IEnumerable<T> list) => string.Join(",", list);

    public static T DeepCopy<T>(T other) => Json.Read<T>(Json.Write(other))!;
}
