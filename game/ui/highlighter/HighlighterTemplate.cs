/*
 * Builds four black panels and dark corners that OverlayHighlighter gets as fields. Each panel
 * begins as a line without thickness along one edge of the screen, so nothing is covered until its
 * rectangle is changed.
 */
using System.Numerics;
using Engine;

namespace Vostle;

[Content]
public static class HighlighterTemplate
{
    public static void Register() => Templates.Register("overlay_highlighter", Build);

    private static SceneObject Build()
    {
        // The numbers are left, bottom, right and top as shares of the screen: (0, 0, 0, 1) is the
        // full height at the left edge, with no width.
        var (left, right, top, bottom) = (Edge(0, 0, 0, 1), Edge(1, 0, 1, 1), Edge(0, 1, 1, 1), Edge(0, 0, 1, 0));
        var corners = Skin.Of("dark_corners");
        return new("")
        {
            Rectangle.Fill(), new OverlayHighlighter { left = left, right = right, top = top, bottom = bottom, corners = corners },
            Panel(left, "left"), Panel(right, "right"), Panel(top, "top"), Panel(bottom, "bottom"), corners.Fill(name: "corners"),
        };
    }

    private static Rectangle Edge(float left, float bottom, float right, float top) =>
        new() { AnchorMin = new(left, bottom), AnchorMax = new(right, top), Pivot = Vector2.Zero };

    /// <summary>
    /// The button lets the dark take taps. The panels must stay direct children of the
    /// highlighter's object, since IsShut leaves out controls by looking at their parent.
    /// </summary>
    private static SceneObject Panel(Rectangle place, string name) => new(name) { place, new Image { Color = Rgba.Black }, new Button() };
}
