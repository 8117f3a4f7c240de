using Engine;

namespace Vostle;

public static partial class EngineUtil
{
    /// <summary>At once for lists whose child numbers are used in the same frame.</summary>
    public static void DestroyAllChildren(SceneObject go, bool immediate = false)
    {
        for (int i = go.Children.Count - 1; i >= 0; i--)
            if (immediate) Objects.DestroyNow(go.Children[i]);
            else Objects.Destroy(go.Children[i]);
    }

    /// <summary>Back to the pool.</summary>
    public static void DespawnAllChildren(SceneObject go)
    {
        for (int i = go.Children.Count - 1; i >= 0; i--) Pool.Return(go.Children[i]);
    }

    public static void ActivateAllChildren(SceneObject go, bool active)
    {
        foreach (var child in go.Children) child.Active = active;
    }
}
