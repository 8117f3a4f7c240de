/*
 * Compares drawn pixels with letter pictures to check how images are sliced, filled radially,
 * clipped and faded. A test places objects on the Stage and reads a region through Shown, which
 * takes a new shot, so changed properties are seen without a separate frame. CrookedPixels adds a
 * check on the scene itself, that things stand on whole units.
 */
using Engine;

namespace Tests;

public sealed class ImageTests : IDisposable
{
    private readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData("frame", 10, 10, "rrggbbggrr/rrggggggrr/ggwwwwwwgg")]
    [InlineData("tiled_frame", 12, 8, "rrgbggbggbrr/rrggggggggrr/ggwwwwwwwwgg/bgwwwwwwwwgb/ggwwwwwwwwgg/ggwwwwwwwwgg/rrggggggggrr/rrgbggbggbrr")]
    [InlineData("frame", 3, 4, "rrr/rrr/rrr/rrr")]
    public void Corners_keep_their_size_and_edges_are_stretched_or_repeated(string sprite, int width, int height, string expected)
    {
        stage.Add(new SceneObject("x") { Rectangle.At(20, 30, width, height), new Image { Sprite = Stage.Sprite(sprite) } });
        // The sprite is 2 + 3 + 2 wide. At width 10 the edge "gbg" is stretched to "ggbbgg"; tiled
        // at width 12 it is repeated over 8 pixels and cut off, "gbggbggb". At 3 by 4 the borders
        // leave no room for a middle, and only red corners remain.
        Assert.StartsWith(expected, stage.Shown(20, 30, width, height));
        Assert.Equal(new string('.', width), stage.Shown(20, 29, width, 1));
        Assert.Null(CrookedPixels.Find());
    }

    [Fact]
    public void What_is_centred_with_an_odd_rest_stands_on_whole_units()
    {
        // The card leaves 270 - 31 = 239 units beside it and the text 31 - 18 = 13, so plain
        // halving would put both on half units.
        stage.Add(new SceneObject("card")
        {
            Rectangle.Middle(31, 20), new Image { Color = new(1, 0, 0) },
            new SceneObject("icon") { new Image { Sprite = Stage.Sprite("picture") } },
            new SceneObject("text") { Rectangle.Middle(18, 7), new Label { Text = "abc", Align = Align.Centre } },
        });
        stage.Host.Frame();
        Assert.Null(CrookedPixels.Find());

        // The check itself must see what is off.
        stage.Canvas.Child("icon")!.Scale = new(1.5f);
        Assert.Contains("icon", CrookedPixels.Find());
    }

    [Fact]
    public void A_radial_fill_grows_clockwise_from_the_top()
    {
        var image = new Image { Radial = 0.25f };
        stage.Add(new SceneObject("x") { Rectangle.At(0, 0, 4, 4), image });
        // A quarter of the turn covers the upper right 2 by 2 pixels, and a half covers the whole
        // right side.
        Assert.Equal("..ww/..ww/..../....", stage.Shown(0, 0, 4, 4));
        image.Radial = 0.5f;
        Assert.Equal("..ww/..ww/..ww/..ww", stage.Shown(0, 0, 4, 4));
        image.Radial = 0;
        Assert.Equal("..../....", stage.Shown(0, 0, 4, 2));
    }

    [Fact]
    public void Nested_clips_intersect_and_group_alpha_multiplies()
    {
        var group = new Group();
        stage.Add(new SceneObject("outer")
        {
            Rectangle.At(0, 0, 6, 6), group,
            new SceneObject("inner") { Rectangle.At(2, 0, 8, 3), new SceneObject("fill") { Rectangle.At(-5, -5, 50, 50), new Image() } },
        });
        stage.Canvas.Child("outer")!.Get<Rectangle>()!.Clips = true;
        // Child also finds "inner", which lies one level deeper. The clips span 0 to 6 and 2 to 10
        // across, and 0 to 6 and 0 to 3 down, so 4 by 3 pixels from column 2 remain of the large
        // fill.
        stage.Canvas.Child("inner")!.Get<Rectangle>()!.Clips = true;
        Assert.Equal("..wwww../..wwww../..wwww../........", stage.Shown(0, 0, 8, 4));
        group.Alpha = 0.5f;
        Assert.Equal("?", stage.Shown(3, 1, 1, 1));
    }

    [Fact]
    public void What_clips_may_turn()
    {
        // With both anchors on one point, SizeOffset is the size itself, and the window is centred
        // on (10, 10). The fill is far larger, so the shape seen is that of the clip alone: 6 by
        // 2, and after the turn 2 by 6.
        var window = new SceneObject("window")
        {
            new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Anchored = new(10, -10), SizeOffset = new(6, 2), Clips = true },
            new SceneObject("fill") { Rectangle.Middle(50, 50), new Image() },
        };
        stage.Add(window);
        Assert.Equal("......../.wwwwww./.wwwwww./........", stage.Shown(6, 8, 8, 4));
        window.Rotation = 90;
        Assert.Equal("..../.ww./.ww./.ww./.ww./.ww./.ww./....", stage.Shown(8, 6, 4, 8));
    }
}
