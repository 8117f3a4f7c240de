using Engine;

namespace Vostle;

/// <summary>An icon of the column whose words change. They stand beside it on a plate, and can be pressed like the icon itself.</summary>
public readonly record struct IconFlag(SceneObject View, QVButton Button, Label Label)
{
    private const int width = 105, height = 35, button_width = 27, behind_button = 20, lip = 3;

    public static IconFlag Make(ButtonColor color, Image icon)
    {
        var label = Text.Lines("", Align.Left, Tone.Main);
        var button = Buttons.Holding(color, icon.In(0, 0, button_width, height - lip, "icon"));
        button.Owner.Add(new Image { Color = Rgba.Clear, TakesTouches = true }.At(button_width, 0, width - button_width, height, "reach"));
        var view = new SceneObject
        {
            Rectangle.At(0, 0, width, height), new Group(), new ConditionalIcon { icon = icon, label = label },
            Skin.WorldPlate().Fill(behind_button, name: "plate"),
            new SceneObject("words") { Rectangle.Fill(button_width + 2, 1, 0, 1).Clipping(), label.Fill(name: "label") },
            button.At(0, 0, button_width, height),
        };
        return new(view, button, label);
    }
}
