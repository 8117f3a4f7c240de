/*
 * Paints swamp layers into a tile that the caller owns, so the order of calls decides what covers
 * what. Surface lays the water from a given row downwards, and Reflection then tints that water
 * from the rows above the shore, so both the scenery and the water must be in place before it
 * runs. NearBank comes last where it should cover the water. Rows count downwards, and a cluster
 * callback returns 0 where it has nothing to paint.
 */
namespace Assets;

/// <summary>What stands in the mist: the far shore, cypresses, still water, reeds.</summary>
public static class SwampWater
{
    private static readonly Landscape land = SwampColours.Land;

    public static void FarShore(Painting tile, uint[] shades, int water, int hills, float height, float lift) =>
        tile.Clusters(4, 3, 31, (x, y, luck) =>
        {
            // Greater lift or height moves the ridge up. With water 236, lift 12, height 18 and
            // both noises at .5, the edge is 236 - 12 - 9 = 215: rows 216 and 217 get shade 2, and
            // the rest down to 236 get shade 1.
            float edge = water - lift - Grain.Loop(x, tile.Period, hills, 0, 32) * height - (luck - .5f) * 5;
            return y > edge && y < water + 1 ? shades[y < edge + 3 ? 2 : 1] : 0;
        });

    /// <summary>
    /// The sky shade drops by 2.4 over 24 rows: at luck .5 it is 5 at the top and 2 (from 2.8) 24
    /// rows below. The clamp keeps the index within 1 to 5.
    /// </summary>
    public static void Surface(Painting tile, int top) =>
        tile.Clusters(15, 1.7f, 41, (_, y, luck) =>
            y < top ? 0 : Palette.Mix(land.Sky[Math.Clamp((int)(5.2f - (y - top) / 24f * 2.4f + (luck - .5f) * 1.7f), 1, 5)], land.Far[1], .22f));

    /// <summary>The picture above the shore, every second row of it, sunk into the colour of the water.</summary>
    public static void Reflection(Painting tile, int top)
    {
        // One row down reads two rows up, so row top + 25 samples top - 50. Sources stay above the
        // shore, hence no row that was already tinted is read again.
        for (int y = top + 1; y < top + 26 && y < tile.Height; y++)
            for (int x = 0; x < tile.Period; x++)
                if (Grain.Cluster(x, y, 11, 1.7f, tile.Period, 43).Luck >= .46f) tile[x, y] = Palette.Mix(tile[x, y], tile[x, top - (y - top) * 2], .42f);
    }

    public static void NearBank(Painting tile, int from, int to, int reeds, int bank, int hills)
    {
        // The reeds go first so that the bank covers their feet. Both reeds and bank are distances
        // from the bottom edge, not counts.
        Reeds(tile, from, to, tile.Height - reeds);
        tile.Clusters(3.2f, 4, 61, (x, y, luck) =>
        {
            float edge = tile.Height - bank - Grain.Loop(x, tile.Period, hills, 0, 62) * 7 - (luck - .5f) * 5;
            return y > edge ? land.Middle[y < edge + 3 ? 2 : 1] : 0;
        }).Close();
    }

    /// <summary>A cypress in the water: flared foot, bare arms, flat pads of leaves with hanging fringes.</summary>
    public static void Cypress(Painting tile, uint[] shades, float x, float foot, float height, float width, int seed)
    {
        new Form()
            .Curve((x, foot + 2, width * 2.2f), (x, foot - height * .10f, width * 1.15f), (x + width * .3f, foot - height * .45f, width * .8f), (x - width * .2f, foot - height, width * .4f))
            .Paint(tile, shades, 2.2f, 4, seed, .42f, .4f, .1f);

        var pads = new Form();
        float side = seed % 2 == 0 ? 1 : -1;
        foreach (var (across, up, size) in ((float, float, float)[])[(-.20f, .56f, .17f), (.22f, .64f, .19f), (-.17f, .78f, .19f), (.12f, .88f, .17f), (-.02f, 1, .15f)])
        {
            // Offsets are fractions of the height: at height 100 and an even seed, the first pad
            // sits 20 left of the trunk and 56 above the foot. An odd seed mirrors it.
            float middle = x + side * across * height, y = foot - height * up, radius = size * height * (.9f + .25f * Grain.Chance(seed, (int)(up * 9)));
            pads.Ball(middle, y, radius, radius * .40f, .10f, up * 2).Limb((middle, y + 1, width * .5f), (x, y + height * .10f, width * .5f), -.2f, -9);
            int strands = (int)(radius / 2.6f);
            for (int k = 0; k <= strands; k++)
            {
                // Here along runs from -1 to 1 across the pad, and the last factor halves the
                // fringe at both ends. The radius must be at least 2.6, or strands is 0 and the
                // division gives NaN.
                float along = k / (float)strands * 2 - 1, length = height * (.05f + .13f * Grain.Chance(k, (int)(up * 99), seed)) * (1 - along * along * .5f);
                pads.Limb((middle + along * radius * .86f, y, 1.9f), (middle + along * radius * .86f, y + radius * .2f + length, .8f), -.02f, up);
            }
        }
        pads.Paint(tile, shades, 2.4f, 3.2f, seed + 1, .48f, .38f, .12f);
    }

    private static void Reeds(Painting tile, int from, int to, int foot)
    {
        const int seed = 60;
        var shades = land.Middle;
        for (int x = from; x < to; x += 2)
        {
            // Slow noise groups the reeds: neighbouring columns get similar density, and stretches
            // below .42 stay bare.
            float dense = Grain.Smooth(x / 9f, 1, 0, seed);
            if (dense < .42f) continue;
            int height = (int)(11 + dense * 12 * Grain.Chance(x, 2, seed)), bent = Grain.Chance(x, 3, seed) < .4f ? 1 : 0;
            for (int up = 0; up < height; up++) tile[x + (up > height * 2 / 3 ? bent : 0), foot - up] = shades[up > height * .7f ? 2 : 1];
            if (Grain.Chance(x, 4, seed) < .16f) tile.Fill(x + bent, foot - height - 3, 2, 5, shades[0]);
        }
    }
}
