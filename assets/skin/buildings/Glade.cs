/*
 * Paints a landscape of sky, hills, hedge and grass and stands a finished building in it. With
 * calls Empty for the background, lays the shadow and then the outlined building on top; the seed
 * varies the background alone.
 */
using Engine;

namespace Assets;

/// <summary>The clearing in which every building of the home base stands.</summary>
public static class Glade
{
    public const int Width = 104, Height = 80, Foot = 76;

    private static readonly uint[] sky = Palette.Ramp("68b5cc 86c9cf a8d9cf cce6cb"), hills = Palette.Ramp("5f9c99 79b29b"), hedge = Palette.Ramp("2f7466 43906a 6bac6c"), grass = Palette.Ramp("3f8a49 63a94a 93c552");

    /// <summary>The building gets its dark ring and a shadow on the grass.</summary>
    public static Picture With(Picture building, int seed)
    {
        var picture = Empty(seed);
        for (int y = -2; y <= 2; y++)
        {
            // Half widths are 22, 34, 37, 34 and 22. The divisor must stay above 4, or the root
            // fails at the outer rows.
            int half = (int)(37 * MathF.Sqrt(1 - y * y / 6.5f));
            picture.Row(Width / 2 - half, Foot - 1 + y, 2 * half, grass[0]);
        }
        picture.Lay(building.Outlined(), (Width - building.Width) / 2 - 1, Foot - building.Height);
        return picture;
    }

    private static Picture Empty(int seed)
    {
        var picture = new Picture(Width, Height);
        for (int x = 0; x < Width; x++)
        {
            // A row of half circles, 0 where two meet and 1 at their tops; the shift slides them
            // along.
            float Round(int width, int shift) => MathF.Sqrt(1 - MathF.Pow((x + shift) % width / (width / 2f) - 1, 2));
            int far = 40 - (int)(9 * Round(46, seed * 17)), near = 52 - (int)(6 * Round(19, seed * 5)), ground = 62 + (int)(Grain.Chance(x / 2, 1, seed) * 3);
            for (int y = 0; y < Height; y++)
            {
                float leaf = Grain.Cluster(x, y, 4, 3, Width, seed).Luck, blade = Grain.Cluster(x, y, 3, 5, Width, seed + 5).Luck;
                // Nearest layer first: the first test that holds hides everything behind it.
                picture[x, y] = y >= ground ? grass[y < ground + 2 ? 2 : blade < 0.2f ? 0 : blade > 0.9f ? 2 : 1]
                    : y >= near ? hedge[y < near + 2 ? 2 : leaf < 0.45f ? 0 : leaf > 0.85f ? 2 : 1]
                    : y >= far ? hills[leaf > 0.6f ? 1 : 0]
                    : sky[Math.Min(3, (y + (int)(Grain.Cluster(x, y, 26, 2, Width, seed + 9).Luck * 4)) / 11)];
            }
        }
        return picture;
    }
}
