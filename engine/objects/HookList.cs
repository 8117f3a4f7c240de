namespace Engine;

/// <summary>
/// All components with one kind of hook, in their order. Who arrives while the list is walked is first called in the next walk;
/// who is gone is skipped and swept out later.
/// </summary>
internal sealed class HookList<T> where T : class
{
    private readonly List<Component> members = [], arrivals = [];

    public void Add(Component component)
    {
        if (component is T) arrivals.Add(component);
    }

    /// <summary>The members, with the arrivals sorted in. Walk by index up to the count at the beginning.</summary>
    public List<Component> Walk()
    {
        if (arrivals.Count == 0) return members;
        foreach (var component in arrivals)
        {
            int at = members.Count;
            while (at > 0 && Life.Compare(members[at - 1], component) > 0) at--;
            members.Insert(at, component);
        }
        arrivals.Clear();
        return members;
    }

    public void Sweep()
    {
        members.RemoveAll(static component => component.IsGone);
        arrivals.RemoveAll(static component => component.IsGone);
    }

    public void Clear()
    {
        members.Clear();
        arrivals.Clear();
    }
}
