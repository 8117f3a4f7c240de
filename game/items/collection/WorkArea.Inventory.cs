/*
 * Opens the inventory screen for looking, for picking one or several monsters, or for selling. The
 * public methods differ in the init callback they hand to the private GoToInventory, which loads
 * the sort order kept under the given key, opens the scene and runs the callback with both. It
 * then sets whether the player may filter, and stores a newly chosen order under the same key.
 */
namespace Vostle;

using Filters = List<InventoryFilterParams>;

/// <summary>The ways to the collection of monsters, to look at or to choose from. Each purpose remembers its own order under a key.</summary>
public partial class WorkArea
{
    /// <summary>
    /// These keys reach the profile with each stored sort order, so a changed value no longer finds
    /// the order saved under the old one.
    /// </summary>
    private const string default_key = "default", selling_key = "selling";

    public void GoToRegularInventoryScene(float scroll_pos = 1) =>
        GoToInventoryScene([VostleUtil.GetProfile().data.preferred_inventory_filter], [], null, true, default_key, scroll_pos);

    public void GoToInventoryScene(Filters filters, List<long> filtered_ids, Action? on_back, bool can_filter, string sort_key, float scroll_pos) =>
        GoToInventory(sort_key, can_filter, (screen, sort) =>
        {
            // The screen gets its filters and order here, before GoToInventory sets its filter
            // permission and sort handler.
            screen.InitInventory(filters, sort, filtered_ids, on_back, scroll_pos);
            // Only the default key gets the save handler, so a filter picked on a screen opened
            // for another purpose leaves the preferred one alone.
            if (sort_key == default_key) screen.SetOnFilter(SaveFilter);
        });

    public void GoToSingleCharacterSelectorScene(
        Filters filters, List<long> filtered_ids, Action<CharacterInstance> on_choose, Action? on_back, bool can_filter, string sort_key) =>
        GoToInventory(sort_key, can_filter, (screen, sort) => screen.Init(filters, sort, filtered_ids, on_choose, on_back));

    /// <summary>Opens the bag to choose several monsters.</summary>
    public void GoToInventoryScene(
        Filters filters, string sort_key, List<long> filtered_ids, int num_desired, Action<List<CharacterInstance>> on_choose_multi, Action? on_back,
        Func<CharacterInstance, IReadOnlyList<CharacterInstance>, bool>? is_choosable, Func<IReadOnlyList<CharacterInstance>, bool>? can_continue) =>
        GoToInventory(sort_key, false, (screen, sort) =>
            screen.Init(filters, sort, filtered_ids, num_desired, on_choose_multi, on_back, is_choosable, can_continue));

    public void GoToMultiSellScene(Action? on_back) =>
        GoToInventory(selling_key, false, (screen, sort) => screen.InitMultiSell(on_back, sort));

    private void GoToInventory(string sort_key, bool can_filter, Action<Inventory, InventorySort> init)
    {
        // Read before the scene change, so the order is at hand when the screen's callback runs.
        var sort = VostleUtil.GetProfile().GetPreferredInventorySort(sort_key);
        Go<Inventory>("inventory", screen =>
        {
            init(screen, sort);
            screen.SetCanFilter(can_filter);
            screen.SetOnSort(chosen => VostleUtil.GetProfile().SetPreferredInventorySort(sort_key, chosen));
        });
    }

    private static void SaveFilter(InventoryFilterParams filter)
    {
        // What is stored here is the filter that GoToRegularInventoryScene starts with the next
        // time.
        var profile = VostleUtil.GetProfile();
        profile.data.preferred_inventory_filter = filter;
        profile.SaveLocal();
    }
}
