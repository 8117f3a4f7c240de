/*
 * Paints a cart on a CarnivalStand, working outwards: draped cloth and counter, glass, popcorn if
 * wanted, corner posts, striped roof, bulbs and wheel. Heights hang on counter, which is derived
 * from up, while cloth and wheel also reach for stand.Foot.
 */
namespace Assets;

/// <summary>A glass cart on wheels, with popcorn or empty.</summary>
public static class CarnivalCart
{
    public static Painting Paint(int width, int up, float haze, uint[] colours, bool popcorn)
    {
        var stand = new CarnivalStand(width, up, haze);
        var picture = stand.Painting;
        uint[] cloth = stand.Hazy(colours), cream = stand.Hazy(CarnivalColours.Cream);
        int counter = up - 2, glass = counter - 25;
        CarnivalCloth.Drape(picture, 5, width - 5, counter, stand.Foot - 5, cloth, cream, 7);
        picture.Fill(3, counter - 2, width - 6, 3, stand.Hazy(Palette.Gold[3]));
        picture.Fill(8, glass, width - 16, 23, stand.Hazy(Palette.Gold[2]));
        picture.Fill(8, glass, width / 2 - 8, 23, stand.Hazy(Palette.Gold[3]));
        // The heap comes after the glass but before the posts, which trim its sides.
        if (popcorn) Popcorn(picture, counter, [stand.Hazy(Palette.Gold[2]), cream[2], cream[3], cream[3]]);
        picture.Fill(7, glass, 2, 24, cloth[1]);
        picture.Fill(width - 9, glass, 2, 24, cloth[1]);

        // The roof's last row falls on the first row of the glass. In its last two rows one column
        // in seven is skipped, which notches the hem.
        for (int y = 0; y < 10; y++)
            for (int x = 3 + y / 3 - y / 4; x < width - 3; x++)
                if (y <= 7 || x % 7 > 0) picture[x, counter - 34 + y] = ((x - 3) / 7 % 2 == 0 ? cloth : cream)[y == 0 ? 3 : y < 7 ? 2 : 1];
        for (int x = 7; x < width - 7; x += 7) stand.Bulb(x, counter - 23);
        picture.Disc(14, stand.Foot - 4, 8, 8, stand.Hazy(CarnivalColours.Wood[1]));
        picture.Disc(14, stand.Foot - 4, 5, 5, stand.Hazy(CarnivalColours.Wood[3]));
        return picture;
    }

    private static void Popcorn(Painting picture, int counter, uint[] shades)
    {
        var heap = new Foliage();
        for (int k = 0; k < 6; k++) heap.Clump(13 + k * (picture.Width - 26) / 5f, counter - 4 - k % 2 * 4, 6);
        // This separate picture ends at row counter - 3, so it cuts off the clumps where the
        // counter's rim begins. Lay then copies only the filled pixels.
        var inside = new Painting(picture.Width, counter - 2);
        heap.Paint(inside, shades, 2.6f, 2.4f, 4, counter - 18, counter + 6);
        picture.Lay(inside, 0, 0);
    }
}
