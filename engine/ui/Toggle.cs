/*
 * Holds a flag and shows it by switching a mark object on and off. Click leads to Submit, which
 * flips IsOn only while the control is live and interactable; the setter then redraws the mark
 * before it raises OnChange.
 */
namespace Engine;

/// <summary>On or off.</summary>
public class Toggle : Control, IClick, ISubmit
{
    private bool isOn;
    private SceneObject? mark;

    public Action<bool>? OnChange { get; set; }

    /// <summary>Active while it is on.</summary>
    public SceneObject? Mark
    {
        get => mark;
        set
        {
            mark = value;
            ShowMark();
        }
    }

    public bool IsOn
    {
        get => isOn;
        set
        {
            // Setting the same value again raises no event.
            if (isOn == value) return;
            SetQuietly(value);
            OnChange?.Invoke(value);
        }
    }

    /// <summary>Without its event.</summary>
    public void SetQuietly(bool value)
    {
        isOn = value;
        ShowMark();
    }

    public virtual void Click(in PointerEvent e) => Submit();

    public virtual void Submit()
    {
        if (IsLive && IsInteractable) IsOn = !IsOn;
    }

    private void ShowMark()
    {
        if (mark.Exists()) mark.Active = isOn;
    }
}
