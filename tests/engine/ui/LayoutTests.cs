/*
 * Checks where rows, columns and grids put their children, when they do so again, and how sizes
 * fitted to content pass up through nested groups. Tile makes children of a known size, and Places
 * turns their positions into one string to compare. Layout normally happens in Host.Frame, so a
 * test changes something, runs a frame and reads Places; Ui.LayoutNow does it without one.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class LayoutTests : IDisposable
{
    private readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    private static SceneObject Tile(string name, float width = 10, float height = 10) => new(name) { Rectangle.At(0, 0, width, height) };

    /// <summary>The children's upper left corners, seen from the group's.</summary>
    private static string Places(SceneObject group) => string.Join(' ', group.Children.Select(child =>
    {
        var rect = child.Get<Rectangle>()!;
        var corner = child.Position + new Vector2(rect.Min.X, rect.Max.Y) - new Vector2(group.Get<Rectangle>()!.Min.X, group.Get<Rectangle>()!.Max.Y);
        // Scene y points up, so it is flipped to count downwards. Subtracting from 0 instead of
        // negating keeps a zero from being printed as "-0".
        return $"{corner.X},{0 - corner.Y}";
    }));

    public static TheoryData<LayoutGroup, string> Groups => new()
    {
        { new Row { Spacing = 2 }, "0,0 12,0 34,0" },
        { new Row { Spacing = 2, Insets = new(5, 3), Align = Align.Right }, "51,20 63,15 85,20" },
        { new Column { Spacing = 1, Align = Align.Top }, "45,0 40,11 45,32" },
        { new Column { Align = Align.BottomRight }, "90,10 80,20 90,40" },
        { new Grid { Gaps = new(35, 4) }, "0,0 45,0 0,24" },
        { new Grid { Gaps = new(1, 1), Align = Align.Centre }, "29,15 40,15 61,15" },
    };

    [Theory]
    [MemberData(nameof(Groups), DisableDiscoveryEnumeration = true)]
    public void Children_stand_in_order(LayoutGroup layout, string expected)
    {
        var group = stage.Add(new SceneObject("group") { Rectangle.At(0, 0, 100, 50), layout, Tile("a"), Tile("b", 20, 20), Tile("c") });
        stage.Host.Frame();
        // The tiles are 10, 20 and 10 wide. Right-aligned with a spacing of 2 they take 44, so
        // they start at 100 - 5 - 44 = 51. In the first grid 10 + 35 + 20 + 35 + 10 = 110 exceeds
        // 100, so the third tile moves to a new line at 20 + 4 = 24.
        Assert.Equal(expected, Places(group));
    }

    [Fact]
    public void A_group_works_only_when_something_in_it_has_changed()
    {
        var group = stage.Add(new SceneObject("group") { Rectangle.At(0, 0, 100, 50), new Row(), Tile("a"), Tile("b"), Tile("c") });
        stage.Host.Frame();
        // Taken once by place, because the order of Children changes below.
        var (a, b, c) = (group.Children[0], group.Children[1], group.Children[2]);
        b.Get<Rectangle>()!.X += 7;
        stage.Host.Frame();
        // Moving a child by hand doesn't wake the group: b stays at 10 + 7 and c where it was.
        Assert.Equal("0,0 17,0 20,0", Places(group));
        a.Active = false;
        stage.Host.Frame();
        // Switching a off does wake it. The others close up, while a itself keeps its old place.
        Assert.Equal("0,0 0,0 10,0", Places(group));
        a.Active = true;
        b.Get<Rectangle>()!.InLayout = false;
        b.Get<Rectangle>()!.X = 55;
        c.SiblingIndex = 0;
        stage.Host.Frame();
        // The order is now c, a, b. Since b is out of the layout, it stays at 55 and takes up no
        // room.
        Assert.Equal("0,0 10,0 55,0", Places(group));
        Objects.Destroy(c);
        stage.Host.Frame();
        Assert.Equal("0,0 55,0", Places(group));
    }

    [Fact]
    public void A_bubble_fits_its_text_and_its_parts_at_once()
    {
        var text = new Label { Text = "ab cd", Wraps = true };
        var bubble = stage.Add(new SceneObject("bubble")
        {
            new Rectangle { Width = 24, Height = 0, Fit = Fit.Height }, new Column { Insets = new(4), Spacing = 2 },
            new SceneObject("text") { new Rectangle { AnchorMin = new(0, 0), AnchorMax = new(1, 0), Fit = Fit.Height }, text },
            new SceneObject("row") { new Row { Spacing = 1 }, Tile("a", 3, 3), new SceneObject("b") { new Label { Text = "abc" } } },
        });
        var size = bubble.Get<Rectangle>()!;
        Ui.LayoutNow(size);
        // Two lines in a width of 16, and below them a row as high as its text.
        Assert.Equal(new Vector2(24, 4 + 18 + 2 + 7 + 4), size.Size);
        Assert.Equal("4,4 4,24", Places(bubble));
        // 3 + 1 + 14 = 18 wide, though only 16 are free inside the bubble: the row is not
        // squeezed.
        Assert.Equal(new Vector2(18, 7), bubble.Child("row")!.Get<Rectangle>()!.Size);

        text.Text = "ab";
        // A new text alone leaves the size as it was until the next frame, which gives 4 + 7 + 2 +
        // 7 + 4 = 24.
        Assert.Equal(35, size.Height);
        stage.Host.Frame();
        Assert.Equal(24, size.Height);
        size.Width = 60;
        text.Text = "ab cd ef gh ij";
        stage.Host.Frame();
        // Of the 52 units inside, four words take 48 and five would take 61, so there are two
        // lines again.
        Assert.Equal(35, size.Height);
    }
}
