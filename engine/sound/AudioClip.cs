namespace Engine;

/// <summary>
/// A sound by its name. An effect may have several takes, of which each play picks one; music may still be in the making, then
/// a source that plays it waits.
/// </summary>
public sealed class AudioClip(string name)
{
    private Recording[] takes = [];

    public string Name { get; } = name;
    public bool IsLoaded => takes.Length > 0;
    public double Seconds => takes.Length > 0 ? takes[0].Seconds : 0;
    public IReadOnlyList<Recording> Takes => takes;

    public AudioClip(string name, params Recording[] takes) : this(name) => Load(takes);

    public void Load(params Recording[] takes) => this.takes = takes;

    internal Recording? Pick(Random random) => takes is { Length: > 0 } all ? all[random.Next(all.Length)] : null;

    public override string ToString() => Name;
}
