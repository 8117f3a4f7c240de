namespace Assets;

/// <summary>Two ranges behind the forest: high peaks with snow, and their foothills.</summary>
public static class ForestMountains
{
    private readonly record struct Peak(float X, float Y, float Slope);

    public static Painting Paint(Landscape land)
    {
        var tile = Painting.Seamless(256, 146);
        Range(tile, land, land.Mountain.Towards(land.Sky[4], .18f), 11, snow: true,
            [new(20, 34, .62f), new(84, 4, .74f), new(132, 34, .66f), new(190, 14, .72f), new(236, 40, .62f)]);
        Range(tile, land, land.Mountain.Towards(land.Far[1], .35f), 31, snow: false,
            [new(44, 60, .46f), new(112, 66, .42f), new(158, 56, .5f), new(214, 66, .44f)]);
        return tile.Close();
    }

    private static void Range(Painting tile, Landscape land, uint[] rock, int seed, bool snow, Peak[] peaks)
    {
        int period = tile.Period;
        for (int x = 0; x < period; x++)
        {
            var (index, top, fromPeak) = Highest(x, period, seed, peaks);
            for (int y = Math.Max(0, (int)MathF.Ceiling(top)); y < tile.Height; y++)
            {
                float down = y - peaks[index].Y;
                // A wandering line from the peak parts the lit side from the shaded one.
                float ridge = (Grain.Smooth(y / 7f, index * 13, 0, seed + 1) - .5f) * 14 * MathF.Min(1, down / 12f) + down * .16f;
                bool lit = fromPeak < ridge;
                float spur = Grain.Smooth((fromPeak + down * (lit ? .55f : -.55f)) / 8f, index * 7, 0, seed + 2);
                int step = lit ? spur > .60f ? 1 : 2 : spur > .66f ? 1 : 0;
                if (snow && down < 13 + 6 * Grain.Loop(x, period, 73, index, seed + 6) + (lit ? 4 : -2)) step = lit ? 4 : 3;

                float haze = Math.Clamp((y - tile.Height * .52f) / (tile.Height * .40f), 0, 1);
                haze = MathF.Floor(haze * 4 + (Grain.Smooth(x / 16f, y / 2f, period / 16, 3) - .5f) * .8f) / 4f;
                tile[x, y] = haze > 0 ? Shades.Mix(rock[step], land.Haze, Math.Min(haze, 1) * .62f) : rock[step];
            }
        }
    }

    private static (int Index, float Top, float FromPeak) Highest(int x, int period, int seed, Peak[] peaks)
    {
        (int Index, float Top, float FromPeak) highest = (0, float.MaxValue, 0);
        for (int k = 0; k < peaks.Length; k++)
        {
            float fromPeak = ((x - peaks[k].X) % period + period * 1.5f) % period - period * .5f, away = MathF.Abs(fromPeak);
            float jagged = (Grain.Loop(x, period, 43, k * 9, seed) - .5f) * 5 + (Grain.Loop(x, period, 102, k * 5, seed + 9) - .5f) * 2;
            float top = peaks[k].Y + away * peaks[k].Slope + jagged * MathF.Min(1, away / 6f);
            if (top < highest.Top) highest = (k, top, fromPeak);
        }
        return highest;
    }
}
