using Engine;

namespace Vostle;

/// <summary>The list of the collection: monsters, then the room that is left in the bag.</summary>
public partial class Inventory
{
    private const int most_listed = 1000;

    private readonly List<CharacterInstance> items = [];
    private int num_empty_slots;
    /// <summary>The barracks' next level that brings more room, or -1.</summary>
    private int locked_slot_level = -1;
    private WorldParty? followed_party;

    private void SyncInventory()
    {
        items.Clear();
        var order = Comparer<CharacterInstance>.Create(InventorySorts.Get(current_sort_id));
        items.AddRange(profile.data.character_inventory.Take(most_listed).Where(TestFilter).Order(order));
        items.ForEach(NoteAsSeen);
        SyncCells();
        ScrollTo(1);
    }

    /// <summary>Stamps a monster that is listed for the first time. It is marked as new for a while from then on.</summary>
    private static void NoteAsSeen(CharacterInstance character)
    {
        if (character.first_seen_time <= 0) character.first_seen_time = QVTime.instance.NowSecs;
    }

    private void SyncCells()
    {
        int num_cells = items.Count;
        if (inventory_mode)
        {
            num_empty_slots = CountEmptySlots();
            locked_slot_level = InventoryExpanderHelpers.GetNextBarracksLevel(profile.GetBuildingLevel(BuildingID.BARRACKS));
            num_cells += num_empty_slots + (locked_slot_level < 0 ? 0 : 1);
            if (!InventoryExpanderHelpers.IsMaxLevel(profile.data.inventory_expander_level)) num_cells++;
        }
        empty_text.Active = num_cells == 0;
        grid.Fill(num_cells);
    }

    private int CountEmptySlots() => Math.Max(0, profile.GetMaxNumCharacters() - profile.GetTotalNumCharactersInBag());

    private SceneObject TakeCell(int i)
    {
        if (i < items.Count) return TakeTile(items[i]);
        i -= items.Count;
        if (i < num_empty_slots) return Pool.Take(empty_slot_fab);
        if (i == num_empty_slots && locked_slot_level >= 0)
        {
            var locked = Pool.Take<LockedInventorySlot>(locked_slot_fab);
            locked.Init(locked_slot_level);
            return locked.Owner;
        }
        var expander = Pool.Take<InventoryExpanderSlot>(expander_slot_fab);
        expander.Init(profile.data.inventory_expander_level + 1, OnExpand);
        return expander.Owner;
    }

    private SceneObject TakeTile(CharacterInstance character)
    {
        var tile = Pool.Take<CharacterInventoryListItem>(inventory_item_fab);
        tile.Init(character, () => Tap(tile), null);
        tile.SetSelected(selected_characters.Contains(character));
        tile.SetActive(is_choosable == null || is_choosable(character, selected_characters));
        return tile.Owner;
    }

    private void Tap(CharacterInventoryListItem tile)
    {
        var character = tile.GetCharacterInstance();
        if (on_choose != null) on_choose(character);
        else if (on_choose_multi != null) Toggle(tile, character);
        else
        {
            float scroll_pos = view.NormalizedPosition.Y;
            work_area.GoToCharacterInfoScene(character, PartyID.NONE, () => work_area.GoToRegularInventoryScene(scroll_pos));
        }
    }

    private void Toggle(CharacterInventoryListItem tile, CharacterInstance character)
    {
        bool is_chosen = !selected_characters.Remove(character);
        if (is_chosen && is_choosable?.Invoke(character, selected_characters) == false) return;
        if (is_chosen) selected_characters.Add(character);
        tile.SetSelected(is_chosen);
        long total = selected_characters.Aggregate(0L, static (sum, chosen) => Util.AddSaturated(sum, chosen.GetSellPrice()));
        total_text.Text = NumberAbbreviator.Suffix(total, 3);
    }

    private void SyncChoosable()
    {
        foreach (var cell in grid.Cells)
            if (cell.Get<CharacterInventoryListItem>() is { } tile) tile.SetActive(is_choosable!(tile.GetCharacterInstance(), selected_characters));
    }

    /// <summary>Scrolls the list: 1 is its top, 0 its end.</summary>
    private void ScrollTo(float scroll_pos)
    {
        Ui.LayoutNow(view.Get<Rectangle>()!);
        view.NormalizedPosition = new(0, scroll_pos);
    }

    /// <summary>Shows the room that was bought, which is at the end of the list.</summary>
    private void OnExpand()
    {
        SyncCells();
        ScrollTo(0);
    }

    private void OnAddCharacterToInventory(CharacterInstance character, CharacterSourcesAndSinks reason)
    {
        if (TestFilter(character)) Insert(character);
        else if (inventory_mode) SyncCells();
    }

    /// <summary>The auto-scrapper sells some monsters right after they have come.</summary>
    private void OnSellCharacter(CharacterInstance character)
    {
        // Whoever sells chosen monsters leaves the list when all are gone.
        if (is_confirmed) return;
        if (items.Remove(character) || inventory_mode && num_empty_slots != CountEmptySlots()) SyncCells();
    }

    /// <summary>Adds a monster at its sorted place, after its equals.</summary>
    private void Insert(CharacterInstance character)
    {
        if (items.Contains(character)) return;
        var compare = InventorySorts.Get(current_sort_id);
        int i = items.FindIndex(other => compare(other, character) > 0);
        items.Insert(i < 0 ? items.Count : i, character);
        NoteAsSeen(character);
        SyncCells();
    }

    /// <summary>Listens to the party, since a member that falls joins an open list of the fallen.</summary>
    private void FollowParty(WorldParty? party)
    {
        if (party == followed_party) return;
        if (followed_party != null) followed_party.on_member_die -= OnPartyMemberDie;
        if (party != null) party.on_member_die += OnPartyMemberDie;
        followed_party = party;
    }

    private void OnPartyMemberDie(WorldCharacter world_character)
    {
        if (current_filters.Exists(static filter => filter.filter_id == InventoryFilterID.DEAD)) Insert(world_character.instance);
    }
}
