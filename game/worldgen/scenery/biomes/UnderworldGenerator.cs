/*
 * Registers the ground, walls, hanging objects and floor remains of the underworld. The
 * constructor builds the skull placement before it registers Remains, which calls it for each
 * stretch of skulls and places caskets itself.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public sealed class UnderworldGenerator : ChunkGenerator
{
    private const string atlas = "underworld", cage = "chain_fg_2";

    private readonly ChunkResidentDef casket = Def(atlas, "casket", 0, -2);
    private readonly Placement stickers;

    public UnderworldGenerator(bool is_boss)
    {
        AddFullCoverageGenerator(atlas, "ground_tile_bg", 0, -5, 0.085f);
        AddRow(Defs(atlas, 0, -4, "ground_tile_fg_1", "ground_tile_fg_2", "ground_tile_fg_3"), () => screen_bottom);
        AddRow(Defs(atlas, 0, -3, "wall_tile_1", "wall_tile_2", "wall_tile_3"), static () => 0.74f);
        AddRow([new(Templates.Get("world/underworld/animated_wall"), 212, 300, -25, -25)], static () => 2.33f);
        var hanging = Defs(atlas, 25, 25, "chain_fg", cage, "spider_fg", "spikes_fg");
        generators.Add(Showing(Hanging(hanging, hanging[0].w / 100, 0.25f, 1), cage));

        var skulls = Defs(atlas, 0, -1, "skull_sticker", "skull_sticker", "skull_sticker");
        // The repeated sticker gives the list three entries against one animated skull; boss rooms
        // have stickers only.
        if (!is_boss) skulls.Add(new(Templates.Get("world/underworld/animated_skull"), 27, 27, 0, -1));
        stickers = ChunkGeneratorFuns.GetSliceDistributionFun(skulls[0].w / 100, 0.1f, 0.55f, 0.6f, 0, 0, skulls, false);
        generators.Add(Remains);
    }

    /// <summary>Places for a casket take turns with stretches of skulls.</summary>
    private List<ChunkResident> Remains(Vector2 origin, float width, CryptoRandom random)
    {
        var placed = new List<ChunkResident>();
        float x = 2 * (float)random.NextDouble();
        for (bool is_casket = random.NextDouble() <= 0.5; x < width; is_casket = !is_casket)
        {
            float drawn = (float)random.NextDouble();
            if (is_casket)
            {
                // A casket appears in about 3 of 10 places, but its width is used up either way,
                // which leaves a bare patch.
                if (drawn <= 0.3f) placed.Add(new(casket, origin + new Vector2(x + casket.w / 200, 0.58f)));
                x += casket.w / 100;
                continue;
            }
            float length = 2 * drawn + 1;
            // Cuts a run that would pass the end. With width 10 and x 8.5, a length of 2.4 becomes
            // 0.9; at x 9.7 it becomes 0, not negative.
            if (length > width - x) length = MathF.Max(0, width - x - 0.6f);
            var run = stickers(origin + new Vector2(x, -0.02f), length, random);
            placed.AddRange(run);
            // The extra 0.05 moves x on even when the length is 0, and an empty run has no first
            // or last skull to measure.
            x += length + 0.05f + (run.Count == 0 ? 0 : (run[0].def.w + run[^1].def.w) / 200);
        }
        return placed;
    }
}
