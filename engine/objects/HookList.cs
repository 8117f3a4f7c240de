namespace Engine;

/// <summary>
/// All components with one kind of hook, in their order. Who arrives while the list is walked is first called in the next walk;
/// who is gone is skipped and swept out later.
/// </summary>
internal sealed class HookList<T> where T : class
{
    private readonly List<Hook> members = [], arrivals = [];

    /// <summary>A component as what it is and as what it does: asking for its kind in every frame would take longer than most hooks.</summary>
    public readonly record struct Hook(Component Component, T Does)
    {
        public bool IsReady => Component is { IsLive: true, HasStarted: true };
    }

    public void Add(Component component)
    {
        if (component is T does) arrivals.Add(new(component, does));
    }

    /// <summary>The members, with the arrivals sorted in. Walk by index up to the count at the beginning.</summary>
    public List<Hook> Walk()
    {
        if (arrivals.Count == 0) return members;
        foreach (var hook in arrivals)
        {
            int at = members.Count;
            while (at > 0 && Life.Compare(members[at - 1].Component, hook.Component) > 0) at--;
            members.Insert(at, hook);
        }
        arrivals.Clear();
        return members;
    }

    public void Sweep()
    {
        members.RemoveAll(static hook => hook.Component.IsGone);
        arrivals.RemoveAll(static hook => hook.Component.IsGone);
    }

    public void Clear()
    {
        members.Clear();
        arrivals.Clear();
    }
}
