namespace Vostle;

/// <summary>Computes a value at the first request for its key. Only the key decides, not what <c>create</c> captures besides.</summary>
public sealed class Memoizer<K, V> where K : notnull
{
    private readonly Dictionary<K, V> map = [];

    public V Get(K key, Func<V> create)
    {
        if (!map.TryGetValue(key, out var value)) map[key] = value = create();
        return value;
    }

    /// <summary>The same for what is asked in every frame: a function that captures nothing allocates nothing.</summary>
    public V Get(K key, Func<K, V> create)
    {
        if (!map.TryGetValue(key, out var value)) map[key] = value = create(key);
        return value;
    }
}
