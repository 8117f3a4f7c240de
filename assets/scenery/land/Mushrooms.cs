/*
 * Paints one picture of up to three mushrooms and outlines it. Paint chooses places, sizes and cap
 * ramps for a group, and Mushroom draws each stem and then its cap into the shared picture. Later
 * mushrooms cover earlier ones, and the outline comes last so that it runs around the finished
 * shapes.
 */
using static System.MathF;

namespace Assets;

/// <summary>Five groups of mushrooms. They stand among the monsters, hence the outline.</summary>
public static class Mushrooms
{
    /// <summary>
    /// Caps are read up to index 4 and the stem up to index 3, so a cap needs five shades and a
    /// stem four.
    /// </summary>
    public sealed record Colours(uint[] Red, uint[] Blue, uint[] Yellow, uint[] Stem);

    public static readonly Colours Friendly = new(Palette.Ramp("5d1838 9c2843 d84b45 f58153 ffc07a"), Palette.Ramp("26335e 34578f 4a8fbd 7dc9d3 c9f2dc"),
        Palette.Ramp("6b3320 a8601f dd9a35 f8cf5e fff3ad"), Palette.Ramp("8c6a68 c9a68b f0dcb4 fff5d8"));

    public static Painting Paint(int group, Colours colours)
    {
        var picture = new Painting(30, 26);
        void Grow(int x, int height, float radiusX, float radiusY, uint[] cap) => Mushroom(picture, x, height, radiusX, radiusY, cap, colours.Stem);
        switch (group)
        {
            case 1:
                Grow(9, 9, 7, 7, colours.Red);
                Grow(20, 5, 5, 4, colours.Red);
                break;
            case 2:
                Grow(18, 11, 8, 7, colours.Blue);
                Grow(7, 6, 5, 5, colours.Blue);
                Grow(26, 3, 3, 3, colours.Blue);
                break;
            case 3:
                Grow(14, 6, 6, 5, colours.Red);
                break;
            case 4:
                Grow(10, 13, 4, 9, colours.Yellow);
                Grow(18, 8, 4, 7, colours.Yellow);
                Grow(24, 4, 3, 4, colours.Yellow);
                break;
            default:
                Grow(15, 6, 12, 5, colours.Yellow);
                Grow(5, 3, 3, 2, colours.Yellow);
                break;
        }
        return picture.Outlined(Shades.SoftInk);
    }

    private static void Mushroom(Painting picture, int x, int height, float radiusX, float radiusY, uint[] cap, uint[] stem)
    {
        const int ground = 25;
        int top = ground - height;
        for (int y = top; y < ground; y++) picture.Stamp(x - 2, y, y < top + 3 ? "2000" : "2320", stem);
        picture[x - 3, ground - 1] = stem[1];

        for (int y = (int)-radiusY; y <= 2; y++)
            for (int across = (int)-radiusX; across <= radiusX; across++)
            {
                // Above its widest row the cap is half an ellipse. Below it y is divided by 3
                // whatever the radius, so the underside stays shallow.
                float right = across / radiusX, down = y <= 0 ? y / radiusY : y / 3f, distance = right * right + down * down;
                if (distance > 1.02f) continue;
                // Light falls from the upper left. Distance may reach 1.02, so Max keeps the root
                // from giving NaN. At the centre light is .45, and 1.25 + 1.485 gives shade 2.
                float light = -right * .5f - down * .62f + Sqrt(Max(0, 1 - distance)) * .45f;
                picture[x + across, top + y] = cap[y >= 1 ? 0 : Math.Clamp((int)(1.25f + light * 3.3f), 0, 4)];
            }

        uint spot = stem[3];
        picture.Row(x - (int)(radiusX * .5f), top - 2, 2, spot);
        if (radiusY > 4) picture.Stamp(x + 1, top - (int)(radiusY * .62f), "33/3.", stem);
        picture[x + (int)(radiusX * .62f), top - 1] = stem[2];
    }
}
