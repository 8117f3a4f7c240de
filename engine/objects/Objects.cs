namespace Engine;

/// <summary>All living objects: finding them, and letting them go.</summary>
public static class Objects
{
    private static readonly List<SceneObject> doomed = [];
    private static readonly List<Component> doomedComponents = [];

    internal static readonly List<SceneObject> RootList = [];

    /// <summary>Objects without a parent, in the order in which their scenes were loaded.</summary>
    public static IReadOnlyList<SceneObject> Roots => RootList;

    internal static void Reset()
    {
        RootList.Clear();
        doomed.Clear();
        doomedComponents.Clear();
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

    /// <summary>It goes at the end of the frame; until then it works and is found.</summary>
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

    /// <summary>For lists whose child numbers are used at once.</summary>
    public static void DestroyNow(SceneObject? x)
    {
        if (x == null || x.IsGone) return;
        Remove(x);
        Life.Sweep();
    }

    /// <summary>Lets all doomed ones go, with whatever their last hooks destroy.</summary>
    internal static void Bury()
    {
        if (doomed.Count == 0 && doomedComponents.Count == 0) return;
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

    private static void QuietAll(SceneObject x)
    {
        for (int i = 0; i < x.ComponentList.Count; i++) Quiet(x.ComponentList[i]);
        for (int i = 0; i < x.ChildList.Count; i++) QuietAll(x.ChildList[i]);
    }

    private static void Quiet(Component component)
    {
        if (!component.IsLive) return;
        component.IsLive = false;
        Routines.StopAll(component);
        try { component.CallTurnedOff(); }
        catch (Exception e) { Log.Error(e); }
    }

    private static void EndAll(SceneObject x)
    {
        for (int i = 0; i < x.ComponentList.Count; i++) End(x.ComponentList[i]);
        for (int i = 0; i < x.ChildList.Count; i++) EndAll(x.ChildList[i]);
        x.IsGone = true;
    }

    private static void End(Component component)
    {
        if (component.IsGone) return;
        if (component.WasCreated)
            try { component.CallDestroyed(); }
            catch (Exception e) { Log.Error(e); }
        component.IsGone = true;
    }
}
