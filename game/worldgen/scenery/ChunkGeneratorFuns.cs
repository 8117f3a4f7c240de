using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The rows that all scenery is made of. Sizes of pictures are in pixels, 100 to a unit.</summary>
public static partial class ChunkGeneratorFuns
{
    /// <summary>How far neighbours overlap, in local units, so that no gap shows between them.</summary>
    private const float overlap = 0.01f;
    /// <summary>The least width of a piece in local units: without one a row would never end.</summary>
    private const float least_advance = 0.01f;

    public static float LayerIdxToMulti(int i) => (i + 101) / 201f * 2 - 1;

    /// <summary>Moves a place to a whole art pixel, towards zero.</summary>
    public static Vector2 PixelAlign(Vector2 v) => new(PixelAlign(v.X), PixelAlign(v.Y));

    // What lies on a pixel stays there: a rounding error of a sum would open a joint.
    private static float PixelAlign(float x) => MathF.Truncate(x / 0.01f + MathF.CopySign(0.01f, x)) * 0.01f;

    /// <summary>A row of equal cells, each with at most one thing somewhere in it.</summary>
    public static Placement GetSliceDistributionFun(
        float cell_width, float probability, float y_min, float y_max, float x_min, float x_max, List<ChunkResidentDef> defs, bool full_coverage) =>
        (origin, width, random) =>
    {
        float cell = MathF.Max(cell_width, least_advance);
        var placed = new List<ChunkResident>();
        foreach (int layer in defs.Select(static d => d.layer).Distinct())
        {
            float multi = LayerIdxToMulti(layer), fitting = (multi * width + width) / (cell + multi * cell);
            int count = Math.Max(1, (int)(full_coverage ? MathF.Ceiling(fitting) : MathF.Floor(fitting)));
            float left = 0;
            for (int i = 0; i < count; i++, left += cell)
            {
                if (random.NextDouble() > probability) continue;
                double x = random.NextDouble() * (x_max - x_min) + left + x_min, y = random.NextDouble() * (y_max - y_min) + y_min;
                var def = Util.Choose(defs);
                placed.Add(new(def, PixelAlign(origin + new Vector2(def.w / 200 + (float)x, (float)y))));
            }
        }
        return placed;
    };

    /// <summary>A row of one cap, as many middle pieces as fit, and the other cap.</summary>
    public static Placement Get3SliceGenerator(
        ChunkResidentDef left_cap, List<ChunkResidentDef> middles, ChunkResidentDef right_cap, float y_offset, bool full_coverage, bool left_to_right) =>
        (origin, width, _) =>
    {
        float room = width - Seen(left_cap) - Seen(right_cap), fitting = room / MathF.Max(Seen(middles[0]), least_advance);
        int count = (int)(full_coverage ? MathF.Ceiling(fitting) : fitting);
        int direction = left_to_right ? 1 : -1;
        var placed = new List<ChunkResident>();
        float x = 0;
        Lay(left_to_right ? left_cap : right_cap);
        for (int i = 0; i < count; i++) Lay(Util.Choose(middles));
        Lay(left_to_right ? right_cap : left_cap);
        return placed;

        void Lay(ChunkResidentDef def)
        {
            placed.Add(new(def, PixelAlign(origin + new Vector2(direction * (x + def.w / 200), y_offset))));
            x += def.w / 100 - overlap;
        }
    };

    /// <summary>A row of things with gaps between them; none comes again before all were used.</summary>
    public static Placement GetSpacedObjectsFun(
        List<ChunkResidentDef> resident_defs, float probability, float min_spacing, float max_spacing, float y_offset, bool full_coverage) =>
        (origin, width, random) =>
    {
        var placed = new List<ChunkResident>();
        var bag = new List<ChunkResidentDef>(resident_defs);
        Util.Shuffle(bag);
        for (float start = 0; start < width;)
        {
            if (bag.Count == 0)
            {
                bag.AddRange(resident_defs);
                Util.Shuffle(bag);
            }
            var def = Util.Choose(bag);
            float space = EngineRandom.Range(min_spacing, max_spacing), end = start + MathF.Max(space + def.w / 100, least_advance);
            if (random.NextDouble() < probability)
            {
                if (end > width && !full_coverage) break;
                placed.Add(new(def, PixelAlign(origin + new Vector2(space + start + def.w / 200, y_offset))));
                bag.Remove(def);
            }
            start = end;
        }
        return placed;
    };

    /// <summary>How much of a row a piece covers, as its layer moves.</summary>
    private static float Seen(ChunkResidentDef def) => (def.w + LayerIdxToMulti(def.layer) * def.w) / 100 - overlap;
}
