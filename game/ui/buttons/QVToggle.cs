/*
 * Keeps an on/off state that starts as on. Setting isOn goes through SetOn, which stores the state
 * first and then raises onValueChanged, even if nothing changed; RawSet only stores it.
 */
using Engine;

namespace Vostle;

/// <summary>Beside a button: each click switches it.</summary>
public sealed class QVToggle : Component
{
    private bool is_on = true;

    public Sprite? on_spr;
    public Sprite? on_down_spr;
    public Sprite? off_spr;
    public Sprite? off_down_spr;
    public Action<bool>? onValueChanged;

    public bool isOn { get => is_on; set => SetOn(value); }

    public void SetOn(bool state)
    {
        RawSet(state);
        onValueChanged.Raise(state);
    }

    /// <summary>Without telling anybody.</summary>
    public void RawSet(bool state) => is_on = state;
}
