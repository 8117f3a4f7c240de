namespace Engine;

/// <summary>
/// A sound by its name. An effect may have several takes, of which each play picks one; music may still be in the making, then
/// a source that plays it waits.
/// </summary>
public sealed class AudioClip(string name)
{
    private Recording[] takes = [];
    private int last;

    public string Name { get; } = name;
    public bool IsLoaded => takes.Length > 0;
    public double Seconds => takes.Length > 0 ? takes[0].Seconds : 0;
    public IReadOnlyList<Recording> Takes => takes;

    public AudioClip(string name, params Recording[] takes) : this(name) => Load(takes);

    public void Load(params Recording[] takes) => this.takes = takes;

    /// <summary>Never the same take twice in a row.</summary>
    internal Recording? Pick(Random random)
    {
        var all = takes;
        if (all.Length < 2) return all.FirstOrDefault();
        last = (last + 1 + random.Next(all.Length - 1)) % all.Length;
        return all[last];
    }

    public override string ToString() => Name;
}
