namespace Vostle;

/// <summary>Several values under each key; keys ascend, and values of one key stay in the order in which they came.</summary>
public sealed class SortedMultiDictionary<TKey, TValue> where TKey : notnull
{
    private readonly SortedDictionary<TKey, List<TValue>> _data = [];

    public List<TValue> Values => GetValues();

    public void Add(TKey k, TValue v)
    {
        if (!_data.TryGetValue(k, out var values)) _data[k] = values = [];
        values.Add(v);
    }

    public void Remove(TKey k, TValue v)
    {
        if (_data.TryGetValue(k, out var values)) values.Remove(v);
    }

    /// <summary>A new list: listeners may remove themselves while it is walked.</summary>
    public List<TValue> GetValues() => [.. _data.Values.SelectMany(values => values)];
}
