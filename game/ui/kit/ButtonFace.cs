using Engine;

namespace Vostle;

/// <summary>What a button shows apart from its picture. It is told each change of its button's state.</summary>
public abstract class ButtonFace : Component
{
    public abstract void Show(ControlState state);
}

/// <summary>Its content sinks with the button, and the letters' rings take the colour of the face.</summary>
public sealed class RaisedFace : ButtonFace
{
    private const int lip = 3, sinks = 2;

    public ButtonColor color;
    public Rectangle content;

    public static Rectangle Place() => Rectangle.Fill(bottom: lip);

    public override void Show(ControlState state)
    {
        content.Y = state == ControlState.Pressed ? lip - sinks : lip;
        var ring = color.Ring(state == ControlState.Disabled);
        foreach (var label in content.Owner.GetAllInChildren<Label>())
            if (label.Ring != null) label.Ring = ring;
    }
}

/// <summary>The tab of the shown page can't be pressed, and is the brightest.</summary>
public sealed class TabFace : ButtonFace
{
    public Rectangle content;

    public override void Show(ControlState state)
    {
        bool is_current = state == ControlState.Disabled;
        content.Y = is_current ? 0 : -1;
        foreach (var label in content.Owner.GetAllInChildren<Label>()) label.Color = is_current ? Tone.Main : Tone.Off;
    }
}
