namespace Engine;

/// <summary>Calls back when it is clicked, or when Enter is pressed after it was used.</summary>
public class Button : Control, IClick, ISubmit
{
    public Action? OnClick { get; set; }

    /// <summary>
    /// On for a button that does the same on every screen, as the way back does. Two quick presses then count as two, though the second one meets
    /// the button of another screen.
    /// </summary>
    public bool IsSameEverywhere { get; init; }

    public virtual void Click(in PointerEvent e) => Submit();

    public virtual void Submit()
    {
        if (IsLive && IsInteractable) OnClick?.Invoke();
    }
}
