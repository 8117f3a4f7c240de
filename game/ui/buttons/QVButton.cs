using Engine;

namespace Vostle;

/// <summary>The game's button: it clicks, sinks and dims.</summary>
public class QVButton : Button
{
    public Action? onPressed;
    public Action? onUnPressed;
    public bool dim_children = true;
    public AudioClip? click_sfx;
    /// <summary>Clicks even while it looks disabled, to explain why.</summary>
    public bool is_half_interactible;

    public override void Submit() => Press();

    public virtual void Press()
    {
        if (IsLive && (IsInteractable || is_half_interactible)) OnClick.Raise();
    }
}
