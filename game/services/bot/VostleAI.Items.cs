using Engine;

namespace Vostle;

/// <summary>Potions and scrolls. They are kept together for a boss, or for the map where the last session ended, and then all of them are used.</summary>
public partial class VostleAI
{
    private WorldChunkIndex last_obstacle;
    private bool is_drinking;

    private void UseItems()
    {
        if (play_scene.GetPlayerParty() is not { } party || party.GetLeader() == null || play_scene.world.GetCurrentChunk() is not { idx.world_id: WorldID.REGULAR } map) return;
        bool is_boss = BiomeIDHelpers.IsBoss(map.GetBiome()), is_full = Profile.data.item_inventory.Count >= VostleProfileModel.max_num_items - 1;
        is_drinking = (is_boss || map.idx == last_obstacle) && (is_drinking || is_full);
        if (ReviveFirst(party) || Objects.Find<QuickSlots>()?.item_list.container is not { } shelf) return;
        foreach (var item in shelf.Children.ToList())
            if (IsUseful(item.Get<ItemIconlistItem>()!.GetItem().item_type, party, is_full && !is_boss)) item.Get<QVButton>()!.Press();
    }

    /// <summary>No boss can be banished: before one, such scrolls would only fill the shelf.</summary>
    private bool IsUseful(ItemType item, WorldParty party, bool can_banish) => item switch
    {
        ItemType.LESSER_BANISH_SCROLL or ItemType.GREATER_BANISH_SCROLL => can_banish,
        ItemType.REVIVE => is_drinking && party.GetInstanceMembers().Exists(static one => one.hp <= 0),
        _ => is_drinking,
    };

    /// <summary>The potion asks for whom it is.</summary>
    private static bool ReviveFirst(WorldParty party)
    {
        if (Objects.Find<Inventory>() is not { IsOpenToLook: false } page) return false;
        var fallen = page.grid.Cells.Select(static cell => cell.Get<CharacterInventoryListItem>()).OfType<CharacterInventoryListItem>();
        (fallen.FirstOrDefault(one => party.GetInstanceMembers().Contains(one.GetCharacterInstance()))?.button ?? page.back_button).Press();
        return true;
    }
}
