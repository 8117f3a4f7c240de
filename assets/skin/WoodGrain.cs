namespace Assets;

/// <summary>The grain of planks: long cells, each of one shade, that repeat after a whole period.</summary>
public static class WoodGrain
{
    /// <summary>A number from 0 to 1 that is the same for the whole cell around (x, y).</summary>
    public static float At(float x, float y, float cellWidth, float cellHeight, int period, int seed)
    {
        int cells = (int)MathF.Round(period / cellWidth);
        float width = (float)period / cells;
        int column = (int)MathF.Floor(x / width), row = (int)MathF.Floor(y / cellHeight);
        var (nearest, shade) = (float.MaxValue, 0f);
        for (int r = row - 1; r <= row + 1; r++)
            for (int c = column - 2; c <= column + 2; c++)
            {
                int wrapped = (c % cells + cells) % cells;
                float right = (x - (c + 0.15f + 0.7f * Chance(wrapped, r, seed) + (r & 1) * 0.5f) * width) / width;
                float down = (y - (r + 0.15f + 0.7f * Chance(wrapped, r, seed + 1)) * cellHeight) / cellHeight;
                float distance = right * right + down * down;
                if (distance < nearest) (nearest, shade) = (distance, Chance(wrapped, r, seed + 2));
            }
        return shade;
    }

    /// <summary>Always the same number from 0 to 1 for the same place.</summary>
    public static float Chance(int x, int y, int seed)
    {
        uint hash = (uint)(x * 374761393 + y * 668265263 + seed * 1274126177);
        hash = (hash ^ hash >> 13) * 1274126177u;
        hash = (hash ^ hash >> 16) * 2246822519u;
        return ((hash ^ hash >> 13) & 0xffffff) / 16777216f;
    }
}
