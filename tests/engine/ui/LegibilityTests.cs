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
        Assert.Equal(faults, Legibility.Find().Count);
    }
}
