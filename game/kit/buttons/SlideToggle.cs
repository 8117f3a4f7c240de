using Engine;

namespace Vostle;

/// <summary>A switch made of the slider beside it, whose right end is on. It can be dragged or tapped.</summary>
public sealed class SlideToggle : Component, IFrame, IClick, IDrag
{
    private bool was_on;

    public AudioClip? toggle_sfx = AudioClips.Get("toggle_sfx");

    /// <summary>Told when code has set the switch.</summary>
    public Action<bool>? onValueChanged;
    /// <summary>Told when the player has set the switch.</summary>
    public Action<bool>? onValueChangedInteractive;

    private Slider Bar => Get<Slider>()!;

    public bool isOn
    {
        get => Bar.Value >= 0.5f;
        set
        {
            Bar.Value = value ? 1 : 0;
            onValueChanged.Raise(isOn);
            was_on = isOn;
        }
    }

    protected override void Started() => was_on = isOn;

    public void Frame(float dt)
    {
        if (isOn == was_on) return;
        was_on = isOn;
        EngineUtil.GetAudioPlayer()?.Play(toggle_sfx, ignore_pause: true);
        onValueChangedInteractive.Raise(was_on);
    }

    void IDrag.Drag(in PointerEvent e) { }

    /// <summary>Moves the slider on to the nearer end when it is let go between both.</summary>
    void IDrag.DragEnd(in PointerEvent e) => Bar.Value = isOn ? 1 : 0;

    public void Click(in PointerEvent e)
    {
        if (!Bar.IsInteractable || e.Camera is not { } camera) return;
        var rect = Get<Rectangle>()!;
        bool is_right_half = rect.FromScreen(e.Position, camera).X > (rect.Min.X + rect.Max.X) / 2;
        if (is_right_half != isOn) Bar.Value = is_right_half ? 1 : 0;
    }
}
