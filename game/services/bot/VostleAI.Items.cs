using Engine;

namespace Vostle;

/// <summary>Potions and scrolls. They are kept together for a boss, and then all of them are used.</summary>
public partial class VostleAI
{
    private const double hurt = 0.5;

    private bool is_drinking;

    private void UseItems()
    {
        if (play_scene.GetPlayerParty() is not { } party || party.GetLeader() == null || play_scene.world.GetCurrentChunk() is not { } map) return;
        bool is_at_boss = map.idx.world_id == WorldID.REGULAR && BiomeIDHelpers.IsBoss(map.GetBiome());
        // The other teams are too weak for it to be worth while.
        is_drinking = is_at_boss && party.instance == Profile.GetParty(0) && (is_drinking || Profile.data.item_inventory.Count >= VostleProfileModel.max_num_items - 1);
        if (ChooseFallen(party) || Objects.Find<QuickSlots>() is not { } slots) return;
        foreach (var item in slots.item_list.container.Children.ToList())
            if (item.Get<ItemIconlistItem>()!.GetItem().item_type is var type && !IsAtWork(slots, type) && Helps(type, party, is_at_boss)) item.Get<QVButton>()!.Press();
    }

    /// <summary>One after the other of a kind: such a fight lasts longer than a potion.</summary>
    private static bool IsAtWork(QuickSlots slots, ItemType type)
    {
        var kind = ItemImplFactory.Get(type).GetType();
        return slots.item_impls.Exists(one => !one.IsDone() && one.GetType() == kind);
    }

    /// <summary>A boss can't be banished, so those scrolls would only fill the shelf. Healing waits for wounds, a revival for somebody who fell.</summary>
    private bool Helps(ItemType item, WorldParty party, bool is_at_boss)
    {
        string name = item.ToString();
        if (name.Contains("BANISH")) return !is_at_boss;
        if (!is_drinking) return false;
        if (name.Contains("REVIVE")) return party.GetInstanceMembers().Exists(static one => one.hp <= 0);
        return !name.Contains("HP_POTION") || party.GetInstanceMembers().Sum(static one => (double)one.hp) < hurt * party.GetInstanceMembers().Sum(static one => (double)one.max_hp);
    }

    /// <summary>A revival asks for whom it is.</summary>
    private static bool ChooseFallen(WorldParty party)
    {
        if (Objects.Find<Inventory>() is not { IsOpenToLook: false } page) return false;
        var fallen = page.grid.Cells.Select(static cell => cell.Get<CharacterInventoryListItem>()).OfType<CharacterInventoryListItem>();
        var own = fallen.FirstOrDefault(one => party.GetInstanceMembers().Contains(one.GetCharacterInstance()));
        (own?.button ?? page.back_button).Press();
        return true;
    }
}
