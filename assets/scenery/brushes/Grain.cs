namespace Assets;

/// <summary>One small patch of pixels that share a colour: its centre and a number from 0 to 1 of its own.</summary>
public readonly record struct Cluster(float X, float Y, float Luck);

/// <summary>Repeatable chance: the same numbers give the same picture on every computer.</summary>
public static class Grain
{
    public static uint Hash(int x, int y, int seed = 0)
    {
        uint hash = (uint)(x * 374761393 + y * 668265263 + seed * 1274126177);
        hash = (hash ^ hash >> 13) * 1274126177u;
        hash ^= hash >> 16;
        hash *= 2246822519u;
        return hash ^ hash >> 13;
    }

    /// <summary>From 0 to below 1.</summary>
    public static float Chance(int x, int y, int seed = 0) => (Hash(x, y, seed) & 0xffffff) / 16777216f;

    /// <summary>Slow noise, one cell a unit. With <paramref name="cells"/> it repeats after so many units across.</summary>
    public static float Smooth(float x, float y, int cells, int seed)
    {
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        float right = x - left, down = y - top;
        right = right * right * (3 - 2 * right);
        down = down * down * (3 - 2 * down);
        int column = Wrap(left, cells), next = Wrap(left + 1, cells);
        float Row(int row)
        {
            float from = Chance(column, row, seed);
            return from + (Chance(next, row, seed) - from) * right;
        }
        float upper = Row(top);
        return upper + (Row(top + 1) - upper) * down;
    }

    /// <summary>Slow noise for a seamless tile: a whole number of cells over its period, so that its last column equals its first.</summary>
    public static float Loop(float x, int period, int cells, float y, int seed) => Smooth(x * cells / period, y, cells, seed);

    /// <summary>
    /// The cluster that a pixel belongs to. Everything organic is shaded once for a cluster: single noisy pixels look cheap.
    /// Width and height are those of a cluster; thin things want small ones.
    /// </summary>
    public static Cluster Cluster(float x, float y, float width, float height, int period, int seed)
    {
        int count = period > 0 ? Math.Max(1, (int)MathF.Round(period / width)) : 0;
        if (period > 0) width = (float)period / count;
        int column = (int)MathF.Floor(x / width), row = (int)MathF.Floor(y / height);
        float nearest = float.MaxValue;
        var found = new Cluster(x, y, 0);
        for (int j = row - 1; j <= row + 1; j++)
            for (int i = column - 2; i <= column + 2; i++)
            {
                int key = Wrap(i, count);
                float centreX = (i + .15f + .7f * Chance(key, j, seed) + (j % 2 == 0 ? 0 : .5f)) * width;
                float centreY = (j + .15f + .7f * Chance(key, j, seed + 1)) * height;
                float right = (x - centreX) / width, down = (y - centreY) / height, distance = right * right + down * down;
                if (distance >= nearest) continue;
                nearest = distance;
                found = new(centreX, centreY, Chance(key, j, seed + 2));
            }
        return found;
    }

    private static int Wrap(int value, int count) => count <= 0 ? value : (value % count + count) % count;
}
