using Engine;

namespace Vostle;

/// <summary>Lets the player choose an item for a machine, in the row below its sheet.</summary>
public sealed class ItemPicker : Component
{
    public QuickSlots quick_slots;
    public BuildingBackendView backend;

    /// <summary>Calls back with none when the player chooses nothing.</summary>
    public void Choose(Action<ItemInstance?> on_choose, Func<ItemInstance, bool>? can_choose)
    {
        backend.DisableHighlighter();
        quick_slots.StartSelectionMode(item =>
        {
            if (!this.Exists()) return;
            backend.EnableHighlighter();
            on_choose(item);
        }, can_choose);
    }
}
