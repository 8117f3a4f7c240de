namespace Engine;

/// <summary>A pooled copy of a list, for loops that can hurt, heal, add or remove somebody: <c>using var all = Snapshot.Of(list)</c>.</summary>
public readonly struct Snapshot<T> : IDisposable
{
    private static readonly Stack<List<T>> pool = [];
    private readonly List<T> items;

    internal Snapshot(IReadOnlyList<T> source)
    {
        items = pool.Count > 0 ? pool.Pop() : [];
        for (int i = 0; i < source.Count; i++) items.Add(source[i]);
    }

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
    public static Snapshot<T> Of<T>(IReadOnlyList<T> list) => new(list);
}
