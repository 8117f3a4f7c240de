using Engine;

namespace Vostle;

using Filters = List<InventoryFilterParams>;
using Monsters = IReadOnlyList<CharacterInstance>;

/// <summary>The collection of monsters, to look at or to choose from.</summary>
public sealed partial class Inventory : Component
{
    public Action<InventorySort>? on_sort;
    public Action<InventoryFilterParams>? on_filter;

    /// <summary>To look at.</summary>
    public void InitInventory(Filters filters, InventorySort sort, WorkArea work_area, List<long> filtered_ids, Action? on_back, float scroll_pos) { }

    /// <summary>To choose one.</summary>
    public void Init(
        Filters filters, InventorySort sort, WorkArea work_area, List<long> filtered_ids, Action<CharacterInstance> on_choose, Action? on_back)
    { }

    /// <summary>To choose several.</summary>
    public void Init(
        Filters filters, InventorySort sort, WorkArea work_area, List<long> filtered_ids, int num_desired,
        Action<List<CharacterInstance>> on_choose_multi, Action? on_back,
        Func<CharacterInstance, Monsters, bool>? is_choosable, Func<Monsters, bool>? can_continue)
    { }

    public void InitMultiSell(WorkArea work_area, Action? on_back, InventorySort sort) { }

    public void SetCanSort(bool val) { }

    public void SetCanFilter(bool val) { }

    public void SetOnSort(Action<InventorySort> callback) => on_sort += callback;

    public void SetOnFilter(Action<InventoryFilterParams> callback) => on_filter += callback;

    public List<CharacterInstance> GetSelected() => [];
}
