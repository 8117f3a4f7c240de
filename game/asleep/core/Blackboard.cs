using Engine;

namespace Vostle;

/// <summary>Values that a behaviour keeps on an object from frame to frame.</summary>
public sealed class Blackboard : Component
{
    private readonly Dictionary<string, object?> objs = [];

    public void Set<T>(string key, T val) => objs[key] = val;

    /// <summary>The value must be there and of this very type: a number is not converted.</summary>
    public T Get<T>(string key) => (T)objs[key]!;

    public T Get<T>(string key, T default_value) => Has(key) ? Get<T>(key) : default_value;

    public bool Has(string key) => objs.ContainsKey(key);

    public void Unset(string key) => objs.Remove(key);
}
