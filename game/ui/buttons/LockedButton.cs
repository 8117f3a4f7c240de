using Engine;

namespace Vostle;

/// <summary>Shows a lock over the button beside it, and the reason.</summary>
public sealed class LockedButton : Component
{
    public Image lock_icon;
    public Label? reason_label;

    public void Init(bool is_locked)
    {
        lock_icon.Owner.Active = is_locked;
        Get<QVButton>()!.Interactable = !is_locked;
    }

    public void Init(bool is_locked, string reason_str)
    {
        Init(is_locked);
        if (reason_label.Exists()) reason_label.Text = reason_str;
    }

    public bool IsLocked() => lock_icon.Owner.Active;
}
