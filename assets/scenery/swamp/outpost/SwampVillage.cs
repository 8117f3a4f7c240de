/*
 * Composes the outpost's wide backdrop from back to front, because later strokes overwrite earlier
 * ones: sky, far shore and cypresses, water, huts, bridges, lamps and finally the near bank. The
 * helpers draw into the one tile that Paint creates and share the water line and the palettes
 * faded towards haze or sky.
 */
using static System.MathF;

namespace Assets;

/// <summary>A village on stilts: huts, rope bridges, and lamps mirrored in the water.</summary>
public static class SwampVillage
{
    private const int Water = 236;
    /// <summary>
    /// Must stay above the palettes below, since static initialisers run in textual order and those
    /// read it.
    /// </summary>
    private static readonly Landscape land = SwampColours.Land;
    private static readonly uint[] far = land.Far.Towards(land.Haze, .5f), thatch = land.Far.Towards(land.Haze, .16f), wood = SwampColours.Wood.Towards(land.Sky[4], .10f);

    public static Painting Paint()
    {
        var tile = Painting.Seamless(400, 277).Sky(land.Sky, 40, Water - 8);
        SwampWater.FarShore(tile, far, Water, 15, 18, 12);
        // The column doubles as the seed, so moving a tree also reshapes it; an odd column would
        // mirror its pads.
        foreach (var (x, height) in ((int, int)[])[(20, 76), (96, 60), (150, 88), (236, 64), (300, 80), (372, 58)]) SwampWater.Cypress(tile, far, x, Water, height, 2.1f, x);
        // Comes after the trees because their trunks reach below the water line and the surface
        // has to cover the ends.
        SwampWater.Surface(tile, Water);

        Hut(tile, 36, 206, 44, 30);
        Hut(tile, 176, 200, 52, 34);
        Hut(tile, 318, 208, 40, 28);
        // Bridges start where a hut's deck ends: the first deck covers columns 30 to 85. The last
        // bridge runs to 364 + 66 = 430, which on the period of 400 is column 30 again, so the
        // village closes across the seam.
        Bridge(tile, 86, 84);
        Bridge(tile, 234, 78);
        Bridge(tile, 364, 66);
        foreach (var (x, y) in ((int, int)[])[(112, 198), (146, 198), (262, 198), (290, 198), (4, 199), (385, 199)]) Lamp(tile, x, y);
        SwampWater.NearBank(tile, 0, tile.Period, reeds: 10, bank: 14, hills: 26);
        return tile;
    }

    private static void Hut(Painting tile, int x, int floor, int width, int height)
    {
        for (int k = 0; k < 4; k++) tile.Fill(x + 2 + k * (width - 6) / 3, floor, 3, Water + 12 - floor, wood[k < 2 ? 1 : 0]);
        tile.Line(x + 3, Water, x + width - 4, floor + 3, 2, wood[0]);
        tile.Boards(x, floor - height, width, height, wood, 2, 5, x);
        tile.Fill(x + width * 2 / 3, floor - height, width / 3 + 1, height, wood[1]);
        tile.Block(x - 6, floor, width + 12, 4, wood, 3);
        // The same rounded height * 3 / 4 serves as offset and as size, so the lowest roof row
        // lies directly on the wall. The dark row drawn next covers that seam.
        Roof(tile, x + width / 2, floor - height - height * 3 / 4, width, height * 3 / 4);
        tile.Row(x - 8, floor - height, width + 16, wood[0]);

        int window = x + width / 4, top = floor - height * 2 / 3;
        tile.Fill(window - 1, top - 1, 10, 11, wood[0]);
        tile.Fill(window, top, 8, 9, Palette.Gold[3]);
        tile.Fill(window, top, 5, 4, Palette.Gold[4]);
        tile.Column(window + 4, top, 9, wood[0]);
    }

    private static void Roof(Painting tile, int middle, int top, int width, int height)
    {
        for (int y = 0; y < height; y++)
        {
            // For a width of 44 the lowest row gives 28 + 2 = 30 pixels to each side, 8 beyond the
            // wall, which matches the dark row under the eaves.
            int half = (int)((width / 2f + 6) * (.05f + .95f * (y + 1) / height) + 2);
            for (int x = -half; x <= half; x++)
            {
                // The step stays within 0 to 3. Adding 200 keeps the noise column positive left of
                // the ridge.
                int step = (x < half / 4 ? 2 : 1) - (Grain.Cluster(x + 200, y, 3, 6, 0, 9).Luck < .25f ? 1 : 0) + (y == 0 ? 1 : 0);
                tile[middle + x, top + y] = thatch.At(step);
            }
        }
    }

    private static void Bridge(Painting tile, int left, int length)
    {
        for (int along = 0; along <= length; along++)
        {
            // The deck sags from row 206 to 210: with 3.14 the sine peaks just under 1, and the
            // cast cuts 4.99 to 4.
            int x = left + along, y = 206 + (int)(5 * Sin(along * 3.14f / length));
            tile.Column(x, y, 3, wood[along % 6 == 5 ? 1 : 2]);
            tile[x, y + 3] = wood[0];
            if (along % 21 is 10 or 11) tile.Column(x, y + 3, Water + 8 - y, wood[0]);
            if (along % 14 == 3) tile.Column(x, y - 9, 9, wood[1]);
            else tile[x, y - 9] = wood[1];
        }
    }

    private static void Lamp(Painting tile, int x, int y)
    {
        tile.Fill(x, y, 2, 3, wood[0]);
        tile.Stamp(x - 1, y + 3, "4433/3333/3333/3333/3332", Palette.Gold);
        uint mirrored = Palette.Mix(Palette.Gold[3], land.Sky[4], .35f);
        // Rows alternate by one pixel, and the last two shrink from 4 to 2, which breaks up the
        // mirrored light.
        for (int k = 0; k < 5; k++) tile.Row(x - 1 + k % 2, Water + 6 + k * 3, k > 2 ? 2 : 4, mirrored);
    }
}
