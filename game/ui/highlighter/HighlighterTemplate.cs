using System.Numerics;
using Engine;

namespace Vostle;

[Content]
public static class HighlighterTemplate
{
    /// <summary>Whoever pauses wants to look at the fight.</summary>
    private const float pause_veil = 0.55f;

    public static void Register()
    {
        Templates.Register("overlay_highlighter", static () => Build(1));
        Templates.Register("pause_highlighter", static () => Build(pause_veil));
    }

    private static SceneObject Build(float density)
    {
        var (left, right, top, bottom) = (Edge(0, 0, 0, 1), Edge(1, 0, 1, 1), Edge(0, 1, 1, 1), Edge(0, 0, 1, 0));
        return new("")
        {
            Rectangle.Fill(), new OverlayHighlighter { left = left, right = right, top = top, bottom = bottom },
            Panel(left, "left", density), Panel(right, "right", density), Panel(top, "top", density), Panel(bottom, "bottom", density),
        };
    }

    private static Rectangle Edge(float left, float bottom, float right, float top) =>
        new() { AnchorMin = new(left, bottom), AnchorMax = new(right, top), Pivot = Vector2.Zero };

    private static SceneObject Panel(Rectangle place, string name, float density) =>
        new(name) { place, new Group { Alpha = density }, new Image { Color = Rgba.Black }, new Button() };
}
