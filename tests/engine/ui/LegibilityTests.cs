/*
 * Checks that Legibility.Find reports texts that can't be read and leaves alone those that are out
 * of sight on purpose. Each case builds a small scene, places a cover last if it needs one, and
 * counts or reads the faults found. The dark grey 0x202020 serves both as a hard colour on the
 * black ground and as an opaque cover.
 */
using Engine;

namespace Tests;

public sealed class LegibilityTests : IDisposable
{
    private readonly Stage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData("abc", false, 0)]
    [InlineData("<color=#202020>abc</color>", false, 1)]
    [InlineData("<color=#202020>abc</color>", true, 0)]
    public void Words_of_any_colour_are_judged_while_they_are_in_sight(string text, bool isCovered, int faults)
    {
        stage.Add(new SceneObject("text") { Rectangle.At(10, 10, 60, 40), new Label { Text = text } });
        if (isCovered) stage.Add(new SceneObject("cover") { Rectangle.At(10, 10, 60, 40), new Image { Color = Rgba.Hex(0x202020) } });
        // The grey comes from a tag and not from the label's own colour, so the check has to judge
        // the letters as drawn. A full cover takes the words out of sight, and the fault with
        // them.
        Assert.Equal(faults, Legibility.Find().Count);
    }

    /// <summary>The list is 40 high and ends with a sill of 10. The cover hides the lower half of the letters of a text at 10.</summary>
    [Theory]
    [InlineData(10, false, "")]
    [InlineData(10, true, "is hidden")]
    [InlineData(-4, false, "")]
    [InlineData(27, false, "")]
    [InlineData(37, false, "")]
    public void A_list_may_cut_its_texts_at_its_edges_and_nothing_else_may(float y, bool isCovered, string fault)
    {
        var content = new SceneObject("content") { Rectangle.At(0, 0, 60, 80), new SceneObject("row") { Rectangle.At(0, y, 60, 12), new Label { Text = "abc", Align = Align.TopLeft } } };
        stage.Add(new SceneObject("list")
        {
            Rectangle.At(10, 10, 60, 40), new ScrollView { Content = content }, content,
            new SceneObject("sill") { Rectangle.At(0, 30, 60, 10), new Image { Color = Rgba.Hex(0x202020) } },
        });
        // Placed beside the list and not in it. At y = 10 the letters fill 20 to 27 on the canvas
        // and the cover starts at 24. The sill hides letters in the same way at 27 and 37, but as
        // part of the list it causes no fault.
        if (isCovered) stage.Add(new SceneObject("cover") { Rectangle.At(10, 24, 60, 10), new Image { Color = Rgba.Hex(0x202020) } });
        stage.Host.Frame();
        var faults = Legibility.Find();
        if (fault == "") Assert.Empty(faults);
        else Assert.Contains($"row \"abc\" {fault}", Assert.Single(faults));
    }
}
