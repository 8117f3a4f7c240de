/*
 * Fills the generator list for a city map: ground, distant skyline and sky, the fenced wall with
 * its flyers, and drains, cables and trashcans. The constructor only sets the rows up; their
 * random choices are made when a row is called with an origin and a width. Whether the map is a
 * boss's decides only if flyers that peel are among the notices.
 */
using Engine;

namespace Vostle;

public sealed class CityGenerator : ChunkGenerator
{
    private const string atlas = "city";

    public CityGenerator(bool is_boss)
    {
        AddFullCoverageGenerator(atlas, "ground_tile_bg", 0, -5, 0.175f);
        AddRow(Defs(atlas, 0, -3, "ground_tile_bottom"), Below(0.175f, 0.5f));
        AddFullCoverageGenerator(atlas, "skyline_bg_tile", -90, -90, 1.5f);
        AddFullCoverageGenerator(atlas, "clouds", -95, -95, 1.99f);
        AddFullCoverageGenerator(atlas, "sky", -100, -100, 2.24f);
        // Order -2 puts notices before the fence at -3, which stands before the wall at -4.
        var notices = Defs(atlas, 0, -2, "flyer_sticker", "flyers");
        if (!is_boss) notices.Add(new(Templates.Get("world/city/peeling_flyer"), 0.22f, 0.22f, 0, -1));
        generators.Add(ChunkGeneratorFuns.GetFencedWallGenerator(new()
        {
            left_wall = Def(atlas, "wall_end_left", 0, -4), right_wall = Def(atlas, "wall_end_right", 0, -4),
            middle_walls = Defs(atlas, 0, -4, "wall_middle_1", "wall_middle_2"),
            left_fence = Def(atlas, "fence_end_left", 0, -3), right_fence = Def(atlas, "fence_end_right", 0, -3),
            middle_fence = Def(atlas, "fence_middle", 0, -3),
            notice_defs = notices, y_offset = 0.84f,
        }));
        var drain = Defs(atlas, 0, -4, "drain");
        // A cell is nine drains wide and holds one half the time. With a drain of 20 pixels a cell
        // is 1.8 units, so a width of 12 gives 6.67, rounded up to 7 cells.
        generators.Add(ChunkGeneratorFuns.GetSliceDistributionFun(9 * drain[0].w / 100, 0.5f, 0.44f, 0.44f, 0, 0, drain, true));
        generators.Add(Showing(Hanging(Defs(atlas, 45, 45, "cable_fg_1", "cable_fg_2"), 1.5f, 0.35f, 1), "cable_fg_1", "cable_fg_2"));
        var trash = Defs(atlas, 0, -4, "trashcan");
        generators.Add(ChunkGeneratorFuns.GetSliceDistributionFun(9 * trash[0].w / 100, 0.4f, 0.76f, 0.79f, 0, 0.5f, trash, true));
    }
}
