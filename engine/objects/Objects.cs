namespace Engine;

/// <summary>All living objects: finding them, and letting them go.</summary>
public static class Objects
{
    /// <summary>Rounds in which doomed objects go. Things that bring each other back for ever must not stop the game.</summary>
    private const int MostRounds = 10;

    private static readonly List<SceneObject> doomed = [];
    private static readonly List<Component> doomedComponents = [];
    private static bool hasGone;

    internal static readonly List<SceneObject> RootList = [];

    /// <summary>Objects without a parent, in the order in which their scenes were loaded.</summary>
    public static IReadOnlyList<SceneObject> Roots => RootList;

    internal static void Reset()
    {
        RootList.Clear();
        doomed.Clear();
        doomedComponents.Clear();
        hasGone = false;
    }

    /// <summary>The first active one of all scenes. Slow: keep what it gives, and ask <c>Exists()</c>.</summary>
    public static T? Find<T>() where T : class
    {
        for (int i = 0; i < RootList.Count; i++)
            if (RootList[i].Search<T>(activeOnly: true) is { } found) return found;
        return null;
    }

    public static List<T> FindAll<T>() where T : class
    {
        var found = new List<T>();
        for (int i = 0; i < RootList.Count; i++) RootList[i].Collect(found, activeOnly: true);
        return found;
    }

    public static SceneObject? FindTag(string tag) => Search(tag, isTag: true);

    public static SceneObject? FindName(string name) => Search(name, isTag: false);

    private static SceneObject? Search(string text, bool isTag)
    {
        for (int i = 0; i < RootList.Count; i++)
            if (RootList[i].Search(text, isTag) is { } found) return found;
        return null;
    }

    /// <summary>Lets an object go at the end of the frame; until then it works and is found.</summary>
    public static void Destroy(SceneObject? x)
    {
        if (x == null || x.IsGone || x.IsDoomed) return;
        x.IsDoomed = true;
        doomed.Add(x);
    }

    public static void Destroy(Component? x)
    {
        if (x is { IsGone: false } && !doomedComponents.Contains(x)) doomedComponents.Add(x);
    }

    /// <summary>Takes an object away at once, for lists whose child numbers are used in this frame.</summary>
    public static void DestroyNow(SceneObject? x)
    {
        if (x == null || x.IsGone) return;
        Remove(x);
        // Not swept out at once: the hooks of this moment may still be walked.
        hasGone = true;
    }

    /// <summary>Lets all doomed ones go, with whatever their last hooks destroy.</summary>
    internal static void Bury()
    {
        if (doomed.Count == 0 && doomedComponents.Count == 0 && !hasGone) return;
        for (int i = 0; i < doomedComponents.Count; i++)
        {
            var component = doomedComponents[i];
            if (component.IsGone) continue;
            Quiet(component);
            End(component);
            component.Owner.Forget(component);
        }
        doomedComponents.Clear();
        for (int i = 0; i < doomed.Count; i++)
            if (!doomed[i].IsGone) Remove(doomed[i]);
        doomed.Clear();
        hasGone = false;
        Life.Sweep();
    }

    private static void Remove(SceneObject x)
    {
        QuietAll(x);
        EndAll(x);
        if (x.Parent != null)
        {
            x.Parent.ChildList.Remove(x);
            x.Parent.Layout?.Touch();
        }
        else RootList.Remove(x);
    }

    /// <summary>Hooks may take objects away, say back into their pool: those stay alive, with all that is below them.</summary>
    private static void QuietAll(SceneObject x)
    {
        var parent = x.Parent;
        using (var components = Snapshot.Of(x.ComponentList))
            foreach (var component in components)
                if (x.Parent == parent) Quiet(component);
        using var children = Snapshot.Of(x.ChildList);
        foreach (var child in children)
        {
            if (child.Parent != x || x.Parent != parent) continue;
            child.IsTreeActive = false;
            QuietAll(child);
        }
    }

    private static void Quiet(Component component)
    {
        if (!component.IsLive) return;
        component.IsLive = false;
        Routines.StopAll(component);
        try { component.CallTurnedOff(); }
        catch (Exception e) { Log.Error(e); }
    }

    /// <summary>Whatever the last hooks have added goes too, or it would live on where nobody finds it.</summary>
    private static void EndAll(SceneObject x)
    {
        for (int i = 0; i < x.ComponentList.Count; i++) End(x.ComponentList[i]);
        for (int round = 0; round < MostRounds && x.ChildList.Exists(static child => !child.IsGone); round++)
        {
            using var children = Snapshot.Of(x.ChildList);
            foreach (var child in children)
            {
                if (child.Parent != x || child.IsGone) continue;
                QuietAll(child);
                EndAll(child);
            }
        }
        x.IsGone = true;
    }

    private static void End(Component component)
    {
        if (component.IsEnding) return;
        Quiet(component);
        component.IsEnding = true;
        if (component.WasCreated)
            try { component.CallDestroyed(); }
            catch (Exception e) { Log.Error(e); }
        component.IsGone = true;
    }
}
