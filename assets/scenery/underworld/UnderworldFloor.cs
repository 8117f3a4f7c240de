/*
 * Lays a seamless floor of slabs and then recolours some joints as lava. IsJoint looks up the slab
 * pattern with the same size and seed that Paint hands to Slabs, so these constants have to change
 * together.
 */
namespace Assets;

/// <summary>Big slabs of violet ash. They glow only in front of the monsters, in a few joints.</summary>
public static class UnderworldFloor
{
    private const float SlabWidth = 25, SlabHeight = 8.5f;
    private const int Seed = 5;
    private static readonly uint[] lava = UnderworldColours.Lava;

    public static Painting Paint(int period, int height)
    {
        var floor = Painting.Seamless(period, height);
        // The first five rows lose 1.1, rows 13 to 35 gain .35, and from row 44 the shade falls by
        // 1 per 18 rows, up to 1.1.
        floor.Slabs(0, height, SlabWidth, SlabHeight, UnderworldColours.Ash, Seed, .62f, (x, y) =>
            2.25f - (y < 5 ? 1.1f : 0) + (Grain.Loop(x, period, 6, y / 16f, Seed + 1) - .5f) * .9f + (y is > 12 and < 36 ? .35f : 0) - Math.Clamp((y - 44) / 18f, 0, 1.1f));
        for (int y = 47; y < height - 1; y++)
            for (int x = 0; x < period; x++)
            {
                float glow = Grain.Loop(x, period, 9, y / 11f, Seed + 7);
                if (glow > .66f && IsJoint(x, y, period)) floor[x, y] = lava[glow > .80f ? 4 : glow > .73f ? 3 : 1];
            }
        return floor.Close();
    }

    private static bool IsJoint(int x, int y, int period)
    {
        float Slab(int right, int down) => Grain.Cluster(x + right, y + down, SlabWidth, SlabHeight, period, Seed).Luck;
        return Slab(0, 0) != Slab(1, 0) || Slab(0, 0) != Slab(0, 1);
    }
}
