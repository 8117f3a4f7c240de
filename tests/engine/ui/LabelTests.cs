/*
 * Checks how a Label measures, wraps, colours and aligns its text, and that changing it costs no
 * memory once it has warmed up. The constructor places one shared label of 60 by 40 at (10, 10),
 * and each test sets its properties. Measure is asked directly with a text and a width, while the
 * drawing tests read pixels through Stage.Shown, mostly in the rows where letters begin or end.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class LabelTests : IDisposable
{
    private readonly Stage stage = new();
    private readonly Label label = new();

    public LabelTests() => stage.Add(new SceneObject("text") { Rectangle.At(10, 10, 60, 40), label });

    public void Dispose() => stage.Dispose();

    // Body letters are 4 wide and 1 apart, a space is 3; lines are 11 apart and capitals 7 high.
    [Theory]
    [InlineData("abc", 8, false, 1000, 14, 7)]
    [InlineData("ab c", 8, false, 1000, 17, 7)]
    [InlineData("abc", 8, true, 1000, 17, 7)]
    [InlineData("abc", 7, false, 1000, 11, 5)]
    [InlineData("abc", 16, false, 1000, 28, 14)]
    [InlineData("abc", 32, false, 1000, 56, 28)]
    [InlineData("a\nbc", 8, false, 1000, 9, 18)]
    [InlineData("a\n\nbc\n", 8, false, 1000, 9, 40)]
    [InlineData("ab cd ef", 8, false, 22, 22, 18)]
    [InlineData("ab cd ef", 8, false, 20, 9, 29)]
    [InlineData("abcdef ab", 8, false, 10, 29, 18)]
    [InlineData("a<size=16>b</size>c", 8, false, 1000, 19, 14)]
    [InlineData("<color=#ff0000>a<color=green>b</color></color>", 8, false, 1000, 9, 7)]
    [InlineData("a<b>c", 8, false, 1000, 24, 7)]
    [InlineData("a < b", 8, false, 1000, 20, 7)]
    [InlineData("", 8, false, 1000, 0, 0)]
    public void Measures(string text, float size, bool bold, float width, float expectedWidth, float expectedHeight)
    {
        (label.Size, label.IsBold) = (size, bold);
        // "abc" is 3 * 4 + 2 = 14 wide, and a space adds 3. "ab cd" needs 22, so it just fits a
        // width of 22 but breaks at 20, while a single word wider than the limit stays whole.
        // Every line break adds 11, even one at the end: 7 + 3 * 11 = 40. A tag that isn't known,
        // such as <b>, is measured as letters.
        Assert.Equal(new Vector2(expectedWidth, expectedHeight), label.Measure(text, width));
    }

    [Fact]
    public void Tags_colour_raise_and_nest_and_the_ring_lies_behind_all_letters()
    {
        label.Text = "a<color=#ff0000>b<voffset=2>c</voffset></color>d";
        // Only the c, raised by 2, reaches rows 8 and 9. From row 10 on all four letters stand
        // side by side.
        Assert.Equal("..........rrrr....../..........rrrr....../wwww.rrrr.rrrr.wwww.", stage.Shown(10, 8, 20, 3));

        label.Text = "ab";
        label.Ring = new(0, 0, 1);
        // Ring pictures are 6 by 9 around letters of 4 by 7, so they begin one pixel further left
        // and higher, and two neighbours share the column between the letters.
        Assert.Equal("bbbbbbbbbbb/bwwwwbwwwwb", stage.Shown(9, 9, 11, 2));
        (label.Ring, label.Shadow) = (null, new(0, 1, 0));
        // Letters end in row 16, and the shadow shows one row below them.
        Assert.Equal("wwww.wwww/gggg.gggg/.........", stage.Shown(10, 16, 9, 3));
        label.Color = new(1, 1, 1, 0);
        // The shadow would show in this row if it kept its own opacity, so the label's alpha has
        // to fade it too.
        Assert.Equal(".........", stage.Shown(10, 12, 9, 1));
    }

    [Fact]
    public void Aligned_lines_and_the_place_of_the_last_character()
    {
        (label.Text, label.Align, label.Wraps) = ("abcdefgh ijklmnop q", Align.Bottom, true);
        // 60 wide: 39 + 4 + 39 don't fit, 39 + 4 + 4 do. Two lines, centred, on the rectangle's foot at 50.
        Assert.Equal("......wwww.w", stage.Shown(10, 49, 12, 1));
        var corner = label.LastCharacter;
        // The last line is 47 wide, which leaves 6.5 on either side, taken as 6. The place is
        // measured from the label's upper left corner with y pointing up, so the foot is at -40.
        Assert.Equal(new Vector2(6 + 47, -40), corner);
    }

    [Fact]
    public void Numbers_and_equal_texts_allocate_nothing()
    {
        label.SetNumber(-1234567, grouped: true);
        Assert.Equal("-1,234,567", label.Text);
        label.SetNumber(1234);
        Assert.Equal("1234", label.Text);

        // An equal string that is a different object, so comparing references would not recognise
        // it as the same text.
        string text = new("equal".ToCharArray());
        label.Text = "equal";
        stage.Host.Draws = true;
        int number = 0;
        void Change()
        {
            label.Text = text;
            stage.Host.Frame();
            label.SetNumber(++number % 50 + 100_000, grouped: true);
            stage.Host.Frame();
        }
        // The numbers repeat after 50 rounds, so 60 rounds show each of them before counting
        // starts. Whatever is kept per number then exists already.
        for (int i = 0; i < 60; i++) Change();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) Change();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
