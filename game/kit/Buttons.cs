using Engine;

namespace Vostle;

/// <summary>Buttons by what they do. Their content is a line of words, icons and labels: <c>Buttons.Go("Level", Icon.Gold, price)</c>.</summary>
public static class Buttons
{
    /// <summary>A green button: does something useful at once.</summary>
    public static QVButton Go(params ReadOnlySpan<Piece> content) => Make(ButtonColor.GREEN, content);

    /// <summary>A golden button: the main answer of a screen.</summary>
    public static QVButton Main(params ReadOnlySpan<Piece> content) => Make(ButtonColor.GOLD, content);

    /// <summary>A blue button: changes what is shown, or something that can be undone.</summary>
    public static QVButton Tool(params ReadOnlySpan<Piece> content) => Make(ButtonColor.BLUE, content);

    /// <summary>A red button: gives something away for good, or closes.</summary>
    public static QVButton Stop(params ReadOnlySpan<Piece> content) => Make(ButtonColor.RED, content);

    /// <summary>A plum-coloured button: leads to another screen, or gives an answer that should not tempt.</summary>
    public static QVButton Door(params ReadOnlySpan<Piece> content) => Make(ButtonColor.PLUM, content);

    /// <summary>The button that leads back. The back key presses it, too.</summary>
    public static QVButton Back()
    {
        var button = Make(new QVButton { Meaning = "back" }, ButtonColor.PLUM, Icon.Back);
        button.Owner.Add(new AndroidBackButton());
        return button;
    }

    /// <summary>A violet button: does something whose result is a matter of luck.</summary>
    public static QVButton Gamble(params ReadOnlySpan<Piece> content) => Make(ButtonColor.VIOLET, content);

    public static QVButton Make(ButtonColor color, params ReadOnlySpan<Piece> content) => Make(new QVButton(), color, content);

    /// <summary>Gives a button of a special kind, such as one that asks first, its look and content.</summary>
    public static T Make<T>(T button, ButtonColor color, params ReadOnlySpan<Piece> content) where T : QVButton
    {
        var inside = Dress(button, color);
        inside.Add(new Row { Spacing = 3, Align = Align.Centre });
        foreach (var piece in content) inside.Add(piece.Part.Free(""));
        return button;
    }

    /// <summary>A button that asks: the first press shows the question for some seconds, a second one counts.</summary>
    public static ConfirmedButton Asking(ButtonColor color, Piece content, Piece question, ButtonColor? armed = ButtonColor.GOLD)
    {
        var (usual, asking) = (Line.Of(content).Fill(name: "usual"), Line.Of(question).Fill(name: "question").Hidden());
        var button = new ConfirmedButton { content_container = usual, confirm_indicator = asking, armed_color = armed };
        Dress(button, color).With(usual, asking);
        return button;
    }

    /// <summary>Adds the stripe that slides across a button while something loads.</summary>
    public static AsyncButton Loader(QVButton button)
    {
        var chunk = Skin.Fill(Tone.Main with { A = 0.25f });
        button.Owner.Add(new SceneObject("loader") { Rectangle.Fill(2, 2, 2, 4).Clipping(), chunk.At(-30, 0, 24, 60, "chunk") });
        var loader = new AsyncButton { loader_chunk = chunk };
        button.Owner.Add(loader);
        return loader;
    }

    /// <summary>A button whose content is placed by hand. Its face is 3 units lower than the button.</summary>
    public static QVButton Holding(ButtonColor color, params ReadOnlySpan<SceneObject?> content)
    {
        var button = new QVButton();
        Dress(button, color).With(content);
        return button;
    }

    private static SceneObject Dress(QVButton button, ButtonColor color)
    {
        var face = new RaisedFace();
        var inside = new SceneObject("content") { face.content };
        _ = new SceneObject { new Image(), button, face, inside };
        face.Color = color;
        // What a blue or a plum-coloured button does can be undone.
        button.IsForGood |= color is not (ButtonColor.BLUE or ButtonColor.PLUM);
        return inside;
    }

    /// <summary>A tab. It can't be pressed while its page is shown.</summary>
    public static QVButton Tab(params ReadOnlySpan<Piece> content)
    {
        var button = new QVButton { dim_children = false };
        var line = Rectangle.Fill();
        var inside = new SceneObject("content") { line, new Row { Spacing = 2, Align = Align.Centre, Insets = new(0, 1, 0, 0) } };
        foreach (var piece in content)
        {
            if (piece.Part is Label label) (label.IsBold, label.Ring, label.Shadow) = (false, null, Tone.Outline);
            inside.Add(piece.Part.Free(""));
        }
        button.Faces = new(Skin.Sprite("tab_highlighted"), Skin.Sprite("tab_pressed"), Skin.Sprite("tab_disabled"));
        _ = new SceneObject { Skin.Of("tab"), button, new TabFace { content = line }, inside };
        return button;
    }
}
