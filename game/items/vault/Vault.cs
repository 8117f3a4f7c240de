/*
 * Shows the vaulted monsters as a grid of tiles in a chosen order. Init wires the buttons and the
 * grid, restores the saved order and fills the grid; each press of the sort button moves on and
 * fills it again. TakeTile looks tiles up by index in items, so that list must be sorted before
 * the grid is filled.
 */
using Engine;

namespace Vostle;

/// <summary>The monsters in the vault.</summary>
public sealed class Vault : Component
{
    private const string sort_key = "vault";

    public WorkArea work_area;
    private int current_sort_idx;
    private List<CharacterInstance> items = [];

    public QVButton back_button;
    public QVButton sort_button;
    public SceneObject empty_indicator;
    public CellGrid grid;
    public Template inventory_item_fab;

    public void Init(Action? on_back)
    {
        back_button.OnClick += on_back ?? (() => work_area.GoToRegularInventoryScene());
        sort_button.OnClick += CycleSort;
        grid.take_cell = TakeTile;
        Get<FabScene>()!.on_transition_out_complete += grid.Clear;
        var preferred = VostleUtil.GetProfile().GetPreferredInventorySort(sort_key);
        // FindIndex gives -1 for a saved order that isn't in the list; Max turns that into 0, NEW.
        current_sort_idx = Math.Max(0, VaultSort.All.ToList().FindIndex(order => order.sort == preferred));
        SyncSortButton();
        SyncItems();
    }

    private void CycleSort()
    {
        // Wraps around: with four orders, index 3 becomes 4 % 4 = 0.
        current_sort_idx = (current_sort_idx + 1) % VaultSort.All.Count;
        SyncSortButton();
        SyncItems();
        VostleUtil.GetProfile().SetPreferredInventorySort(sort_key, VaultSort.All[current_sort_idx].sort);
    }

    private void SyncSortButton() => sort_button.Owner.GetInAll<Label>()!.Text = VaultSort.All[current_sort_idx].name;

    private void SyncItems()
    {
        items = [.. VostleUtil.GetVault().GetContents().Order(VaultSort.All[current_sort_idx])];
        empty_indicator.Active = items.Count == 0;
        grid.Fill(items.Count);
    }

    private SceneObject TakeTile(int i)
    {
        var character = items[i];
        var tile = Pool.Take<CharacterInventoryListItem>(inventory_item_fab);
        // Coming back from the monster's page passes null, so the vault's back button then leads
        // to the regular inventory.
        tile.Init(character, () => work_area.GoToCharacterInfoScene(character, PartyID.NONE, () => work_area.GoToVaultScene(null)), null);
        tile.SetSelected(false);
        tile.SetActive(true);
        return tile.Owner;
    }
}
