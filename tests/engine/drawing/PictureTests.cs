/*
 * Compares a single crowded screen with a stored picture, and checks the comparison itself. The
 * first test fills a stage with images, clipping, a half-transparent group and text, runs one
 * frame so that layout and drawing see all of it, and hands the shot to ExpectedPicture. The
 * second feeds the same class small pictures whose differences are known.
 */
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>One screen with everything that draws: whatever changes a pixel is seen here.</summary>
public sealed class PictureTests
{
    [Fact]
    public void Everything_that_draws_looks_as_before()
    {
        using var stage = new Stage(280, 170);
        Sprite frame = Stage.Sprite("frame"), tiled = Stage.Sprite("tiled_frame"), picture = Stage.Sprite("picture");
        stage.Add(new("pictures")
        {
            Rectangle.At(2, 2, 136, 40),
            new SceneObject("stretched") { Rectangle.At(0, 0, 24, 16), new Image { Sprite = frame } },
            new SceneObject("tiled") { Rectangle.At(28, 0, 24, 16), new Image { Sprite = tiled } },
            new SceneObject("radial") { Rectangle.At(56, 0, 14, 14), new Image { Sprite = picture, Radial = 0.7f } },
            new SceneObject("tinted") { Rectangle.At(74, 0, 14, 14), new Image { Sprite = picture, Color = new(1, 0.5f, 0.5f, 0.5f) } },
            Turned("mirrored", 99, new(-1, 1), 0, picture), Turned("turned", 116, Vector2.One, 30, picture), Turned("turned slices", 20, new(1.5f), 45, frame),
        });
        stage.Add(new("clipped")
        {
            new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Anchored = new(60, -22), SizeOffset = new(20, 12), Clips = true },
            new SceneObject("inside") { Rectangle.At(-5, 4, 24, 16), new Image { Sprite = frame } },
            new SceneObject("turned inside") { Rectangle.At(12, -3, 12, 12), new Image { Color = Rgba.Hex(0x4080ff) } },
        });
        // Set afterwards, since a C# initializer that lists components and children can't set
        // properties too.
        stage.Canvas.Child("turned inside")!.Rotation = 20;
        stage.Add(new("group")
        {
            Rectangle.At(90, 22, 40, 20), new Group { Alpha = 0.5f }, new Row { Spacing = 2 },
            new SceneObject("one") { Rectangle.At(0, 0, 8, 8), new Image() }, new SceneObject("two") { Rectangle.At(0, 0, 8, 12), new Image { Color = Rgba.Hex(0xff8000) } },
        });
        string[] texts = ["plain <color=#ff8000>orange</color> <size=4>SMALL</size> <voffset=3>up</voffset>", "wrapped at its own width", "large"];
        for (int i = 0; i < texts.Length; i++)
        {
            // Each text tries something else: the first has markup in one line, the second wraps
            // and has a shadow, the third is twice as large and has a ring.
            var label = new Label { Text = texts[i], Wraps = i == 1, Size = i == 2 ? 16 : 8 };
            if (i == 1) label.Shadow = Rgba.Hex(0x40c040);
            else if (i == 2) label.Ring = Rgba.Hex(0x4080ff);
            // i / 2 is a whole division, so texts 0 and 1 start at x = 2 and text 2 at 72, beside
            // the wrapped one.
            stage.Add(new("text") { Rectangle.At(2 + i / 2 * 70, i == 0 ? 48 : 62, 64, 30), label });
        }
        stage.Host.Frame();
        ExpectedPicture.Check(stage.Host.Shot(), "everything");
    }

    private static SceneObject Turned(string name, float x, Vector2 scale, float degrees, Sprite sprite)
    {
        // Only the sliced frame is turned by 45 degrees, and that angle also puts it in a lower
        // row, at -30 instead of -8, away from the others.
        var turned = new SceneObject(name) { new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Anchored = new(x, degrees == 45 ? -30 : -8), SizeOffset = new(14, 14) }, new Image { Sprite = sprite } };
        (turned.Scale, turned.Rotation) = (scale, degrees);
        return turned;
    }

    [Fact]
    public void A_picture_may_differ_a_little_but_not_more()
    {
        var expected = new Picture(40, 40);
        var shown = new Picture(40, 40);
        // Each of the four bytes differs by 8, which still counts as equal.
        Array.Fill(shown.Pixels, 0x08080808u);
        Assert.Equal(0, ExpectedPicture.Compare(expected, shown).Count);
        (shown[3, 2], shown[4, 2]) = (0x09000000, 0x00000900);
        // One byte that is off by 9 is enough, whichever it is: (3, 2) has it in the highest, (4,
        // 2) in the second lowest, and their other bytes match.
        var (difference, count) = ExpectedPicture.Compare(expected, shown);
        // The difference picture is white where a pixel counts and opaque black where it doesn't,
        // as at (5, 2), which is off by only 8.
        Assert.Equal((2, uint.MaxValue, 0xff000000), (count, difference[3, 2], difference[5, 2]));
        // Both pictures are blank, yet with unequal sizes all 4 x 4 pixels of the second one
        // count.
        Assert.Equal(16, ExpectedPicture.Compare(expected, new(4, 4)).Count);
    }
}
