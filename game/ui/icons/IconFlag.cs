using Engine;

namespace Vostle;

/// <summary>An icon of the column whose words change. They stand beside it on a plate, and can be pressed like the icon itself.</summary>
public readonly record struct IconFlag(SceneObject View, QVButton Button, Label Label, SceneObject Words)
{
    internal const int width = 101;
    private const int height = 35, button_width = 27, behind_button = 20, lip = 3;

    /// <param name="is_urgent">What is gone in seconds keeps its words.</param>
    public static IconFlag Make(ButtonColor color, Image icon, bool is_urgent = false)
    {
        var label = Text.Lines("", Align.Left, Tone.Main);
        var button = Buttons.Holding(color, icon.In(0, 0, button_width, height - lip, "icon"));
        var (reach, lid) = (new Image { Color = Rgba.Clear, TakesTouches = true }, new Image { Color = Rgba.Clear });
        button.Owner.Add(reach.At(button_width, 0, width - button_width, height));
        var words = new SceneObject("words") { Rectangle.Fill(button_width - behind_button + 1, 1, 0, 1).Clipping(), label.Fill(name: "label") };
        var sheet = new SceneObject("sheet") { Rectangle.Fill(), Skin.WorldPlate().Fill(name: "plate"), words };
        var drawer = new SceneObject("drawer") { Rectangle.Fill(behind_button).Clipping(), sheet };
        var view = new SceneObject { Rectangle.At(0, 0, width, height), new Group(), new ConditionalIcon { icon = icon, label = label }, drawer, button.At(0, 0, button_width, height) };
        view.Add(new SceneObject("lid")
        {
            Rectangle.At(0, 0, button_width, height), lid,
            new FlagWords { is_urgent = is_urgent, flag = view, drawer = drawer, words = sheet, lid = lid, reach = reach },
        });
        return new(view, button, label, words);
    }
}
