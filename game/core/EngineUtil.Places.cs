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

    /// <summary>
    /// The area that the sprites of an object's direct children cover, in world units, and the mean of their centres, in which a child
    /// without a sprite counts as one at the origin. Its own place when it has no children.
    /// </summary>
    public static (Vector2 min, Vector2 max) GetBounds(SceneObject go)
    {
        var (points, centres) = (new List<Vector2>(), Vector2.Zero);
        foreach (var child in go.Children)
        {
            if (child.Get<SpriteRenderer>()?.Sprite is not { } sprite) continue;
            var size = new Vector2(sprite.Width, sprite.Height) / pixels_per_unit * child.WorldScale;
            var corner = child.WorldPosition - sprite.Pivot * size;
            points.AddRange([corner, corner + size]);
            centres += corner + size / 2;
        }
        points.Add(go.Children.Count > 0 ? centres / go.Children.Count : go.WorldPosition);
        return (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
    }
}
