/*
 * Registers the placement functions of one biome in its constructor: sand and a gradient across
 * the full width, spaced corals, rocks and background tiles, and a bubble emitter. AddThings
 * registers what Things builds, while the constructor wraps one Things result in Showing before it
 * adds that itself.
 */
using Engine;

namespace Vostle;

public sealed class PiratesCoveGenerator : ChunkGenerator
{
    private const string atlas = "pirates_cove";

    public PiratesCoveGenerator()
    {
        AddFullCoverageGenerator(atlas, "sand_tile", 0, -3, -0.01f);
        AddThings(0, -2, 1, 1.02f, "coral_1", "coral_2");
        AddThings(0, -1, 0.22f, 0.49f, "rocks_1", "rocks_2", "rocks_3", "rocks_4", "anchor");
        generators.Add(Showing(Things(-50, -50, 1, 1.49f, "bg_tile_1", "bg_tile_2", "bg_tile_3", "bg_tile_4", "bg_tile_5"), "bg_tile_1", "bg_tile_2"));
        AddThings(-80, -80, 1, 2.32f, "bg_rocks_tile_1", "bg_rocks_tile_2");
        AddFullCoverageGenerator(atlas, "bg_gradient", -100, -100, 2.86f);
        // Ignores width and random: each call yields exactly one resident, with a size of zero, at
        // the origin itself.
        generators.Add(static (origin, _, _) => [new(new(Templates.Get("world/pirates_cove/bubble_emitter"), 0, 0, 0, 0), origin)]);
    }

    private void AddThings(int layer, int sorting_layer, float probability, float y, params string[] names) =>
        generators.Add(Things(layer, sorting_layer, probability, y, names));

    private static Placement Things(int layer, int sorting_layer, float probability, float y, params string[] names) =>
        ChunkGeneratorFuns.GetSpacedObjectsFun(Defs(atlas, layer, sorting_layer, names), probability, 0, 0, y, true);
}
