using Engine;

namespace Vostle;

public static partial class EngineUtil
{
    /// <summary>Destroys all children, at once for lists whose child numbers are used in the same frame.</summary>
    public static void DestroyAllChildren(SceneObject go, bool immediate = false)
    {
        for (int i = go.Children.Count - 1; i >= 0; i--)
            if (immediate) Objects.DestroyNow(go.Children[i]);
            else Objects.Destroy(go.Children[i]);
    }

    /// <summary>Returns all children to the pool.</summary>
    public static void DespawnAllChildren(SceneObject go)
    {
        for (int i = go.Children.Count - 1; i >= 0; i--) Pool.Return(go.Children[i]);
    }

    public static void ActivateAllChildren(SceneObject go, bool active)
    {
        foreach (var child in go.Children) child.Active = active;
    }

    /// <summary>All active components of a type on the object and below it, but for the first on the object itself.</summary>
    public static T[] GetComponentsInChildrenOnly<T>(SceneObject go) where T : class
    {
        var found = go.GetAllInChildren<T>();
        if (go.Get<T>() is { } own) found.Remove(own);
        return [.. found];
    }

    public static T? GetComponentInChildrenOnly<T>(SceneObject go) where T : class => GetComponentsInChildrenOnly<T>(go).FirstOrDefault();

    /// <summary>The first component of a type on each object, parents first, inactive objects too.</summary>
    public static T[] GetComponentsInChildrenRecursive<T>(SceneObject go) where T : class =>
        [.. go.Get<T>() is { } own ? [own] : Array.Empty<T>(), .. go.Children.SelectMany(GetComponentsInChildrenRecursive<T>)];
}
