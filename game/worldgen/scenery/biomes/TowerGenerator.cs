/*
 * Registers one row built from the templates wall_bg_0 to wall_bg_2, and names the first and last
 * of them to Showing.
 */
using Engine;

namespace Vostle;

/// <summary>A room: three back walls in any order.</summary>
public sealed class TowerGenerator : ChunkGenerator
{
    public TowerGenerator()
    {
        List<ChunkResidentDef> walls =
            [.. Enumerable.Range(0, 3).Select(static i => new ChunkResidentDef(Templates.Get($"world/tower/wall_bg_{i}"), 251, 226, 0, -3))];
        generators.Add(Showing(Row(walls, static () => 1.51f), "wall_bg_0", "wall_bg_2"));
    }
}
