using Engine;

namespace Vostle;

/// <summary>Switches, and boxes to tick.</summary>
public static class Switches
{
    /// <summary>A switch of 28 x 14 units. It also takes touches up to <paramref name="reach"/> units beside it.</summary>
    public static QVToggle Switch(float reach = 3) => Make("switch", reach);

    /// <summary>A switch with two words side by side, the right one for on. A tap chooses the one it meets.</summary>
    public static SlideToggle Either(string off, string on, float width, float height)
    {
        var (half, shown) = (width / 2, new SceneObject("on") { Rectangle.Fill().Clipping() });
        shown.With(Skin.Hollow().At(0, 0, width, height, "place"), Skin.Of("button_blue").At(half, 0, half, height, "plate"));
        var toggle = new SlideToggle();
        _ = new SceneObject { Skin.Hollow(), new Slider { Fill = shown }, toggle, Skin.Of("button_blue").At(0, 0, half, height, "plate"), shown };
        toggle.Owner.With(Text.Thin(off).At(0, 0, half, height - 3), Text.Thin(on).At(half, 0, half, height - 3), Reach.Beyond(3));
        return toggle;
    }

    /// <summary>A box of 25 x 25 units to be ticked.</summary>
    public static QVToggle CheckBox() => Make("check_box", 0);

    private static QVToggle Make(string name, float reach)
    {
        var (on, off) = (Skin.Sprite(name + "_on"), Skin.Sprite(name + "_off"));
        var toggle = new QVToggle
        {
            on_spr = on, on_down_spr = Down(name + "_on") ?? on,
            off_spr = off, off_down_spr = Down(name + "_off") ?? off,
        };
        _ = new SceneObject { Skin.Of(name + "_on"), new QVButton { Faces = new(Pressed: toggle.on_down_spr) }, toggle, Reach.Beyond(reach) };
        return toggle;
    }

    private static Sprite? Down(string name) => Sprites.Get("gui_atlas", name + "_pressed");
}

/// <summary>Areas that take touches for a small button beyond its edge.</summary>
public static class Reach
{
    public static SceneObject Beyond(float units) => Beyond(units, units, units, units);

    public static SceneObject Beyond(float left, float top, float right, float bottom) =>
        new("reach") { Rectangle.Fill(-left, -top, -right, -bottom), new Image { Color = Rgba.Clear, TakesTouches = true } };
}
