using Engine;

namespace Vostle;

/// <summary>An icon of the column whose words change. They stand beside it on a plate, and can be pressed like the icon itself.</summary>
public readonly record struct IconFlag(SceneObject View, QVButton Button, Label Label, SceneObject Words)
{
    internal const int width = 100;
    /// <summary>Layout units. <c>low</c> is the least height, <c>behind_button</c> where the plate begins under the button.</summary>
    private const int low = 35, line_height = 11, rim = 8, button_width = 26, behind_button = 20, lip = 3;

    /// <param name="lines">How many lines its words need at most.</param>
    public static IconFlag Make(ButtonColor color, Image icon, int lines = 2)
    {
        int height = Math.Max(low, lines * line_height + rim);
        var label = Text.Lines("", Align.Left, Tone.Main);
        var button = Buttons.Holding(color, icon.In(0, 0, button_width, low - lip, "icon"));
        var reach = new Image { Color = Rgba.Clear, TakesTouches = true };
        button.Owner.Add(reach.At(button_width, 0, width - button_width, height));
        var words = new SceneObject("words") { Rectangle.Fill(button_width + 1, 1, 0, 1), label.Fill(name: "label") };
        var view = new SceneObject
        {
            Rectangle.At(0, 0, width, height), new Group(), new ConditionalIcon { icon = icon, label = label },
            Skin.WorldPlate().Fill(behind_button, name: "plate"), words, button.At(0, 0, button_width, low),
        };
        return new(view, button, label, words);
    }
}
