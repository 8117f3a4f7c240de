/*
 * Registers the outpost's rooms, ground, hanging objects and flag, taking the ground tiles from
 * the underworld's atlas and the hanging objects from its own.
 */
using Engine;

namespace Vostle;

public sealed class UnderworldOutpostGenerator : ChunkGenerator
{
    private const string atlas = "underworld_outpost";

    public UnderworldOutpostGenerator()
    {
        List<ChunkResidentDef> rooms =
            [new(Templates.Get("world/underworld/outpost_animated_wall_bg"), 263, 362, 0, -25), .. Defs(atlas, 0, -25, "bg_tile_3", "bg_tile_5")];
        // The slice width comes from the first room alone, so reordering the list changes the
        // spacing of the whole row.
        var row = ChunkGeneratorFuns.GetSliceDistributionFun(rooms[0].w / 100, 1, 1.11f, 1.11f, 0, 0, rooms, true);
        generators.Add(Showing(row, "outpost_animated_wall_bg", "bg_tile_5"));
        AddRow(Defs("underworld", 0, -4, "ground_tile_fg_1", "ground_tile_fg_2", "ground_tile_fg_3"), () => screen_bottom);
        var hanging = Defs(atlas, 25, 25, "chain_fg", "chain_fg_2", "spider_fg", "spikes_fg");
        AddHanging(hanging, hanging[0].w / 100, 0.25f, 1);
        AddOutpostFlag();
    }
}
