/*
 * Registers a shutter whose shades rest just outside the screen, named as
 * VerticalShutterTransition looks them up.
 */
using Engine;

namespace Vostle;

[Content]
public static class VerticalShutterTemplate
{
    public static void Register() => Templates.Register("vertical_shutter", static () => new("")
    {
        Rectangle.Fill(), Shade("top_shade", 1), Shade("bottom_shade", 0), new VerticalShutterTransition(),
    });

    /// <summary>
    /// Side 1 pairs the top anchor with pivot 0, so that shade's lower edge touches the screen's
    /// top.
    /// </summary>
    private static SceneObject Shade(string name, int side) => new(name)
    {
        new Rectangle { AnchorMin = new(0, side), AnchorMax = new(1, side), Pivot = new(0.5f, 1 - side), SizeOffset = new(0, 400) },
        new Image { Color = Rgba.Hex(0x281a2c) },
    };
}
