/*
 * Lists the event worlds and tells whether a world is among them; REGULAR, for one, is not.
 */
namespace Vostle;

public static class WorldDataHelpers
{
    /// <summary>The timed event worlds.</summary>
    public static readonly IReadOnlyList<WorldID> aether_ids =
        [WorldID.DARK_CARNIVAL, WorldID.PIRATES_COVE, WorldID.BIZARRO_WORLD, WorldID.DREAMWORLD_II];

    public static bool IsAether(WorldID world_id) => aether_ids.Contains(world_id);
}
