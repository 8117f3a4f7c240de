using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Makes the bubbles of a scene.</summary>
public sealed class TooltipHost : Component
{
    public Template tooltip_fab;

    public SceneObject Spawn(SceneObject go, string message, HorizontalAlignment h_align, VerticalAlignment v_align, Vector2 offset)
    {
        // The bubble stands on the canvas of its subject: the shop and the guide lie over the game's own. It doesn't grow with a subject that does.
        var bubble = Pool.Take(tooltip_fab, go.GetInParents<Canvas>()?.Owner);
        bubble.WorldPosition = EngineUtil.GetWorldCenter(go.Get<Rectangle>()!);
        bubble.Get<Tooltip>()!.Init(go, message, h_align, v_align, offset);
        return bubble;
    }
}
