/*
 * Paints a lone post, a length of rope ending in a post, and a string of pennants, each as its own
 * picture. Both post pictures draw the post through Post, so they match in height and shade.
 */
namespace Assets;

/// <summary>A red rope between dull brass posts, and the pennants overhead.</summary>
public static class CarnivalRope
{
    private static readonly uint[] brass = Palette.Ramp("4a2a40 7a4a44 a8734c cf9f62 f0d090"), red = CarnivalColours.Red;
    private static readonly uint[][] pennants =
    [
        Palette.Ramp("4a1440 98274a c23a4c"), Palette.Ramp("6b4a60 a8808a d8b49c"), Palette.Ramp("17304e 22566a 358884"), Palette.Ramp("6b3320 a8601f d08a2c"),
    ];

    public static Painting FirstPost()
    {
        var picture = new Painting(9, 60);
        Post(picture, 2);
        return picture;
    }

    public static Painting RopeAndPost()
    {
        var picture = new Painting(45, 60);
        for (int x = 0; x < 38; x++)
        {
            // Runs from -1 at column 0 to 1 at column 37, so the rope hangs from row 27 at its
            // ends to row 36 in the middle.
            float across = x / 18.5f - 1;
            picture.Stamp(x, (int)(27 + 9 * (1 - across * across)), "3/2/2/0", red);
        }
        // The post's foot starts at column 36 and covers the end of the rope, so it is painted
        // last.
        Post(picture, 38);
        return picture;
    }

    public static Painting Pennants()
    {
        var picture = new Painting(230, 120);
        // A parabola again: row 34 at both ends and row 88 at column 115.
        int Rope(float x) => (int)(34 + 54 * (1 - (x / 115 - 1) * (x / 115 - 1)));
        for (int k = 0; k < 15; k++)
            for (int y = 0; y < 14; y++)
            {
                // Integer division narrows a pennant from 13 columns in its first row to 3 in its
                // last. Every column hangs from its own point of the rope, so the upper edge
                // follows the slope.
                int half = 6 - y * 6 / 14, middle = 12 + k * 15;
                for (int x = -half; x <= half; x++) picture[middle + x, Rope(middle + x) + 2 + y] = pennants[k % 4][x < -half / 2 ? 2 : x < half / 2 ? 1 : 0];
            }
        for (int x = 0; x < picture.Width; x++) picture.Column(x, Rope(x), 2, CarnivalColours.Stone[0]);
        return picture;
    }

    private static void Post(Painting picture, int x)
    {
        for (int y = 26; y < 58; y++) picture.Stamp(x, y, "321", brass);
        new Form().Ball(x + 1.5f, 24, 2.9f, 2.9f).PaintSmooth(picture, brass, .5f, .4f);
        picture.Fill(x - 2, 57, 8, 3, brass[1]);
        picture.Row(x - 2, 57, 8, brass[3]);
    }
}
