using Engine;

namespace Vostle;

/// <summary>The game's button: it clicks, sinks and dims.</summary>
public class QVButton : Button
{
    /// <summary>What the colours on a pressed button are divided by.</summary>
    private const float dims = 1.5f;
    private const float click_gain = 0.4f;

    private readonly Dictionary<Graphic, Rgba> dimmed_children = [];
    private ButtonFace? face;
    private bool is_disabled;
    private bool is_pressed;

    public Action? onPressed;
    public Action? onUnPressed;
    public Action? onDisabled;
    public Action? onEnabled;
    public bool dim_children = true;
    public AudioClip? click_sfx = AudioClips.Get("click_sfx");

    /// <summary>Whether it clicks even while it looks disabled, to explain why.</summary>
    public bool is_half_interactible;

    protected override void Created()
    {
        is_disabled = !IsInteractable;
        face = Get<ButtonFace>();
    }

    public override void Click(in PointerEvent e) => Press();

    public override void Submit()
    {
        Press();
        if (IsLive && IsInteractable) Run(Flash());
    }

    public virtual void Press()
    {
        if (!IsLive || !IsInteractable && !is_half_interactible) return;
        OnClick.Raise();
        if (EngineUtil.GetAudioPlayer() is { } player) player.PlayRaw(click_sfx, click_gain);
    }

    /// <summary>Shows for a moment that a key has pressed the button.</summary>
    private IEnumerator<Wait> Flash()
    {
        StateChanged(ControlState.Pressed, instant: true);
        if (FadeTime > 0) yield return Wait.RealSeconds(FadeTime);
        StateChanged(State, instant: true);
    }

    protected override void StateChanged(ControlState state, bool instant)
    {
        bool was_pressed = is_pressed;
        Follow(ref is_disabled, state == ControlState.Disabled, onDisabled, onEnabled);
        Follow(ref is_pressed, state == ControlState.Pressed, onPressed, onUnPressed);
        // A button that was switched off while a finger held it must not light up when the finger lets go.
        if (was_pressed && is_disabled && dim_children) Dim();
        ShowState(state, instant: true);
        face?.Show(state);
    }

    private void Follow(ref bool look, bool is_so, Action? begun, Action? ended)
    {
        if (look == is_so) return;
        look = is_so;
        (is_so ? begun : ended).Raise();
        if (!is_so) Undim();
        else if (dim_children) Dim();
    }

    private void Dim()
    {
        if (dimmed_children.Count > 0) return;
        var own = Target ?? Get<Image>();
        foreach (var graphic in Owner.GetAllInChildren<Graphic>(activeOnly: false))
        {
            if (graphic == own) continue;
            var color = dimmed_children[graphic] = graphic.Color;
            graphic.Color = new(color.R / dims, color.G / dims, color.B / dims, color.A);
        }
    }

    private void Undim()
    {
        foreach (var (graphic, color) in dimmed_children)
            if (graphic.Exists()) graphic.Color = color;
        dimmed_children.Clear();
    }
}
