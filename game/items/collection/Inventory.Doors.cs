namespace Vostle;

/// <summary>The ways to the sale and to the vault, which say what opens them.</summary>
public partial class Inventory
{
    private bool CanSell => profile.HasUnlockedSelling();

    private void SyncDoors()
    {
        SetOpen(sell_button, CanSell);
        if (CanSell) sell_button.Interactable = HasSomethingToSell();
        SetOpen(vault_button, VostleUtil.GetVault().HasUnlockedVault());
    }

    private bool HasSomethingToSell()
    {
        foreach (var character in profile.data.character_inventory)
            if (!character.is_locked && !profile.IsInAnyParty(character.id)) return true;
        return false;
    }

    /// <summary>Locks or unlocks a button. A locked one still takes taps, which it answers with the reason.</summary>
    private static void SetOpen(QVButton button, bool is_open)
    {
        var lock_ = button.Get<LockedButton>()!;
        if (lock_.IsLocked() == is_open) lock_.Init(!is_open);
        button.is_half_interactible = !is_open;
    }

    private void OpenSale()
    {
        if (CanSell) work_area.GoToMultiSellScene(() => work_area.GoToRegularInventoryScene());
        else LockTracker.Tell(BuildingID.MERCHANT, 0, sell_button);
    }

    private void OpenVault()
    {
        if (VostleUtil.GetVault().HasUnlockedVault()) work_area.GoToVaultScene(null);
        else LockTracker.Tell("Dimension > 1", vault_button);
    }
}
