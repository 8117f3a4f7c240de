namespace Engine;

/// <summary>Calls back when it is clicked, or when Enter is pressed after it was used.</summary>
public class Button : Control, IClick, ISubmit
{
    public Action? OnClick { get; set; }

    /// <summary>It does the same on every screen, as the way back does: who presses it twice quickly means both, though each stands on a fresh screen.</summary>
    public bool IsSameEverywhere { get; init; }

    public virtual void Click(in PointerEvent e) => Submit();

    public virtual void Submit()
    {
        if (IsLive && IsInteractable) OnClick?.Invoke();
    }
}
