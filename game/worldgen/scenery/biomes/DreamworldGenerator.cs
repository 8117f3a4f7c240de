/*
 * Fills the generator list for a dream map: vines in front, flesh trees and small horrors, a
 * fence, the ground, and monoliths and fog behind. TreesAndHorrors and Fence are rows of their
 * own, which draw their lengths anew at each call. TreesAndHorrors goes on from the real end of
 * what it has placed, not from the length it drew, so it needs a limit on its tries.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public sealed class DreamworldGenerator : ChunkGenerator
{
    private const string atlas_name = "dreamworld_ii";
    /// <summary>
    /// Raises everything on the map except the hanging vines.
    /// </summary>
    private const float y_offset = 0.16f;
    /// <summary>Stretches that are tried at most: one too short for anything brings the row no further.</summary>
    private const int most_tries = 1000;

    public DreamworldGenerator()
    {
        AddHanging(Defs(atlas_name, 45, 45, "vine_fg_1", "vine_fg_2"), 1.6f, 0.6f, 0.1f);
        generators.Add(Showing(TreesAndHorrors, "flesh_tree_01", "flesh_tree_02"));
        generators.Add(Fence);
        AddFullCoverageGenerator(atlas_name, "ground_tile_texture", 0, -4, y_offset + 0.31f);
        AddFullCoverageGenerator(atlas_name, "ground_tile_bg", 0, -5, y_offset - 0.51f);
        var stones = Defs(atlas_name, -30, -30, "monoliths_bg01", "monoliths_bg02");
        float half = stones[0].w / 200;
        // A cell is two stones wide and a stone shifts by at most half its width either way, so
        // neighbours as wide as the first can touch but not overlap.
        generators.Add(ChunkGeneratorFuns.GetSliceDistributionFun(4 * half, 0.7f, y_offset + 1.29f, y_offset + 1.39f, -half, half, stones, true));
        AddFullCoverageGenerator(atlas_name, "fog_bg_tile", -60, -60, y_offset + 0.98f);
        AddFullCoverageGenerator(atlas_name, "monolith_bg_tile", -80, -80, y_offset + 1.32f);
    }

    private static List<ChunkResident> TreesAndHorrors(Vector2 origin, float width, CryptoRandom random)
    {
        var trees = Defs(atlas_name, 0, -2, "flesh_tree_01", "flesh_tree_02");
        var small = Defs(atlas_name, 0, -1,
            "tiny_horror_01", "tiny_horror_02", "tiny_horror_03", "tiny_horror_04", "tiny_horror_05", "sticker_flesh_bushes01", "sticker_flesh_bushes02");
        float tree_width = trees[0].w / 100;
        var wood = ChunkGeneratorFuns.GetSpacedObjectsFun(trees, 0.6f, 0.01f, tree_width, y_offset + 1.835f, false);
        var horrors = ChunkGeneratorFuns.GetSpacedObjectsFun(small, 0.6f, 0.01f, 0.32f, y_offset + 0.28f, false);
        var placed = new List<ChunkResident>();
        float x = 0;
        bool is_wood = EngineRandom.Range(0, 2) == 0;
        for (int i = 0; i < most_tries && x < width; i++, is_wood = !is_wood)
        {
            // The shortest wood, two tree widths, still has room for one tree after the widest
            // gap.
            float length = is_wood ? EngineRandom.Range(2 * tree_width, 4.25f * tree_width) : 2 * (float)random.NextDouble() + 1;
            var run = (is_wood ? wood : horrors)(origin + new Vector2(x, 0), length, random);
            // Done before the run joins the others, or earlier pieces would be raised again with
            // each new run.
            foreach (var thing in run) thing.starting_position.Y += (float)random.NextDouble() * (is_wood ? 0.09f : 0.15f);
            placed.AddRange(run);
            // Max fails on an empty list, hence the check. If a wood of length 4 has its last tree
            // end at 3.2, the next run starts at 3.2; a run that placed nothing leaves x where it
            // was, and the other kind is tried.
            if (placed.Count > 0) x = placed.Max(thing => thing.starting_position.X - origin.X + thing.def.w / 200);
        }
        return placed;
    }

    private static List<ChunkResident> Fence(Vector2 origin, float width, CryptoRandom random)
    {
        ChunkResidentDef left = Def(atlas_name, "fence_end_left", 0, -3), right = Def(atlas_name, "fence_end_right", 0, -3);
        var middle = Defs(atlas_name, 0, -3, "fence_middle");
        // At least both caps and one middle piece, at most what is left of the map: with a width
        // of 12 and a start of 0.4, up to 11.6. The map has to be wide enough for that least
        // length. Full coverage rounds the middle pieces up, so the fence may end a little past
        // the drawn length.
        float start = EngineRandom.Range(0f, 1f), length = EngineRandom.Range((left.w + right.w + middle[0].w) / 100, width - start);
        return ChunkGeneratorFuns.Get3SliceGenerator(left, middle, right, y_offset + 0.54f, true, true)(origin + new Vector2(start, 0), length, random);
    }
}
