using Engine;

namespace Vostle;

/// <summary>
/// Potions and scrolls. What makes blows much harder is kept together for a boss, or for the map where the party is stuck.
/// The rest only has to leave room.
/// </summary>
public partial class VostleAI
{
    private const int potions_for_obstacle = 4;

    private static readonly ItemType[] strengthening =
    [
        ItemType.LARGE_ATK_POTION, ItemType.LARGE_ATK_SPEED_POTION, ItemType.LARGE_ATK_AND_SPEED, ItemType.MEGA_ATK_POTION, ItemType.MEGA_ATK_SPEED_POTION,
    ];

    private WorldChunkIndex furthest_before;
    private bool was_stuck, is_drinking;

    private static WorldChunkIndex Furthest => Profile.data.furthest_map_reached_idx;

    private static bool IsArmed => Profile.data.item_inventory.Count(static item => strengthening.Contains(item.item_type)) >= potions_for_obstacle;

    /// <summary>A whole session has brought nothing new.</summary>
    private bool IsStuck => was_stuck && Furthest == furthest_before;

    /// <summary>Whether the fare to the furthest map is well spent: the party is stuck there, and has potions to drink on arrival.</summary>
    public bool IsReadyForObstacle => IsStuck && IsArmed;

    private bool IsBoss(WorldChunkIndex map) =>
        BiomeIDHelpers.IsBoss(play_scene.world.GetSegmentDefStore(WorldID.REGULAR)!.GetSegmentDefForIdx(map)!.chunks[0].biome);

    private void UseItems()
    {
        if (play_scene.GetPlayerParty() is not { } party || party.GetLeader() == null) return;
        if (play_scene.world.GetCurrentChunk() is not { idx.world_id: WorldID.REGULAR } map) return;
        is_drinking = map.idx == Furthest && (IsStuck || IsBoss(map.idx)) && (is_drinking || IsArmed);
        bool is_full = Profile.data.item_inventory.Count >= VostleProfileModel.max_num_items - 1;
        if (ReviveFirst(party) || Objects.Find<QuickSlots>()?.item_list.container is not { } shelf) return;
        foreach (var item in shelf.Children.ToList())
            if (is_drinking || is_full && !strengthening.Contains(item.Get<ItemIconlistItem>()!.GetItem().item_type)) item.Get<QVButton>()!.Press();
    }

    /// <summary>Chooses somebody when a potion asks for whom it is.</summary>
    private static bool ReviveFirst(WorldParty party)
    {
        if (Objects.Find<Inventory>() is not { IsOpenToLook: false } page) return false;
        var fallen = page.grid.Cells.Select(static cell => cell.Get<CharacterInventoryListItem>()).OfType<CharacterInventoryListItem>();
        (fallen.FirstOrDefault(one => party.GetInstanceMembers().Contains(one.GetCharacterInstance()))?.button ?? page.back_button).Press();
        return true;
    }
}
