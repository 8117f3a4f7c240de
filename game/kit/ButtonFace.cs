using Engine;

namespace Vostle;

/// <summary>What a button shows apart from its picture. It is told each change of its button's state.</summary>
public abstract class ButtonFace : Component
{
    public abstract void Show(ControlState state);
}

/// <summary>The face of a raised button. Its content sinks when it is pressed, and the rings around its letters have its colour.</summary>
public sealed class RaisedFace : ButtonFace
{
    /// <summary>Layout units: the height of the edge below the face, and how far the content sinks.</summary>
    private const int lip = 3, sinks = 2;

    private ButtonColor color;
    private string shape = "button";

    public Rectangle content = Rectangle.Fill(bottom: lip);

    /// <summary>The shape of its pictures: "button", or "sign" for one that points to the right.</summary>
    public string Shape
    {
        set
        {
            shape = value;
            Dress();
        }
    }

    /// <summary>The colour of the button. It changes while the button asks, or while its screen is shown.</summary>
    public ButtonColor Color
    {
        get => color;
        set
        {
            if (color == value && Get<Image>() is { Sprite: not null }) return;
            color = value;
            Dress();
        }
    }

    private void Dress()
    {
        string name = $"{shape}_{color.ToString().ToLowerInvariant()}";
        var button = Get<QVButton>()!;
        button.Faces = new(Skin.Sprite(name + "_highlighted"), Skin.Sprite(name + "_pressed"), Skin.Sprite(name + "_disabled"));
        Get<Image>()!.Sprite = Skin.Sprite(name);
        Show(button.State);
    }

    public override void Show(ControlState state)
    {
        content.Y = state == ControlState.Pressed ? lip - sinks : lip;
        bool is_disabled = state == ControlState.Disabled;
        var ring = color.Ring(is_disabled);
        foreach (var label in content.Owner.GetAllInChildren<Label>(activeOnly: false))
            // A ring closes the gaps of small letters, so they have one only where nothing else makes them readable.
            if (label.Size >= Text.Normal || color == ButtonColor.GOLD && !is_disabled) label.Ring = ring;
            else (label.Ring, label.Shadow) = (null, ring);
    }
}

/// <summary>The face of a tab. The one of the shown page can't be pressed and is the brightest.</summary>
public sealed class TabFace : ButtonFace
{
    public Rectangle content;

    public override void Show(ControlState state)
    {
        bool is_current = state == ControlState.Disabled;
        content.Y = is_current ? 0 : -1;
        foreach (var label in content.Owner.GetAllInChildren<Label>(activeOnly: false)) label.Color = is_current ? Tone.Main : Tone.Off;
    }
}

/// <summary>The face of a card that can be tapped: a ring around it lights up under the pointer.</summary>
public sealed class TouchRing : ButtonFace
{
    public SceneObject ring;

    /// <summary>Makes the face and its ring, which has to be added to the card as the last child.</summary>
    public static TouchRing Make() => new() { ring = new("touch_ring", active: false) { Rectangle.Fill(), Skin.Ring() } };

    public override void Show(ControlState state) => ring.Active = state is ControlState.Highlighted or ControlState.Pressed;
}
