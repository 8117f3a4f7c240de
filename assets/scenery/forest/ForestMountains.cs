/*
 * Paints a seamless strip with two ranges, the snowy peaks first and the foothills over them. For
 * each peak and column, Range finds the height of the jagged edge and fills down to the lower
 * edge, taking the rock's shade from Step and mixing in haze further down. Step returns 0 to 4, so
 * a rock ramp needs five shades.
 */
namespace Assets;

/// <summary>Two ranges behind the forest: high peaks with snow, and their foothills.</summary>
public static class ForestMountains
{
    /// <summary>
    /// Y is the row of the tip, and Slope the rows its edge falls per pixel: 50 away from (84, 4,
    /// .74) the edge is at 41, before the jags.
    /// </summary>
    private readonly record struct Peak(float X, float Y, float Slope);

    public static Painting Paint(Landscape land)
    {
        var tile = Painting.Seamless(256, 146);
        Range(tile, land, land.Mountain.Towards(land.Sky[4], .18f), 11, snow: true,
            [new(84, 4, .74f), new(190, 14, .72f), new(236, 40, .82f), new(20, 34, .78f), new(132, 36, .86f)]);
        Range(tile, land, land.Mountain.Towards(land.Far[1], .35f), 31, snow: false,
            [new(158, 56, .5f), new(44, 60, .46f), new(214, 68, .54f), new(112, 68, .52f)]);
        return tile.Close();
    }

    /// <summary>The peaks are given from back to front: each covers the flanks of those before it.</summary>
    private static void Range(Painting tile, Landscape land, uint[] rock, int seed, bool snow, Peak[] peaks)
    {
        for (int k = 0; k < peaks.Length; k++)
            for (int x = 0; x < tile.Period; x++)
            {
                int period = tile.Period;
                // Measured the short way round the seam: x 10 lies 30 to the right of a peak at
                // 236.
                float fromPeak = ((x - peaks[k].X) % period + period * 1.5f) % period - period * .5f, away = MathF.Abs(fromPeak);
                float jagged = (Grain.Loop(x, period, 43, k * 9, seed) - .5f) * 5 + (Grain.Loop(x, period, 102, k * 5, seed + 9) - .5f) * 2;
                // The jags fade in over 6 pixels, so that the tip stays exactly at Y.
                float top = peaks[k].Y + away * peaks[k].Slope + jagged * MathF.Min(1, away / 6f);
                for (int y = Math.Max(0, (int)MathF.Ceiling(top)); y < tile.Height; y++)
                {
                    // Without snow, float.MinValue makes the snow test in Step fail at any depth.
                    int step = Step(fromPeak, y - peaks[k].Y, seed, k, snow ? 6 * Grain.Loop(x, period, 73, k, seed + 6) : float.MinValue);
                    float haze = Math.Clamp((y - tile.Height * .52f) / (tile.Height * .40f), 0, 1);
                    // Haze goes in quarter steps whose borders the grain frays; it can come out
                    // negative, hence the test for > 0.
                    haze = MathF.Floor(haze * 4 + (Grain.Smooth(x / 16f, y / 2f, period / 16, 3) - .5f) * .8f) / 4f;
                    tile[x, y] = haze > 0 ? Palette.Mix(rock[step], land.Haze, Math.Min(haze, 1) * .62f) : rock[step];
                }
            }
    }

    private static int Step(float fromPeak, float down, int seed, int peak, float snowLine)
    {
        // A wandering line from the peak parts the lit side from the shaded one.
        float ridge = (Grain.Smooth(down / 7f, peak * 13, 0, seed + 1) - .5f) * 14 * MathF.Min(1, down / 12f) + down * .16f;
        bool lit = fromPeak < ridge;
        // Snow reaches 6 rows further down on the lit side.
        if (down < 13 + snowLine + (lit ? 4 : -2)) return lit ? 4 : 3;
        float spur = Grain.Smooth((fromPeak + down * (lit ? .55f : -.55f)) / 8f, peak * 7, 0, seed + 2);
        return lit ? spur > .60f ? 1 : 2 : spur > .66f ? 1 : 0;
    }
}
