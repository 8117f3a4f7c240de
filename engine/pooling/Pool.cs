namespace Engine;

/// <summary>Told when an object is handed out and when it comes back.</summary>
public interface IPooled
{
    void Taken() { }

    void Returned() { }
}

/// <summary>
/// Objects to be used again. As a whole each stands as it did when it was new: whoever had it may have dragged it, let it grow or fade. What is inside
/// keeps its last state, with all movements at their ends, so whoever takes one sets everything that shows there.
/// </summary>
public static class Pool
{
    private static readonly Dictionary<Template, Stack<SceneObject>> waiting = [];

    internal static void Reset() => waiting.Clear();

    public static SceneObject Take(Template template, SceneObject? parent = null)
    {
        var x = Waiting(template);
        if (x == null)
        {
            x = Templates.Make(template, parent);
            x.Origin = new(template, x);
        }
        else
        {
            x.IsInPool = false;
            x.Origin!.Renew(x);
            x.SetParent(parent);
            x.Active = true;
        }
        Tell(x, taken: true);
        return x;
    }

    public static T Take<T>(Template template, SceneObject? parent = null) where T : class =>
        Take(template, parent).GetInAll<T>() ?? throw new InvalidOperationException($"template \"{template.Path}\" has no {typeof(T).Name}");

    /// <summary>Leaves its parent at once, since that may be destroyed or count its children. Twice does nothing; a stranger is destroyed.</summary>
    public static void Return(SceneObject? x)
    {
        if (!x.Exists()) return;
        if (x.Origin is not { } origin)
        {
            Objects.Destroy(x);
            return;
        }
        // The last callback of a tween that is finished here may be what gives it back, too.
        if (x.IsInPool) return;
        x.IsInPool = true;
        Finish(x);
        Tell(x, taken: false);
        x.Active = false;
        x.SetParent(null);
        Stack(origin.Template).Push(x);
    }

    public static void Preload(Template template, int count)
    {
        var all = new SceneObject[count];
        for (int i = 0; i < count; i++) all[i] = Take(template);
        foreach (var x in all) Return(x);
    }

    private static SceneObject? Waiting(Template template)
    {
        var stack = Stack(template);
        // Some may have died with their scene, or are about to.
        while (stack.TryPop(out var x))
            if (x is { IsGone: false, IsDoomed: false }) return x;
        return null;
    }

    private static Stack<SceneObject> Stack(Template template)
    {
        if (!waiting.TryGetValue(template, out var stack)) waiting[template] = stack = [];
        return stack;
    }

    /// <summary>Ends all movements on an object and below it: nothing may still move it at its next use.</summary>
    private static void Finish(SceneObject x)
    {
        Tweens.Kill(x, complete: true);
        // Whatever is finished may take itself away.
        using (var components = Snapshot.Of(x.Components))
            foreach (var component in components) Tweens.Kill(component, complete: true);
        using var children = Snapshot.Of(x.Children);
        foreach (var child in children) Finish(child);
    }

    private static void Tell(SceneObject x, bool taken)
    {
        using var all = Snapshot.Below<IPooled>(x);
        foreach (var pooled in all)
            try
            {
                if (taken) pooled.Taken();
                else pooled.Returned();
            }
            catch (Exception e) { Log.Error(e); }
    }
}
