using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Makes the bubbles of a scene.</summary>
public sealed class TooltipHost : Component
{
    public Template tooltip_fab;

    public SceneObject Spawn(SceneObject go, string message, HorizontalAlignment h_align, VerticalAlignment v_align, Vector2 offset)
    {
        var bubble = Pool.Take(tooltip_fab, go);
        bubble.Get<Rectangle>()!.Anchored = Vector2.Zero;
        // The bubble stands on the canvas of its subject: the shop and the guide lie over the game's own.
        bubble.SetParent(go.GetInParents<Canvas>()?.Owner, keepWorld: true);
        bubble.Get<Tooltip>()!.Init(go, message, h_align, v_align, offset);
        return bubble;
    }
}
