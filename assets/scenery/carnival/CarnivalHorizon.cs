/*
 * Paints four separate pictures: a wheel, a big tent, a drop tower and a carousel. Their main
 * ramps are first mixed with a sky colour through Towards, which makes them sink into the
 * backdrop. Each public method creates its own Painting and works from back to front, so the order
 * of statements decides what stays visible. The round roofs are built row by row with
 * CarnivalCloth.TentRow, and the methods share nothing but read-only ramps and the horse stamp.
 */
using static System.MathF;

namespace Assets;

/// <summary>The great things at the far end of the fair, against the last light.</summary>
public static class CarnivalHorizon
{
    private static readonly uint[] sky = CarnivalColours.Sky, red = CarnivalColours.Red, cream = CarnivalColours.Cream, teal = CarnivalColours.Teal, violet = CarnivalColours.Violet;

    /// <summary>
    /// Text for Painting.Stamp. It uses steps 1 to 3, so a coat needs at least four colours; the
    /// dots leave the background as it was.
    /// </summary>
    private const string Horse = "...........33../..........3333./..........33.33/....22..333..../33333333333..../322222222222..../2.22222222211.../..22.....2211../..2.2....2..1../.2...2..2...1..";

    public static Painting Wheel()
    {
        const int middleX = 75, middleY = 78, radius = 64;
        var picture = new Painting(150, 176);
        var iron = violet.Towards(sky[5], .30f);
        uint[][] cabins = [red, teal, Palette.Gold];
        (int X, int Y) At(float angle, float distance) => ((int)(middleX + Cos(angle) * distance), (int)(middleY + Sin(angle) * distance));

        picture.Line(middleX, middleY, 34, picture.Height - 20, 4, iron[1]);
        picture.Line(middleX, middleY, 116, picture.Height - 20, 4, iron[0]);
        // The spokes are turned by .12 radians. The cabins below use the same angle and sit on the
        // spoke ends, so change both together.
        for (int k = 0; k < 12; k++) picture.Line(middleX, middleY, middleX + Cos(k * PI / 6 + .12f) * radius, middleY + Sin(k * PI / 6 + .12f) * radius, 1, iron[2]);
        // 900 steps leave no gaps: the outer ring is about 402 pixels round, so a step is less
        // than half a pixel.
        for (int k = 0; k < 900; k++)
            foreach (int ring in (ReadOnlySpan<int>)[radius, radius - 1, 50])
            {
                float angle = k * PI / 450;
                var (x, y) = At(angle, ring);
                // The sum is negative towards the upper left, where the ring takes the lighter
                // step: straight up gives -1, straight right .7.
                picture[x, y] = iron[Sin(angle) + Cos(angle) * .7f < 0 ? 3 : 2];
            }
        for (int k = 0; k < 12; k++)
        {
            var (x, y) = At(k * PI / 6 + .12f, radius);
            Cabin(picture, x, y, cabins[k % 3].Towards(sky[4], .28f), iron[1]);
        }
        for (int k = 0; k < 24; k++)
        {
            var (x, y) = At(k * PI / 12, 50);
            CarnivalStand.Bulb(picture, x, y, .25f);
        }
        picture.Disc(middleX, middleY, 6, 6, iron[3]);
        picture.Disc(middleX, middleY, 3, 3, Palette.Gold[3]);
        return picture;
    }

    public static Painting BigTop()
    {
        var picture = new Painting(170, 150);
        uint[] cloth = red.Towards(sky[4], .62f), light = cream.Towards(sky[4], .60f);
        void Cone(int middle, int top, int half, int eaves)
        {
            for (int y = top; y < picture.Height; y++)
            {
                // Runs from 0 at the tip to 1 at the eaves and stays there for the wall. The eaves
                // must lie below the top, or the division fails to give a slope.
                float down = Min(1, (y - top) / (float)(eaves - top));
                // The mix of straight and squared slope makes the roof sag inwards: halfway down,
                // a half width of 40 has reached 1 + 40 * .3625 = 15.5 instead of 21. Below the
                // eaves the wall steps in by 4, its first three rows in shadow.
                CarnivalCloth.TentRow(picture, middle, y, y < eaves ? 1 + half * (down * .45f + down * down * .55f) : half - 4, cloth, light, 12, inShadow: y >= eaves && y < eaves + 3);
            }
            picture.Column(middle, top - 12, 13, light[1]);
            picture.Polygon(cloth[3], (middle + 1, top - 12), (middle + 13, top - 8), (middle + 1, top - 5));
        }
        Cone(42, 46, 40, 90);
        Cone(128, 46, 40, 90);
        // The great tent comes last, so that it stands in front of the two smaller ones.
        Cone(85, 18, 54, 78);
        for (int x = 34; x < 138; x += 8) CarnivalStand.Bulb(picture, x, 76, .4f);
        return picture;
    }

    /// <summary>A tower from which a ring of seats drops.</summary>
    public static Painting DropTower()
    {
        var picture = new Painting(84, 180);
        uint[] iron = teal.Towards(sky[4], .42f), seats = red.Towards(sky[4], .42f);
        picture.Fill(34, 14, 14, picture.Height - 14, iron[1]);
        picture.Fill(34, 14, 5, picture.Height - 14, iron[2]);
        for (int y = 20; y < picture.Height; y += 12)
        {
            picture.Line(36, y, 46, y + 10, 1, iron[0]);
            CarnivalStand.Bulb(picture, 35, y, .3f);
        }
        // The ring of seats is painted over the shaft and reaches 12 columns past it on both
        // sides; its right end is darkened afterwards.
        picture.Fill(22, 58, 38, 12, seats[2]);
        picture.Row(22, 58, 38, seats[3]);
        picture.Fill(48, 59, 12, 11, seats[1]);
        for (int k = 0; k < 5; k++) picture.Fill(25 + k * 7, 53, 4, 5, cream[2]);
        picture.Polygon(seats[2], (30, 15), (41, 0), (52, 15));
        // The right half of the roof is painted again in a darker step, which gives it a lit and a
        // shaded side.
        picture.Polygon(seats[1], (41, 0), (52, 15), (41, 15));
        return picture;
    }

    public static Painting Carousel()
    {
        const int middle = 60;
        var picture = new Painting(120, 130);
        uint[] cloth = violet.Towards(sky[4], .52f), light = cream.Towards(sky[4], .56f);
        // The square root widens the canopy quickly and then flattens out: a quarter of the way
        // down, at row 22, it already has half of its growth, 3 + 26 = 29.
        for (int y = 14; y < 46; y++) CarnivalCloth.TentRow(picture, middle, y, 3 + 52 * Sqrt((y - 14) / 32f), cloth, light, 12);
        picture.Fill(5, 46, 110, 8, cloth[1]);
        picture.Row(5, 46, 110, cloth[3]);
        for (int x = 8; x < 112; x += 8) CarnivalStand.Bulb(picture, x, 49, .3f);
        picture.Fill(8, 54, 104, 76, cloth[0]);
        // The four panels from column 40 to 70 take less sky colour than the outer ones, so the
        // middle glows.
        for (int x = 10; x < 110; x += 10) picture.Fill(x, 58, 8, 30, Palette.Mix(Palette.Gold[2], sky[4], x is > 35 and < 80 ? .30f : .55f));
        uint[][] coats = [light, red.Towards(sky[4], .40f), teal.Towards(sky[4], .40f)];
        for (int k = 0; k < 5; k++)
        {
            // Evaluated from left to right, k * 7 % 3 gives 0, 1, 2, 0, 1, so the horses hang at
            // rows 70, 74, 78, 70 and 74.
            int x = 12 + k * 20, y = 70 + k * 7 % 3 * 4;
            // The pole goes first, and the horse is stamped over it.
            picture.Column(x + 8, 54, 76, light[3]);
            picture.Stamp(x, y, Horse, coats[k % 3]);
        }
        picture.Column(middle, 4, 12, light[3]);
        picture.Polygon(cloth[3], (middle + 1, 4), (middle + 12, 7), (middle + 1, 10));
        return picture;
    }

    /// <summary>
    /// The point given lies on the wheel's rim. Roof and rails are placed around it and the body
    /// below, without any turning, so a cabin hangs upright at every angle.
    /// </summary>
    private static void Cabin(Painting picture, int x, int y, uint[] colours, uint rail)
    {
        picture.Fill(x - 5, y + 3, 11, 7, colours[2]);
        picture.Row(x - 5, y + 3, 11, colours[3]);
        picture.Column(x + 5, y + 4, 6, colours[1]);
        picture.Row(x - 6, y - 2, 13, colours[3]);
        picture.Column(x - 5, y - 1, 4, rail);
        picture.Column(x + 5, y - 1, 4, rail);
    }
}
