using Engine;

namespace Assets;

/// <summary>A pillar of light from the sky and its ring on the ground. Both belong to a point 128 above the monster's feet.</summary>
public sealed class ResurrectionArt : IArtSource
{
    private const int Above = 128, BaseFrames = 14, ColumnFrames = 10, ColumnHeight = 250, ColumnWidth = 32;

    public string Texture => "main";

    public IEnumerable<Art> All() =>
    [
        .. Effects.Frames("resurrection_base", BaseFrames, (28, 26 - Above), Ring),
        .. Effects.Frames("resurrection_column", ColumnFrames, (ColumnWidth / 2, ColumnHeight - 2 - Above), Column),
    ];

    private static Picture Ring(int frame)
    {
        var gold = Palette.Gold;
        var ring = new Picture(56, 34);
        float time = frame / (float)(BaseFrames - 1), radius = 4 + 23 * MathF.Sqrt(time), thick = 7 * (1 - time);
        for (int y = 0; y < ring.Height; y++)
            for (int x = 0; x < ring.Width; x++)
            {
                float right = x + 0.5f - 28, down = (y + 0.5f - 26) * 3.4f, distance = MathF.Sqrt(right * right + down * down);
                if (distance <= radius && distance > radius - thick) ring[x, y] = gold[distance > radius - 1.5f ? 2 : distance > radius - 3.5f ? 3 : 4];
            }
        for (int i = 0; i < 7; i++)
        {
            float up = time * (14 + i * 5 % 11), life = 1 - time;
            ring.Spark(28 + (i - 3) * (3 + 5 * time), 25 - up, life > 0.6f ? 2 : life > 0.15f ? 1 : 0, gold);
        }
        return ring;
    }

    /// <summary>Widens where it meets the ground; long streaks run down within the light. The last frame is empty, since the ring plays longer.</summary>
    private static Picture Column(int frame)
    {
        var column = new Picture(ColumnWidth, ColumnHeight);
        float open = MathF.Max(0, MathF.Sin((frame + 0.5f) / (ColumnFrames - 1) * MathF.PI));
        for (int y = 0; y < column.Height; y++)
        {
            float foot = MathF.Max(0, 1 - (ColumnHeight - y) / 26f), half = (9 + 7 * foot * foot) * open;
            for (int x = 0; x < column.Width; x++)
            {
                float from = MathF.Abs(x + 0.5f - ColumnWidth / 2f) / half;
                if (from > 1) continue;
                bool streak = (y + x / 2 * 37 % 90 - frame * 12 + 900) % 90 < 34;
                column[x, y] = from < 0.4f ? Palette.Text : Palette.Gold[from < 0.72f ? 4 : streak ? 4 : 3];
            }
        }
        return column;
    }
}
