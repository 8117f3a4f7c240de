/*
 * Checks sprites and the camera on a 20 x 20 screen by reading single pixels. The constructor
 * registers a tiny two-coloured sprite and places the camera; the tests place objects with that
 * sprite, change them and compare the letters that Shown makes of the screen. The camera test
 * needs no picture and converts points only.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class DrawingTests : IDisposable
{
    /// <summary>
    /// Alpha is the highest byte, then blue, green and red, so red sits in the lowest one.
    /// </summary>
    private const uint Red = 0xff0000ff, Blue = 0xffff0000;

    private readonly Host host = Host.Headless(size: (20, 20));
    private readonly Sprite sprite;
    /// <summary>
    /// Half a height of 0.1 makes 20 pixels span 0.2 units, hence 100 pixels a unit.
    /// </summary>
    private readonly SceneObject camera = new("camera") { new Camera { IsMain = true, HalfHeight = 0.1f } };

    /// <summary>4 x 2 texels, the left half red, the right half blue, beside a texel that must never show.</summary>
    public DrawingTests()
    {
        var pixels = new uint[10 * 2];
        // Columns 0 and 5 are green, 1 and 2 red, 3 and 4 blue, the rest white. The flag starts at
        // column 1 and is 4 wide, so green lies directly at both sides and shows as '?' if
        // sampling goes too far.
        for (int i = 0; i < 20; i++) pixels[i] = (i % 10) switch { 0 or 5 => 0xff00ff00, < 3 => Red, < 5 => Blue, _ => 0xffffffff };
        var texture = new Texture(10, 2, pixels);
        Sprites.Add(texture, [new AtlasEntry("test", "flag", 1, 0, 4, 2) { PivotX = 2, PivotY = 2 }, new AtlasEntry("", "white", 7, 0, 1, 1)]);
        sprite = Sprites.Get("test", "flag")!;
        Templates.Place(camera);
    }

    public void Dispose() => host.Dispose();

    /// <summary>The pixels that are not background, as letters row by row.</summary>
    private string Shown(int left, int top, int width, int height)
    {
        // Each call takes a new shot of the present state, so a test can change an object and look
        // again without running a frame.
        var shot = host.Shot();
        return string.Join('/', Enumerable.Range(top, height).Select(y => string.Concat(Enumerable.Range(left, width)
            .Select(x => shot[x, y] switch { Red => 'r', Blue => 'b', 0xff000000 => '.', _ => '?' }))));
    }

    [Fact]
    public void A_sprite_stands_on_its_pivot_mirrors_and_never_bleeds()
    {
        // 100 pixels a unit here, so one texel is one pixel; the object stands in the middle.
        var x = Templates.Place(new SceneObject("x") { new SpriteRenderer { Sprite = sprite } });
        host.Frame();
        Assert.Equal("....../.rrbb./.rrbb./......", Shown(7, 7, 6, 4));
        x.ScaleX = -1;
        Assert.Equal("....../.bbrr./.bbrr./......", Shown(7, 7, 6, 4));
        x.Scale = new(2);
        Assert.Equal("..........", Shown(5, 5, 10, 1));
        // Twice the size is 8 x 4 pixels around the middle: columns 6 to 9 are red, 10 to 13 blue,
        // and both outer ones stay background.
        Assert.Equal(".rrrrbbbb.", Shown(5, 9, 10, 1));
        x.Rotation = 180;
        Assert.Equal(".bbbbrrrr.", Shown(5, 11, 10, 1));
        x.Scale = new(1.5f);
        x.Rotation = 0;
        // At 1.5 the texels no longer fall on whole pixels, where a blend or a green neighbour
        // would show as '?'.
        Assert.DoesNotContain('?', Shown(0, 0, 20, 20));
    }

    [Fact]
    public void A_breeze_moves_rows_by_whole_pixels_and_what_leaves_a_seamless_picture_comes_in_again()
    {
        var shown = new SpriteRenderer { Sprite = sprite, Breeze = new() { Top = 1, Drift = 1 } };
        Templates.Place(new SceneObject("x") { shown });
        host.Frame();
        Assert.Equal(".rrbb./.rrbb.", Shown(7, 8, 6, 2));
        host.Run(1.1f);
        // After 1.1 seconds at a drift of 1 the lower row has moved one whole pixel, while the
        // upper one stays.
        Assert.Equal(".rrbb./..rrbb", Shown(7, 8, 6, 2));
        shown.Breeze = new() { Drift = 1, IsSeamless = true };
        // Without Top both rows move, and the blue texel pushed out on the right returns on the
        // left. No frame runs in between: the shift comes from time already passed.
        Assert.Equal(".brrb./.brrb.", Shown(7, 8, 6, 2));
    }

    [Fact]
    public void Layer_then_order_then_depth_then_tree_decide_who_is_in_front()
    {
        SceneObject Make(string name, float z, int order, Layer layer) => Templates.Place(new SceneObject(name) { new SpriteRenderer { Sprite = sprite, Order = order, Layer = layer } });
        var back = Make("back", 0, 0, Layer.Character);
        var front = Make("front", 0, 0, Layer.Character);
        // Mirroring tells the two apart: "bbrr" means front is seen, "rrbb" back. Each step below
        // then lets a stronger rule overturn the weaker one before it.
        front.ScaleX = -1;
        Assert.Equal("bbrr", Shown(8, 8, 4, 1));
        front.Z = 1;
        Assert.Equal("rrbb", Shown(8, 8, 4, 1));
        front.Get<SpriteRenderer>()!.Order = 1;
        Assert.Equal("bbrr", Shown(8, 8, 4, 1));
        back.Get<SpriteRenderer>()!.Layer = Layer.Fg;
        Assert.Equal("rrbb", Shown(8, 8, 4, 1));
    }

    [Fact]
    public void Points_go_through_the_screen_and_back()
    {
        camera.Position = new(1, 2);
        var view = camera.Get<Camera>()!;
        Assert.Equal(new Vector2(10, 10), view.ToScreen(new(1, 2)));
        // 0.1 units right of the camera is 10 pixels from the middle, which is the right edge: 1
        // in the viewport, 20 on the screen.
        Assert.Equal(1, view.ToViewport(new(1.1f, 2)).X, 5);
        Assert.Equal(1.1f, view.ToWorld(new(20, 10)).X, 5);
    }
}
