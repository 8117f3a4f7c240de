using Engine;

namespace Vostle;

/// <summary>Progress bars, 5, 8 or 14 units high. Only the highest have room for a label.</summary>
public static class Bars
{
    /// <summary>A bar of something that is under way.</summary>
    public static ProgressBar Gold(Label? label = null) => Make("gold", label);

    /// <summary>A bar of something that is finished.</summary>
    public static ProgressBar Green(Label? label = null) => Make("green", label);

    /// <summary>The bar of a monster's health, 5 units high.</summary>
    public static ProgressBar Health() => Make("thin_green", null);

    public static ProgressBar Make(string color, Label? label)
    {
        var fill = new Rectangle { AnchorMin = new(0, 0), AnchorMax = new(0, 1), Pivot = new(0, 0) };
        var bar = new ProgressBar { fill = fill, label = label };
        _ = new SceneObject
        {
            Skin.Of("bar"), bar,
            new SceneObject("track") { Rectangle.Fill(1, 1, 1, 1), new SceneObject("fill") { fill, Skin.Of("bar_fill_" + color) } },
            label?.Fill(2, 1, 2, 1),
        };
        return bar;
    }
}
