/*
 * Paints a seamless view into a wood from back to front: a background of haze, three rows of
 * trunks with leaves above and below, then beams of light. Each row is less hazy than the one
 * behind it, and its number also sets the thickness of the trunks and the grain. SlantingLight
 * must come last, because it tints the pixels it finds.
 */
using static System.MathF;

namespace Assets;

/// <summary>The wood from inside: trunks behind trunks, paler with distance, and slanting light. It fills the whole view alone.</summary>
public static class GladeTrunks
{
    public static Painting Paint(Landscape land, int height = 250)
    {
        var tile = Painting.Seamless(256, height);
        tile.Clusters(9, 6, 3, (_, y, luck) =>
        {
            float deep = (height - y) / height * 1.15f + (luck - .5f) * .16f;
            // Floor cuts the blend into sixths, luck frays the borders between them, and Clamp
            // keeps the share within 0 and 1.
            return Palette.Mix(land.Haze, land.Far[2], Math.Clamp(Floor(deep * 6) / 6, 0, 1));
        });
        for (int row = 0; row < 3; row++)
        {
            // The haze's share falls from .62 over .36 to .10.
            var shades = land.Far.Towards(land.Haze, .62f - row * .26f);
            Trunks(tile, shades, row, row switch { 0 => 13, 1 => 9, _ => 6 });
            CanopyAndUndergrowth(tile, shades, row);
        }
        SlantingLight(tile, land.Sky[6]);
        return tile.Close();
    }

    private static void Trunks(Painting tile, uint[] shades, int row, int count)
    {
        for (int k = 0; k < count; k++)
        {
            // Each trunk keeps to the middle .15 to .85 of its own slot, so neighbours can't share
            // a spot. In spite of its name, foot is the x at the top row, where lean * y is 0. The
            // width is used as a half width.
            float foot = (k + .15f + .7f * Grain.Chance(k, row, 31)) * tile.Period / count, width = (row + 1) * 1.9f + Grain.Chance(k, row, 32) * 2;
            float lean = (Grain.Chance(k, row, 33) - .5f) * .10f;
            for (int y = 0; y < tile.Height; y++)
            {
                // The trunk flares over its last 24 rows, and 5 more for each nearer row.
                float middle = foot + lean * y, half = width + Max(0, y - (tile.Height - 24 - row * 5)) * .10f;
                for (int x = (int)(middle - half); x <= middle + half; x++)
                {
                    float across = (x - foot - lean * y) / half;
                    tile[x, y] = shades[across < -.35f ? 2 : across < .4f ? 1 : 0];
                }
            }
        }
    }

    private static void CanopyAndUndergrowth(Painting tile, uint[] shades, int row)
    {
        const int clumps = 14;
        var leaves = new Foliage();
        for (int k = 0; k < clumps; k++)
            leaves.Clump((k + Grain.Chance(k, row, 41)) * tile.Period / clumps, 8 + row * 10 + Grain.Chance(k, row, 42) * 34, 16 + Grain.Chance(k, row, 43) * 12);
        for (int k = 0; k < clumps; k++)
            leaves.Clump((k + Grain.Chance(k, row, 44)) * tile.Period / clumps, tile.Height - 9 + row * 4 + Grain.Chance(k, row, 45) * 4, 8 + row * 2 + Grain.Chance(k, row, 46) * 6);
        // Canopy and undergrowth are gathered in one Foliage and painted together, after the
        // trunks, so that they cover both ends of them.
        leaves.Paint(tile, shades, 4, 2.8f, 50 + row, -60, tile.Height + 160);
    }

    private static void SlantingLight(Painting tile, uint light)
    {
        for (int beam = 0; beam < 3; beam++)
            for (int y = 30; y < tile.Height - 16; y++)
            {
                // At y 0 the beams would start at .08, .44 and .80 of the period; each row moves
                // them .42 to the right and widens them slightly.
                float left = (beam * .36f + .08f) * tile.Period + y * .42f, width = 9 + beam * 4 + y * .04f;
                for (int x = (int)left; x < left + width; x++) tile[x, y] = Palette.Mix(tile[x, y], light, .16f);
            }
    }
}
