using System.Numerics;
using Engine;

namespace Vostle;

public static partial class EngineUtil
{
    /// <summary>A place in the world as a place on a canvas, from its centre.</summary>
    public static Vector2 WorldToCanvas(Camera camera, Rectangle canvas_rect, Vector2 world_pos) =>
        (camera.ToViewport(world_pos) - new Vector2(0.5f)) * canvas_rect.Size;

    /// <summary>The anchored position that puts the pivot of <paramref name="to"/> onto that of <paramref name="from"/>.</summary>
    public static Vector2 SwitchToRectTransform(Rectangle from, Rectangle to) =>
        to.Anchored + (from.Owner.WorldPosition - to.Owner.WorldPosition) / to.Owner.WorldScale;

    public static Vector2 GetWorldCenter(Rectangle rect)
    {
        var corners = rect.Corners;
        return (corners[0] + corners[2]) / 2;
    }
}
