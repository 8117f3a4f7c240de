using static System.MathF;

namespace Assets;

/// <summary>Three parts of a broken ship in blue haze, each a whole shape with water around it.</summary>
public static class CoveShip
{
    private const int Width = 176, Ground = 172;
    private static readonly uint[] wood = CoveColours.Wood.Under(.44f), sail = CoveColours.Sail.Under(.34f), lamp = Palette.Gold.Under(.30f);

    /// <summary>The fore part, sinking to the right, with bowsprit, mast and a torn sail.</summary>
    public static Painting Bow()
    {
        var picture = new Painting(Width, Ground);
        Mast(picture, 78, 88, 90, 8);
        picture.Line(60, 30, 118, 38, 3, wood[3]);
        picture.Polygon(sail[2], (62, 33), (116, 40), (112, 62), (104, 58), (98, 72), (88, 62), (80, 74), (70, 58), (64, 62));
        picture.Polygon(sail[1], (98, 38), (116, 40), (112, 62), (104, 58), (98, 72));
        picture.Line(140, 80, 174, 60, 4, wood[2]);
        picture.Line(140, 79, 174, 59, 1, wood[4]);
        picture.Line(90, 14, 168, 62, 1, wood[1]);
        Hull(picture, -.10f, 18, 150, (22, 92), (60, 90), (110, 84), (152, 74), (140, 104), (124, 136), (108, Ground), (34, Ground), (24, 158), (34, 146), (20, 132), (32, 118), (20, 106));
        picture.Polygon(wood[0], (22, 94), (34, 93), (32, 118), (20, 106));
        Railing(picture, 24, 150, x => (int)(88 - (x - 24) * .125f), 12);
        foreach (var (x, y) in ((int, int)[])[(56, 118), (84, 115), (112, 111)]) picture.Disc(x, y, 4, 4, wood[0]);
        return picture;
    }

    /// <summary>The stern castle. Its lamps are still lit.</summary>
    public static Painting Stern()
    {
        var picture = new Painting(Width, Ground);
        Hull(picture, .06f, 16, 132, (18, 56), (74, 62), (76, 84), (126, 88), (122, 102), (134, 114), (120, 130), (132, 148), (122, Ground), (50, Ground), (32, 138), (22, 96));
        Railing(picture, 16, 76, x => (int)(56 + (x - 18) * .1f), 10);
        Railing(picture, 76, 126, x => (int)(84 + (x - 76) * .08f), 12);
        for (int k = 0; k < 3; k++)
        {
            int x = 28 + k * 15, y = 70 + k;
            picture.Fill(x, y, 11, 15, wood[0]);
            picture.Fill(x + 1, y + 1, 9, 13, lamp[3]);
            picture.Fill(x + 1, y + 9, 9, 5, lamp[2]);
            picture.Column(x + 5, y + 1, 13, wood[0]);
            picture.Row(x + 1, y + 6, 9, wood[0]);
        }
        picture.Block(24, 90, 50, 4, wood, 3);
        picture.Fill(18, 38, 2, 10, wood[2]);
        picture.Fill(15, 30, 8, 9, lamp[2]);
        picture.Fill(15, 30, 5, 5, lamp[3]);
        picture.Fill(14, 28, 10, 2, wood[1]);
        Mast(picture, 102, 86, 112, 34);
        return picture;
    }

    /// <summary>The bare frame of another hull, farther off: keel, stem and ribs, with a few planks left.</summary>
    public static Painting Ribs()
    {
        var picture = new Painting(Width, Ground);
        var frame = CoveColours.Wood.Under(.58f);
        float Sheer(float x) => 74 + (x - 70) * (x - 70) * .0045f * (x > 70 ? -.6f : 1);
        for (int rib = 0; rib < 7; rib++)
        {
            float x = 16 + rib * 20, top = Sheer(x) + Grain.Chance(rib, 2) * 22;
            new Form().Curve((x + 9, Ground + 2, 3.4f), (x - 1, Ground - 34, 3), (x - 4, (top + Ground) / 2 - 8, 2.6f), (x, top, 1.8f)).PaintSmooth(picture, frame, .46f);
        }
        new Form().Curve((138, Ground + 2, 4), (152, Ground - 40, 3.6f), (164, 92, 3), (171, 52, 2)).PaintSmooth(picture, frame, .46f);
        for (int plank = 0; plank < 4; plank++)
        {
            int from = 8 + (int)(Grain.Chance(plank, 7) * 24), to = plank == 0 ? 166 : 70 + (int)(Grain.Chance(plank, 8) * 70);
            for (int x = from; x < to; x++) picture.Stamp(x, (int)Sheer(x) + 26 + plank * 13, "4/3/2/2/1", frame);
        }
        return picture;
    }

    /// <summary>Planks follow the slope of the deck; the light comes from the left.</summary>
    private static void Hull(Painting picture, float slope, float left, float right, params (float X, float Y)[] outline)
    {
        const int plank = 8;
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
            {
                if (!Drawing.Inside(outline, x + .5f, y + .5f)) continue;
                float down = y + x * slope, across = (x - left) / (right - left), within = down - Floor(down / plank) * plank;
                int row = (int)Floor(down / plank);
                uint colour = wood[across < .14f ? 3 : across < .66f ? 2 : 1];
                if (Grain.Chance(row, (x + row * 13) / 37, 5) < .25f) colour = Palette.Mix(colour, wood[1], .45f);
                if (within < 1) colour = wood[across < .5f ? 1 : 0];
                else if (within < 2 && across < .66f) colour = Palette.Mix(colour, wood[3], .4f);
                picture[x, y] = colour;
            }
    }

    private static void Mast(Painting picture, int x, int y, int topX, int topY)
    {
        picture.Line(x, y, topX, topY, 5, wood[2]);
        picture.Line(x - 2, y, topX - 2, topY, 2, wood[3]);
    }

    private static void Railing(Painting picture, int from, int to, Func<int, int> deck, int posts)
    {
        for (int x = from; x < to; x++)
        {
            int y = deck(x);
            picture.Stamp(x, y, "4/3/3", wood);
            if (x % posts < 2) picture.Column(x, y - 8, 8, wood[2]);
            picture.Column(x, y - 10, 2, wood[3]);
        }
    }
}
