using Engine;

namespace Vostle;

/// <summary>A switch. Each click on the button beside it turns it on or off.</summary>
public sealed class QVToggle : Component
{
    private bool is_on = true;

    public Sprite? on_spr;
    public Sprite? on_down_spr;
    public Sprite? off_spr;
    public Sprite? off_down_spr;
    public Action<bool>? onValueChanged;

    public bool isOn { get => is_on; set => SetOn(value); }

    protected override void Created()
    {
        Get<QVButton>()!.OnClick += () => SetOn(!is_on);
    }

    public void SetOn(bool state)
    {
        if (state == is_on) return;
        RawSet(state);
        onValueChanged.Raise(state);
    }

    /// <summary>Sets the switch without telling anybody.</summary>
    public void RawSet(bool state)
    {
        if (state == is_on) return;
        is_on = state;
        Get<QVButton>()!.Faces = new(Pressed: state ? on_down_spr : off_down_spr);
        Get<Image>()!.Sprite = state ? on_spr : off_spr;
    }
}
