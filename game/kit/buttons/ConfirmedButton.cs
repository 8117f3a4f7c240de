using Engine;

namespace Vostle;

/// <summary>A button that asks: a second press within a short time counts.</summary>
public sealed class ConfirmedButton : QVButton, IFrame
{
    private float confirm_ttl = -1;
    private ButtonColor usual_color;

    /// <summary>Seconds for which it asks, on the real clock.</summary>
    public float confirm_duration = 3;
    public SceneObject content_container;
    public SceneObject confirm_indicator;
    /// <summary>The button's colour while it asks.</summary>
    public ButtonColor? armed_color;
    /// <summary>Whether there is something to ask now. If not, the first press counts.</summary>
    public Func<bool>? must_ask;

    public ConfirmedButton() => IsForGood = true;

    public override void Press()
    {
        if (!IsLive || !IsInteractable && !is_half_interactible) return;
        if (confirm_ttl > 0 || must_ask?.Invoke() == false)
        {
            base.Press();
            Forget();
        }
        else if (confirm_duration > 0)
        {
            confirm_ttl = confirm_duration;
            Ask(true);
        }
    }

    public void Frame(float dt)
    {
        if (confirm_ttl <= 0) return;
        confirm_ttl -= Clock.RealDt;
        if (confirm_ttl <= 0) Ask(false);
    }

    /// <summary>Forgets the first press: a hidden button doesn't count down, and a single press would confirm one of long ago.</summary>
    protected override void TurnedOff()
    {
        base.TurnedOff();
        Forget();
    }

    private void Forget()
    {
        if (confirm_ttl <= 0) return;
        confirm_ttl = -1;
        Ask(false);
    }

    private void Ask(bool is_asking)
    {
        confirm_indicator.Active = is_asking;
        content_container.Active = !is_asking;
        if (armed_color is not { } armed || Get<RaisedFace>() is not { } face) return;
        if (is_asking) usual_color = face.Color;
        face.Color = is_asking ? armed : usual_color;
    }
}
