/*
 * Fills the generator list for a carnival map, from the sky and treeline through three depths of
 * stands to the grass and stone in front. Stands builds the spaced rows; AddStands adds one as it
 * is, while the farthest is first passed through Showing. RopesAndSnacks is a row of its own,
 * which works along the map and alternates between roped stretches and scattered snacks.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public sealed class DarkCarnivalGenerator : ChunkGenerator
{
    private const string atlas_name = "dark_carnival", great_wheel = "bg_tile_1";

    public DarkCarnivalGenerator()
    {
        generators.Add(Showing(Hanging(Defs(atlas_name, 45, 45, "fg_pennants"), 3.5f, 0.6f, 0.1f), "fg_pennants"));
        AddFullCoverageGenerator(atlas_name, "stone_tile", 0, -3, 0.18f);
        AddRow(Defs(atlas_name, 0, -2, "stone_tile_texture"), Below(0.18f, 0.5f));
        AddFullCoverageGenerator(atlas_name, "grass_tile", 0, -4, 0.66f);
        AddStands(-25, 0.75f, 0.1f, 0.5f, 0.9f, "booth_baseball", "booth_darts", "booth_rings", "tent", "popcorn_cart");
        AddStands(-50, 1, 0.1f, 1, 0.9f, "booth_1", "booth_2", "cart_1", "cart_2", "tent_1", "tent_2", "coaster_1", "coaster_2", "coaster_3");
        // Without spacing and with probability 1 the tiles stand edge to edge. The name given to
        // Showing has to be one of this row's pictures.
        generators.Add(Showing(Stands(-70, 1, 0, 0, 1.25f, "bg_tile_1", "bg_tile_2", "bg_tile_3", "bg_tile_4"), great_wheel));
        AddFullCoverageGenerator(atlas_name, "treeline", -80, -80, 1.19f);
        AddFullCoverageGenerator(atlas_name, "clouds", -95, -95, 1.64f);
        AddFullCoverageGenerator(atlas_name, "sky", -100, -100, 1.84f);
        generators.Add(RopesAndSnacks);
    }

    private void AddStands(int layer, float probability, float min_spacing, float max_spacing, float y, params string[] names) =>
        generators.Add(Stands(layer, probability, min_spacing, max_spacing, y, names));

    /// <summary>
    /// One number serves as parallax layer and sorting layer, so what moves as if farther away is
    /// also drawn farther back: -50 behind -25.
    /// </summary>
    private static Placement Stands(int layer, float probability, float min_spacing, float max_spacing, float y, params string[] names) =>
        ChunkGeneratorFuns.GetSpacedObjectsFun(Defs(atlas_name, layer, layer, names), probability, min_spacing, max_spacing, y, true);

    private static List<ChunkResident> RopesAndSnacks(Vector2 origin, float width, CryptoRandom random)
    {
        var snacks = Defs(atlas_name, 0, -1, "cotton_candy_blue", "cotton_candy_pink", "corndog", "popcorn", "teddy_bear");
        // Without full coverage the middle pieces are rounded down, so a rope keeps within its
        // length unless the two caps alone exceed it.
        var rope = ChunkGeneratorFuns.Get3SliceGenerator(
            Def(atlas_name, "stanchion_end_left", 0, -1), Defs(atlas_name, 0, -1, "stanchion_middle"), Def(atlas_name, "stanchion_end_right", 0, -1),
            0.9f, false, true);
        // Each cell is as wide as the first snack and filled one time in five: at 20 pixels, a
        // stretch of 2 units has about 10 cells and 2 snacks.
        var scattered = ChunkGeneratorFuns.GetSliceDistributionFun(snacks[0].w / 100, 0.2f, 0.55f, 0.71f, 0, 0, snacks, false);
        var placed = new List<ChunkResident>();
        bool is_rope = EngineRandom.Range(0, 2) == 0;
        for (float x = 0; x < width; is_rope = !is_rope)
        {
            // Ropes get 2 to 5 units, snacks from 1 to just under 3.
            float length = is_rope ? EngineRandom.Range(2f, 5f) : 2 * (float)random.NextDouble() + 1;
            placed.AddRange((is_rope ? rope : scattered)(origin + new Vector2(x, 0), length, random));
            // Moves on by the drawn length, not by what was laid, and leaves 0.1 between
            // stretches. The last stretch isn't cut: one of 3 units begun at 11 on a map 12 wide
            // may reach 14.
            x += length + 0.1f;
        }
        return placed;
    }
}
