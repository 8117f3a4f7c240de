/*
 * Records how far the player has come and answers from that which features are open.
 * NoteMapReached sorts a map by its world into the tower, the aether or the regular world, each
 * with its own furthest map; any other world changes nothing and saves nothing. The HasUnlocked
 * methods work out their answers at each call, and store no flag of their own.
 */
namespace Vostle;

public sealed partial class VostleProfileModel
{
    public const int monsters_for_shop = 5;
    /// <summary>The number of the map that opens the tower.</summary>
    public const int tower_map = 50;

    /// <summary>The party has reached a map.</summary>
    public void NoteMapReached(WorldChunkIndex map_idx)
    {
        if (map_idx.world_id == WorldID.TOWER)
        {
            Raise(ref data.furthest_tower_map_reached_idx, map_idx);
            VostleAnalytics.StartTowerLevel(GetAbsoluteIdx(map_idx));
        }
        else if (WorldDataHelpers.IsAether(map_idx.world_id))
        {
            Raise(ref data.furthest_aether_map_reached_idx, map_idx);
            VostleAnalytics.StartAetherLevel(GetAbsoluteIdx(map_idx));
        }
        else if (map_idx.world_id == WorldID.REGULAR)
        {
            // Only a new furthest map is reported, so walking through old ones sends nothing. The
            // last visited map below is set in either case.
            if (Raise(ref data.mono_furthest_map_reached_idx, map_idx))
            {
                VostleAnalytics.ReachMap(map_idx);
                VostleSocial.ReportScore(GetAbsoluteIdx(map_idx), "furthest_map_reached", null);
            }
            Raise(ref data.furthest_map_reached_idx, map_idx);
            data.last_visited_map_idx = map_idx;
        }
        else return;
        SaveLocal();
    }

    private static bool Raise(ref WorldChunkIndex furthest, WorldChunkIndex map_idx)
    {
        // Reaching the furthest map again is no progress, hence <= and not <.
        if (map_idx <= furthest) return false;
        furthest = map_idx;
        return true;
    }

    /// <summary>
    /// The world must have a definition store; the callers pass only tower, aether and regular
    /// maps.
    /// </summary>
    private static int GetAbsoluteIdx(WorldChunkIndex map_idx) => WorldSegmentDefStores.Get(map_idx.world_id)!.GetAbsoluteIdx(map_idx);

    public bool HasReachedFirstOutpost() =>
        data.num_wormholes_used > 0 || data.furthest_outpost_reached_idx.distance_idx > 0 || data.furthest_map_reached_idx.depth_idx > 0;

    /// <summary>Beyond the furthest claimed outpost rarer monsters live.</summary>
    public bool IsUlterbrink(int distance_idx) => data.furthest_outpost_reached_idx.distance_idx is >= 1 and var outpost && outpost < distance_idx;

    /// <summary>
    /// The distance counts from 0, so 49 is map 50 and opens the tower, while 48 doesn't. Any depth
    /// above 0 opens it whatever the distance.
    /// </summary>
    public bool HasUnlockedTower() =>
        data.mono_furthest_map_reached_idx.distance_idx + 1 >= tower_map || data.mono_furthest_map_reached_idx.depth_idx > 0;

    /// <summary>
    /// Looks at the bag as it is now, without the vault: consuming monsters can take the count
    /// below 5 and close the shop again.
    /// </summary>
    public bool HasUnlockedShop() => data.character_inventory.Count >= monsters_for_shop;

    public bool HasUnlockedSelling() => GetBuildingLevel(BuildingID.MERCHANT) > 0;

    public bool HasUnlockedDropRerolling() => true;

    public bool IsForestCorrupted() => false;

    public int GetAutoTapperLevel() => data.auto_tapper_level;
}
