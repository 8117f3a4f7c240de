/*
 * Paints two seamless tiles of town ground. Slabs works out each pixel from the course and slab it
 * lies in, while Street has the painting's own Slabs method lay the cobbles and then draws the
 * kerb over the top nine rows.
 */
namespace Assets;

/// <summary>Walked and driven town ground: big calm slabs under the feet, cobbles behind the kerb.</summary>
public static class Paving
{
    // The courses grow towards the viewer.
    private static readonly int[] courses = [0, 8, 19, 33, 51, 74];

    public static Painting Slabs(uint[] stone, int period, int height)
    {
        // A period of 256 gives 8 slabs of 32. A period of 16 or less rounds to no slabs at all
        // and throws.
        int slab = period / (int)MathF.Round(period / 32f);
        var tile = Painting.Seamless(period, height);
        for (int y = 0; y < height; y++)
        {
            int course = Array.FindLastIndex(courses, top => top <= y), fromTop = y - courses[course];
            for (int x = 0; x < period; x++)
            {
                int shifted = x + course % 2 * slab / 2;
                // The slab number wraps, so a slab cut by the tile's edge has one tone on both
                // sides: in a shifted course x = 255 gives 271 / 32 = 8, which wraps to 0, the
                // number at x = 0.
                float luck = Grain.Chance(shifted / slab % (period / slab), course, 5);
                uint colour = luck < .24f ? stone.Between(2, 1, .4f) : luck > .72f ? stone.Between(2, 3, .4f) : stone[2];
                if (shifted % slab == 0 || course > 0 && fromTop == 0) colour = stone.Between(2, 1, .8f);
                else if (course > 0 && fromTop == 1) colour = Palette.Mix(colour, stone[3], .4f);
                tile[x, y] = y < 2 ? stone[0] : y < 5 ? stone[1] : colour;
            }
        }
        return tile.Close();
    }

    public static Painting Street(uint[] road, uint[] kerb)
    {
        var tile = Painting.Seamless(256, 108);
        tile.Slabs(8, tile.Height, 11, 5.5f, road, 21, .72f, (x, y) =>
            1.25f + Grain.Loop(x, tile.Period, 7, y / 16f, 22) - .5f - (y < 17 ? .7f : 0) - Math.Clamp((y - 50) / 40f, 0, .8f));
        for (int x = 0; x < tile.Period; x++)
            for (int y = 0; y < 9; y++)
            {
                int step = y < 1 ? 4 : y < 4 ? 3 : y < 8 ? 1 : 0;
                // At a joint in row 8 the step is -1, where a plain index would throw.
                tile[x, y] = kerb.At(x % 32 == 16 ? step - 1 : step);
            }
        return tile.Close();
    }
}
