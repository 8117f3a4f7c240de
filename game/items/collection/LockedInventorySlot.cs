using Engine;

namespace Vostle;

/// <summary>Says which level of the barracks brings more room.</summary>
public sealed class LockedInventorySlot : Component
{
    public Label upgrade_note;

    public void Init(int barracks_level) => upgrade_note.Text = $"Barracks\nLVL {barracks_level}";
}
