namespace Engine;

/// <summary>A pooled copy of a list, for loops that can hurt, heal, add or remove somebody: <c>using var all = Snapshot.Of(list)</c>.</summary>
public readonly struct Snapshot<T> : IDisposable
{
    private static readonly Stack<List<T>> pool = [];
    private readonly List<T> items;

    public Snapshot() => items = pool.Count > 0 ? pool.Pop() : [];

    internal List<T> Items => items;

    public int Count => items.Count;

    public T this[int i] => items[i];

    public List<T>.Enumerator GetEnumerator() => items.GetEnumerator();

    public void Dispose()
    {
        items.Clear();
        pool.Push(items);
    }
}

public static class Snapshot
{
    public static Snapshot<T> Of<T>(IReadOnlyList<T> list)
    {
        var copy = new Snapshot<T>();
        copy.Items.AddRange(list);
        return copy;
    }

    /// <summary>The components of a kind on an object and below it.</summary>
    public static Snapshot<T> Below<T>(SceneObject x, bool activeOnly = false) where T : class
    {
        var found = new Snapshot<T>();
        x.Collect(found.Items, activeOnly);
        return found;
    }
}
