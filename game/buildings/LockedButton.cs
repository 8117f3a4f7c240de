using Engine;

namespace Vostle;

/// <summary>Shows a lock over the button beside it, and the reason. Who taps it is told once more, in full.</summary>
public sealed class LockedButton : Component, IClick
{
    public Image lock_icon;
    public Label? reason_label;
    /// <summary>Hidden while the lock is shown.</summary>
    public Image? icon;

    public void Init(bool is_locked)
    {
        lock_icon.Owner.Active = is_locked;
        if (icon.Exists()) icon.Owner.Active = !is_locked;
        Get<QVButton>()!.Interactable = !is_locked;
    }

    public void Init(bool is_locked, string reason_str)
    {
        Init(is_locked);
        if (reason_label.Exists()) reason_label.Text = reason_str;
    }

    public void Click(in PointerEvent e)
    {
        if (IsLocked() && reason_label.Exists()) LockTracker.Tell(reason_label.Text, this);
    }

    public bool IsLocked() => lock_icon.Owner.Active;
}
