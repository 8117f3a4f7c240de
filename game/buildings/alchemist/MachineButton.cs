using Engine;

namespace Vostle;

/// <summary>Leads to one of the alchemist's machines. While it is locked, a tap tells the level that opens it.</summary>
public sealed class MachineButton : Component
{
    public Action? on_open;
    public AlchemistLevels opens_with;
    public QVButton button;
    public SceneObject lock_icon;

    protected override void Created()
    {
        button.is_half_interactible = true;
        button.OnClick += () =>
        {
            if (button.Interactable) on_open.Raise();
            else LockTracker.Tell(BuildingID.ALCHEMIST, (int)opens_with, button);
        };
    }

    public void SetOpen(bool is_open)
    {
        button.Interactable = is_open;
        lock_icon.Active = !is_open;
    }
}
