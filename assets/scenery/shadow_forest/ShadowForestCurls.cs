/*
 * Paints a seamless strip of distant trees. Paint draws a hazier, taller row first and a clearer,
 * lower one over it, then hides the feet behind undergrowth with a ragged edge. Row builds each
 * stem and its curl as one curve.
 */
using static System.MathF;

namespace Assets;

/// <summary>The far wood: stems that end in curls, two rows deep.</summary>
public static class ShadowForestCurls
{
    public static Painting Paint(Landscape land)
    {
        var tile = Painting.Seamless(256, 92);
        Row(tile, land.Far.Towards(land.Haze, .52f), row: 0, stems: 9, height: 52);
        Row(tile, land.Far.Towards(land.Haze, .12f), row: 1, stems: 7, height: 40);
        // Returning 0 leaves a pixel as it was, so the stems stay visible above the undergrowth.
        return tile.Clusters(4, 3, 130, (x, y, luck) =>
            y > tile.Height - 13 - Grain.Loop(x, tile.Period, 13, 0, 131) * 7 - (luck - .5f) * 5 ? land.Far[luck < .3f ? 0 : 1] : 0).Close();
    }

    private static void Row(Painting tile, uint[] shades, int row, int stems, int height)
    {
        for (int k = 0; k < stems; k++)
        {
            float x = (k + .3f + .4f * Grain.Chance(k, row, 2) + row * .45f) * tile.Period / stems, tall = height + Grain.Chance(k, row, 3) * 20;
            // y is the centre of the curl, one curl radius below the full height of the stem.
            float side = Grain.Chance(k, row, 4) < .5f ? -1 : 1, curl = 8 + Grain.Chance(k, row, 5) * 3, y = tile.Height - tall + curl;
            var path = new List<(float, float, float)> { (x, tile.Height + 4, 6), (x + side * 3, tile.Height - tall * .45f, 4.4f) };
            for (int j = 0; j < 11; j++)
            {
                // The last step reaches 6.2 radians, almost a full turn, while the radius shrinks
                // to a quarter, so the tip ends inside the curl.
                float angle = j * .62f, radius = curl * (1 - j * .075f);
                path.Add((x + side * (curl - Cos(angle) * radius) - side, y - Sin(angle) * radius, 3.6f - j * .2f));
            }
            new Form().Curve(path).PaintSmooth(tile, shades, .46f);
        }
    }
}
