using static System.MathF;

namespace Assets;

/// <summary>A forest of kelp, with or without a boulder.</summary>
public static class CoveKelp
{
    public static Painting Tall() => Paint(96, 5, 16, 4);

    public static Painting WithBoulder()
    {
        var picture = Paint(120, 3, 18, 5);
        return new Form().Ball(80, picture.Height + 2, 40, 54).Ball(50, picture.Height, 24, 26, -.05f, 4).PaintHewn(picture, CoveColours.Rock.Under(.50f), 11, 8, 4);
    }

    private static Painting Paint(int width, int stems, int left, int seed)
    {
        var picture = new Painting(width, 172);
        var kelp = new Form();
        for (int k = 0; k < stems; k++)
        {
            float top = 14 + Grain.Chance(k, seed) * 70, length = picture.Height - top;
            (float X, float Y) At(float up) => (left + k * 16 + Sin(up * 6 + k * 1.7f) * 6, picture.Height - length * up);
            kelp.Curve(-.1f, k, [.. Enumerable.Range(0, 9).Select(j => (At(j / 8f).X, At(j / 8f).Y, 2.4f - j / 8f * 1.2f))]);
            int leaves = (int)(length / 12);
            for (int j = 1; j < leaves; j++)
            {
                var (x, y) = At(j / (float)leaves);
                int side = j % 2 == 0 ? 1 : -1;
                kelp.Curve(.08f * side, k + 2, (x, y, 1), (x + side * 5, y - 4, 2.6f), (x + side * 10, y - 3, 2.2f), (x + side * 14, y + 2, .6f));
            }
        }
        return kelp.PaintSmooth(picture, CoveColours.Kelp.Under(.38f), .46f, .36f);
    }
}
