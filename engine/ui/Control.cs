namespace Engine;

public enum ControlState { Normal = 0, Highlighted = 1, Pressed = 2, Disabled = 3 }

/// <summary>Pictures for a control's states; where there is none, its image keeps its own.</summary>
public sealed record StateSprites(Sprite? Highlighted = null, Sprite? Pressed = null, Sprite? Disabled = null);

/// <summary>Colours that multiply a control's image.</summary>
public sealed record StateTints(Rgba Normal, Rgba Highlighted, Rgba Pressed, Rgba Disabled);

/// <summary>
/// What can be used by touch: buttons, toggles, sliders. Clicks arrive also while it is not interactable, since some buttons explain
/// why they are off: the control decides.
/// </summary>
public abstract class Control : Component, IDown, IUp, IEnter, IExit
{
    private bool interactable = true, isDown, isOver, hasSlippedOff;
    private Tween fade;
    private StateSprites? faces;

    /// <summary>Its own switch; see <see cref="IsInteractable"/>.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            Refresh();
        }
    }

    /// <summary>Its own switch and those of all groups above it.</summary>
    public bool IsInteractable
    {
        get
        {
            if (!interactable) return false;
            for (var at = Owner; at != null; at = at.Parent)
                if (at.Group is { Interactable: false }) return false;
            return true;
        }
    }

    public ControlState State { get; private set; }

    /// <summary>The image that shows the state; none: the one beside it.</summary>
    public Image? Target { get; set; }

    public StateSprites? Faces
    {
        get => faces;
        set
        {
            faces = value;
            if (IsLive) ShowFace(State);
        }
    }

    public StateTints? Tints { get; set; }

    /// <summary>Seconds of real time in which a tint changes.</summary>
    public float FadeTime { get; set; }

    /// <summary>At every change, and whenever it becomes live, so that a pooled button does not come back pressed.</summary>
    protected virtual void StateChanged(ControlState state, bool instant) => ShowState(state, instant);

    protected override void TurnedOn()
    {
        State = Reckon();
        StateChanged(State, instant: true);
    }

    protected override void TurnedOff() => isDown = isOver = false;

    public virtual void Down(in PointerEvent e)
    {
        if (e.Button != PointerButton.Primary) return;
        (isDown, hasSlippedOff) = (true, false);
        Refresh();
    }

    public virtual void Up(in PointerEvent e)
    {
        if (e.Button != PointerButton.Primary) return;
        isDown = false;
        Refresh();
    }

    public virtual void Enter(in PointerEvent e)
    {
        (isOver, hasSlippedOff) = (true, false);
        Refresh();
    }

    public virtual void Exit(in PointerEvent e)
    {
        (isOver, hasSlippedOff) = (false, true);
        Refresh();
    }

    /// <summary>A group above has been switched.</summary>
    internal static void RefreshBelow(SceneObject x)
    {
        using var all = Snapshot.Below<Control>(x, activeOnly: true);
        foreach (var control in all) control.Refresh();
    }

    private void Refresh()
    {
        if (!IsLive) return;
        var state = Reckon();
        if (state == State) return;
        State = state;
        StateChanged(state, instant: false);
    }

    private ControlState Reckon() =>
        !IsInteractable ? ControlState.Disabled
        : isDown && !hasSlippedOff ? ControlState.Pressed
        : isOver ? ControlState.Highlighted
        : ControlState.Normal;

    /// <summary>The look that is set for a state: sprite or tint.</summary>
    protected void ShowState(ControlState state, bool instant)
    {
        ShowFace(state);
        if (Tints == null || Shown is not { } image) return;
        var tint = state switch
        {
            ControlState.Highlighted => Tints.Highlighted,
            ControlState.Pressed => Tints.Pressed,
            ControlState.Disabled => Tints.Disabled,
            _ => Tints.Normal,
        };
        fade.Kill(false);
        if (instant || FadeTime <= 0)
        {
            image.Shade = tint;
            return;
        }
        var from = image.Shade;
        fade = Tweens.Value(0, 1, FadeTime, share => image.Shade = Rgba.Mix(from, tint, share)).Ease(EaseKind.Linear).Real().Bind(this);
    }

    private Image? Shown => Target ?? Owner.Visual as Image;

    private void ShowFace(ControlState state)
    {
        if (Shown is not { } image) return;
        image.Face = state switch
        {
            ControlState.Highlighted => faces?.Highlighted,
            ControlState.Pressed => faces?.Pressed,
            ControlState.Disabled => faces?.Disabled,
            _ => null,
        };
    }
}
