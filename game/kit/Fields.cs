using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Text fields, and lists to choose from.</summary>
public static class Fields
{
    private const int row_height = 22;

    /// <summary>One line to type into; the hint shows while it is empty.</summary>
    public static TextField Typed(string hint, int most = 40)
    {
        var (text, empty) = (Text.Body(), Text.Body(hint, color: Tone.Off).Fill(name: "hint"));
        var caret = new SceneObject("caret", active: false)
        {
            new Rectangle { AnchorMin = new(0, 0.5f), AnchorMax = new(0, 0.5f), Pivot = new(0, 0.5f), SizeOffset = new(1, 10) }, Skin.Fill(Tone.Main),
        };
        var field = new TextField { MaxLength = most, Hint = empty, Caret = caret, Label = text };
        _ = new SceneObject
        {
            Skin.Hollow(), field,
            new SceneObject("inside")
            {
                new Rectangle { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), SizeOffset = new(-14, 9) }, empty, text.Fill(name: "text"), caret,
            },
        };
        return field;
    }

    /// <summary>One of several texts. Their list opens below; while it is open, it stands outside its parent and over everything else.</summary>
    public static DropDown Choice(float width)
    {
        var caption = Text.Body("", Align.Left);
        var list = new SceneObject("list", active: false)
        {
            new Rectangle { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = new(0, 1), SizeOffset = new(width, 0), Fit = Fit.Height },
            Skin.Hollow(), new Column { Insets = new(1, 1, 1, 2) },
        };
        var choice = new MarkedDropDown { Caption = caption, List = list, Row = Row };
        _ = new SceneObject { Skin.Well(), choice, caption.Fill(8, 1, 20, 0, "caption"), Icon.Of("scroll_arrow").From(1, 0.5f, -7, 0, 11, 7, "arrow"), list };
        return choice;
    }

    private static SceneObject Row() => new("row")
    {
        new Rectangle { AnchorMin = new(0, 1), AnchorMax = Vector2.One, SizeOffset = new(0, row_height) },
        new Image { Color = Rgba.Clear }, new QVButton(),
        Text.Body("", Align.Left, Tone.Quiet).Fill(8, 1, 20, 0, "text"),
        Icon.Of("check").From(1, 0.5f, -7, 0, 10, 7, "check").Hidden(),
    };

    /// <summary>A list in which the chosen row is lit and ticked.</summary>
    private sealed class MarkedDropDown : DropDown
    {
        private const float back_priority = 3;

        protected override void Started() => EngineUtil.GetKeyEvents()?.AddListener(Key.Escape, Back, back_priority);

        protected override void Destroyed() => EngineUtil.GetKeyEvents()?.RemoveListener(Key.Escape, Back, back_priority);

        /// <summary>Lets the back key close the list, and nothing behind it.</summary>
        private bool Back()
        {
            if (!IsOpen) return true;
            Submit();
            return false;
        }

        public override void Submit()
        {
            base.Submit();
            if (!IsOpen || Value >= List!.Children.Count) return;
            var row = List.Children[Value];
            row.Get<Image>()!.Color = Tone.Row;
            row.Child("text")!.Get<Label>()!.Color = Tone.Main;
            row.Child("check")!.Active = true;
        }
    }
}
