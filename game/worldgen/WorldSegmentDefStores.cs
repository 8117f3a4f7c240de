/*
 * Hands out one shared layout per world: Get looks in the dictionary first and calls Create only
 * on a miss, so later calls return the same object.
 */
namespace Vostle;

/// <summary>The layout of each world, built when it is first asked for.</summary>
public static class WorldSegmentDefStores
{
    private static readonly Dictionary<WorldID, WorldSegmentDefStore> stores = [];

    public static WorldSegmentDefStore? Get(WorldID world_id)
    {
        // Only a created store is kept. A world without a layout gives null and is tried again at
        // the next call, so callers such as SceneryStage.AllMaps must check for it.
        if (!stores.TryGetValue(world_id, out var store) && Create(world_id) is { } created) stores[world_id] = store = created;
        return store;
    }

    private static WorldSegmentDefStore? Create(WorldID world_id) => world_id switch
    {
        WorldID.REGULAR => new RegularSegmentDefStore(),
        WorldID.TOWER => new TowerSegmentDefStore(),
        WorldID.DARK_CARNIVAL => new DarkCarnivalSegmentDefStore(),
        WorldID.PIRATES_COVE => new PiratesCoveSegmentDefStore(),
        WorldID.BIZARRO_WORLD => new BizarroWorldSegmentDefStore(),
        WorldID.DREAMWORLD_II => new DreamworldIISegmentDefStore(),
        _ => null,
    };
}
