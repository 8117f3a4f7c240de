/*
 * Fills the generator list for a forest outpost with ground, distant trees, nearer trees,
 * mushrooms and a flag, all of it set up in the constructor.
 */
namespace Vostle;

public sealed class ForestOutpostGenerator : ChunkGenerator
{
    private const string atlas = "forest_outpost";

    public ForestOutpostGenerator()
    {
        AddFullCoverageGenerator(atlas, "grass_tile_bg", 0, -4, 0.07f);
        AddRow(Defs(atlas, 0, -3, "grass_tile_texture"), Below(0.07f, 0.24f));
        AddFullCoverageGenerator(atlas, "tree_bg_tile", -50, -50, 1.75f);
        AddFullCoverageGenerator(atlas, "grass_bg_tile", 0, -3, 0.77f);
        var trees = Defs(atlas, 0, -2, "tree_1", "tree_2");
        // Each cell is one tree wide, but its tree may shift a whole unit either way. Trees can
        // therefore overlap, and the first may begin up to 1 unit left of the map.
        generators.Add(Showing(ChunkGeneratorFuns.GetSliceDistributionFun(trees[0].w / 100, 0.25f, 1.935f, 1.965f, -1, 1, trees, true), "tree_1", "tree_2"));
        var mushrooms = Defs(atlas, 0, -1, "mushrooms_1", "mushrooms_2", "mushrooms_3", "mushrooms_4", "mushrooms_5");
        generators.Add(ChunkGeneratorFuns.GetSliceDistributionFun(mushrooms[0].w / 100, 0.2f, 0.55f, 0.57f, 0, 0, mushrooms, true));
        AddOutpostFlag();
    }
}
