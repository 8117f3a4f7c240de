/*
 * Fills the generator list for a forest map, either the usual one or the corrupted one with its
 * own pictures and lower ground. The home map also gets the tower and the village. Sections lays
 * groups of trees and mushroom clearings in turn, sometimes with a sticker tree in a clearing, and
 * then corrects the result: at home it clears the space around the tower, elsewhere it makes sure
 * that a tree is seen. It reads the fields when the row is called, so the constructor must have
 * set them by then.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public sealed class ForestGenerator : ChunkGenerator
{
    private const string sticker_tree = "world/forest/fabs/sticker_tree";
    /// <summary>In local units.</summary>
    private const float sticker_tree_width = 0.97f;
    /// <summary>The tower's right side at home, in local units from the map's left end.</summary>
    private const float tower_right = 1.37f;

    private readonly string atlas;
    private readonly bool is_home, has_stickers;

    public ForestGenerator(bool is_home, bool is_boss, bool force_corruption)
    {
        // Either the caller or the player's profile can make the forest corrupted.
        bool is_corrupted = force_corruption || VostleUtil.GetProfile().IsForestCorrupted();
        atlas = is_corrupted ? "shadow_forest" : "forest_atlas";
        this.is_home = is_home;
        // Sticker trees are kept to ordinary maps: not home, not a boss's and not corrupted.
        has_stickers = !is_home && !is_boss && !is_corrupted;
        float ground = is_corrupted ? -0.17f : 0.07f;

        if (is_home)
            generators.Add(static (origin, _, _) =>
                [new(new(Templates.Get("world/forest/fabs/home_base_tower"), 2.11f, 3.18f, 0, 0), origin + new Vector2(0.818f, 1.735f))]);
        AddFullCoverageGenerator(atlas, "grass_tile_bg", 0, -4, ground);
        if (!is_corrupted) AddRow(Defs(atlas, 0, -3, "grass_tile_texture"), Below(ground, 0.24f));
        AddFullCoverageGenerator(atlas, "mountain_bg_tile", -50, -50, 0.73f);
        AddFullCoverageGenerator(atlas, "sky", -100, -100, 1.5f);
        AddFullCoverageGenerator(atlas, "tree_bg_tile", -25, -25, 0.92f);
        AddFullCoverageGenerator(atlas, "grass_bg_tile", 0, -3, 0.77f);
        var tree = Defs(atlas, -20, -20, "tree_bg");
        float half = tree[0].w / 200;
        // Trees can't overlap: with half = 0.5 a cell is 2 wide, a tree's left edge lies from -0.5
        // to 0.5 and its right edge at 1.5 at most, which is where the next cell's tree can begin.
        generators.Add(ChunkGeneratorFuns.GetSliceDistributionFun(4 * half, 0.7f, 1.432f, 1.532f, -half, half, tree, true));
        generators.Add(Sections);
        if (is_home) generators.Add(static (origin, _, _) => [new(new(Templates.Get("world/forest/fabs/village"), 0, 0, 0, 0), origin)]);
    }

    /// <summary>Groups of trees and clearings take turns.</summary>
    private List<ChunkResident> Sections(Vector2 origin, float width, CryptoRandom random)
    {
        var trees = Defs(atlas, 0, -2, "tree_1", "tree_2");
        var mushrooms = Defs(atlas, 0, -1, "mushrooms_1", "mushrooms_2", "mushrooms_3", "mushrooms_4", "mushrooms_5");
        float tree_width = trees[0].w / 100;
        var placed = new List<ChunkResident>();
        bool is_cluster = EngineRandom.Range(0, 2) == 0;
        for (float x = 0; x < width; is_cluster = !is_cluster)
        {
            if (is_cluster)
            {
                // A whole number of tree widths, so that each cell of the row below can hold one
                // tree.
                float length = EngineRandom.Range(1, 4) * tree_width;
                Lay(ChunkGeneratorFuns.GetSliceDistributionFun(tree_width, 0.5f, 1.935f, 1.965f, 0, 0, trees, true), x, length);
                x += length;
                continue;
            }
            float clearing = 2 * (float)random.NextDouble() + 1;
            var scattered = ChunkGeneratorFuns.GetSliceDistributionFun(mushrooms[0].w / 100, 0.2f, 0.55f, 0.57f, 0, 0, mushrooms, true);
            // The first section never gets a sticker tree, nor does one that starts within 2.425
            // of the right end. The longest clearing, 3, puts the tree's right edge 1.985 after x,
            // so it stays on the map.
            if (has_stickers && VostleUtil.GetProfile().GetTutorialProgress("rarity_boost") >= 1
                && x > 0 && x < width - 2.5f * sticker_tree_width && random.NextDouble() < 0.3)
            {
                // The tree stands in the middle with mushrooms on both sides: a clearing of 2
                // splits into 0.515, 0.97 and 0.515. A clearing is at least 1 long, so half stays
                // above zero.
                float half = (clearing - sticker_tree_width) / 2;
                List<ChunkResidentDef> tree = [new(Templates.Get(sticker_tree), 97, 100, 0, -1)];
                Lay(scattered, x, half);
                // The cell is as wide as the stretch and the probability is 1, which gives exactly
                // one tree.
                Lay(ChunkGeneratorFuns.GetSliceDistributionFun(sticker_tree_width, 1, 0.9f, 0.91f, 0, 0, tree, true), x + half, sticker_tree_width);
                Lay(scattered, x + half + sticker_tree_width, half);
            }
            else Lay(scattered, x, clearing);
            x += clearing;
        }
        // A trunk behind the tower would grow out of its roof, and one in the village would dwarf its houses.
        if (is_home)
        {
            bool has_village = VostleUtil.GetProfile().data.buildings.Count > 0;
            // A tree 120 pixels wide with its middle at 1.9 begins at 1.3, short of 1.37, and
            // goes. With a village, trees go wherever they stand. They are recognised by
            // reference, so this must be the list they were laid from.
            placed.RemoveAll(thing => thing.starting_position.X - thing.def.w / 200 < origin.X + tower_right || has_village && trees.Contains(thing.def));
        }
        // An empty meadow gets a tree of its own: drawn anew, the forest would bring more stickers.
        else if (!AreSeen(placed, origin, width, "tree_1", "tree_2", "sticker_tree"))
            placed.Add(new(Util.Choose(trees), ChunkGeneratorFuns.PixelAlign(origin + new Vector2(EngineRandom.Range(1, width - 1), 1.95f))));
        return placed;

        // Turns a place within the map into one in the world and collects every row in the same
        // list, which the corrections at the end rely on.
        void Lay(Placement row, float x, float length) => placed.AddRange(row(origin + new Vector2(x, 0), length, random));
    }
}
