using Engine;

namespace Vostle;

/// <summary>Finds things by name; of two with the same name the later counts.</summary>
public abstract class ThingProvider<T> : Component where T : class
{
    private readonly Dictionary<string, T> things_dict = [];

    public List<T> things = [];

    protected abstract string NameOf(T thing);

    protected override void Created()
    {
        foreach (var thing in things) things_dict[NameOf(thing)] = thing;
    }

    public T? Find(string name) => things_dict.GetValueOrDefault(name);

    public T Get(string name) => Find(name) ?? throw new KeyNotFoundException($"there is no {typeof(T).Name} \"{name}\"");
}
