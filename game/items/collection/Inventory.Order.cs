using Engine;

namespace Vostle;

/// <summary>The player's choice of order and filter.</summary>
public partial class Inventory
{
    private static readonly InventorySort[] sorts = [InventorySort.NEW, InventorySort.RARITY, InventorySort.RARITY_ASC, InventorySort.LVL];

    private List<InventoryFilterParams> current_filters = [];
    private List<long> filtered_ids = [];
    private InventorySort current_sort_id = InventorySort.NEW;

    public Action<InventorySort>? on_sort;
    public Action<InventoryFilterParams>? on_filter;

    public void SetOnSort(Action<InventorySort> callback) => on_sort += callback;

    public void SetOnFilter(Action<InventoryFilterParams> callback) => on_filter += callback;

    public bool TestFilter(CharacterInstance character) => InventoryFilters.Test(character, current_filters, filtered_ids);

    private void CycleSort()
    {
        current_sort_id = sorts.After(current_sort_id);
        SyncSortButton();
        SyncInventory();
        on_sort.Raise(current_sort_id);
    }

    private void CycleFilter()
    {
        if (InventoryFilters.GetNext(current_filters) is not { } next) return;
        current_filters = next;
        SyncFilterButton();
        SyncInventory();
        on_filter.Raise(next[0]);
    }

    public void SyncSortButton() => sort_button.Owner.GetInAll<Label>()!.Text = Words(current_sort_id);

    public void SyncFilterButton()
    {
        var names = current_filters.Where(static filter => !filter.hidden).Take(2).Select(static filter => Words(filter.filter_id)).ToList();
        var label = filter_button.Owner.GetInAll<Label>()!;
        label.Text = string.Join(",\n", names);
        filter_caption.Active = names.Count < 2;
        label.Size = filter_caption.Active ? Text.Normal : Text.Small;
        var place = label.Get<Rectangle>()!;
        place.SizeOffset = place.SizeOffset with { Y = filter_caption.Active ? -InventoryTemplate.below_caption : 0 };
    }

    private static string Words(Enum name) => name.ToString().Replace('_', ' ');
}
