namespace Engine;

public static class Sorting
{
    /// <summary>Sorts in place, keeps the order of equals and allocates nothing. For the short lists of frame code.</summary>
    public static void StableSort<T>(this List<T> list, Func<T, float> key)
    {
        for (int i = 1; i < list.Count; i++)
        {
            var item = list[i];
            float own = key(item);
            int at = i;
            for (; at > 0 && key(list[at - 1]) > own; at--) list[at] = list[at - 1];
            list[at] = item;
        }
    }
}
