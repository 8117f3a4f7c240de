/*
 * Paints a carnival booth from back to front on the canvas of a CarnivalStand, whose Hazy tints
 * the colours first. Paint lays the back wall and shelf, puts the chosen game on it, and then
 * covers the edges with counter, awning and sign. The helpers share no state but the stand's
 * painting, and later ones overwrite earlier ones, so their order matters. Rows are measured
 * upwards from stand.Foot for shelf and counter, but from the top of the picture for awning and
 * sign.
 */
namespace Assets;

/// <summary>A striped booth under an awning: cans to knock over, balloons for darts, bottles for rings, or just a lit hatch.</summary>
public static class CarnivalBooth
{
    public enum Game { Cans, Balloons, Rings, None }

    /// <summary>
    /// First row of the interior. The awning reaches down to row 24, so the two overlap by three
    /// rows and its scalloped hem shows wall behind it.
    /// </summary>
    private const int Top = 22;

    public static Painting Paint(int width, int up, float haze, uint[] colours, Game game)
    {
        var stand = new CarnivalStand(width, up, haze);
        uint[] cloth = stand.Hazy(colours), cream = stand.Hazy(CarnivalColours.Cream), wood = stand.Hazy(CarnivalColours.Wood);
        Inside(stand, wood);

        // The board lies at Foot - 24 and Foot - 23, clear of the counter top, which begins at
        // Foot - 19. Goods rest with their lowest row on shelf itself.
        int shelf = stand.Foot - 25;
        stand.Painting.Row(6, shelf + 1, width - 12, wood[4]);
        stand.Painting.Row(6, shelf + 2, width - 12, wood[1]);
        switch (game)
        {
            case Game.Cans: Cans(stand.Painting, shelf, cloth, cream); break;
            case Game.Balloons: Balloons(stand, shelf); break;
            case Game.Rings: Bottles(stand, shelf, cream); break;
            // None, like any value without a case, gets the lit hatch: a gold pane with a lighter
            // patch at its upper left.
            default:
                stand.Painting.Fill(width / 2 - 10, shelf - 14, 20, 14, stand.Hazy(Palette.Gold[3]));
                stand.Painting.Fill(width / 2 - 10, shelf - 14, 13, 7, stand.Hazy(Palette.Gold[4]));
                break;
        }
        Counter(stand, wood, cloth, cream);
        Awning(stand, cloth, cream);
        Sign(stand, wood, cloth);
        return stand.Painting;
    }

    private static void Inside(CarnivalStand stand, uint[] wood)
    {
        var picture = stand.Painting;
        int width = picture.Width, height = stand.Foot - Top;
        uint dark = stand.Hazy(Palette.Gold[0]);
        picture.Fill(5, Top, width - 10, height, stand.Hazy(Palette.Gold[1]));
        picture.Fill(5, Top, width - 10, 10, wood[1]);
        picture.Fill(5, Top + 10, width - 10, 4, dark);
        for (int x = 9; x < width - 6; x += 9) picture.Column(x, Top + 12, height - 12, dark);
    }

    private static void Cans(Painting picture, int shelf, uint[] cloth, uint[] cream)
    {
        // Six offsets make a pile of three, two and one cans, seven rows apart. The piles start at
        // fixed columns 14, 38 and 62 and reach column 75, whatever the width of the booth.
        for (int pile = 0; pile < 3; pile++)
            foreach (var (x, y) in ((int, int)[])[(0, 0), (5, 0), (10, 0), (2, -7), (7, -7), (5, -14)])
            {
                int left = 14 + pile * 24 + x;
                picture.Fill(left, shelf - 6 + y, 4, 7, cream[2]);
                picture.Column(left, shelf - 6 + y, 7, cream[3]);
                picture.Row(left, shelf - 3 + y, 4, cloth[2]);
            }
    }

    private static void Balloons(CarnivalStand stand, int shelf)
    {
        uint[][] colours = [CarnivalColours.Red, Palette.Gold, CarnivalColours.Violet, CarnivalColours.Teal];
        // k % 9 is the place in a row and k / 9 the row: k = 10 is centred at 13 + 8 + 4 = 25,
        // nine rows below the first row. A draw under .2 leaves a gap.
        for (int k = 0; k < 18; k++)
            if (Grain.Chance(k, 3) >= .2f)
                new Form().Ball(13 + k % 9 * 8 + k / 9 * 4, shelf - 16 + k / 9 * 9, 3.6f, 4.2f).PaintSmooth(stand.Painting, stand.Hazy(colours[k % 4]), .5f, .4f);
    }

    private static void Bottles(CarnivalStand stand, int shelf, uint[] cream)
    {
        var picture = stand.Painting;
        for (int k = 0; k < 6; k++)
        {
            int x = 10 + k * 11;
            picture.Fill(x + 1, shelf - 13, 2, 5, cream[3]);
            picture.Fill(x, shelf - 8, 4, 9, stand.Hazy(CarnivalColours.Teal[3]));
            picture.Column(x + 3, shelf - 8, 9, stand.Hazy(CarnivalColours.Teal[1]));
            // Bottles with odd k wear a ring. It is painted after the glass and sticks out two
            // columns on both sides, where neck and body meet.
            if (k % 2 == 0) continue;
            picture.Row(x - 2, shelf - 9, 8, stand.Hazy(Palette.Gold[3]));
            picture.Row(x - 2, shelf - 8, 8, stand.Hazy(Palette.Gold[2]));
        }
    }

    private static void Counter(CarnivalStand stand, uint[] wood, uint[] cloth, uint[] cream)
    {
        var picture = stand.Painting;
        int width = picture.Width, height = stand.Foot - Top, counter = stand.Foot - 16;
        picture.Fill(3, Top, 4, height, wood[2]);
        picture.Column(3, Top, height, wood[4]);
        picture.Fill(width - 7, Top, 4, height, wood[1]);
        // The cloth covers the lower part of the two posts, and the counter top below then covers
        // the posts just above the cloth, so both must follow them.
        CarnivalCloth.Drape(picture, 2, width - 2, counter, stand.Foot, cloth, cream, 8);
        picture.Fill(0, counter - 3, width, 3, wood[3]);
        picture.Row(0, counter - 3, width, wood[4]);
    }

    private static void Awning(CarnivalStand stand, uint[] cloth, uint[] cream)
    {
        // The lowest bit is set to make the count odd, so that the awning begins and ends with a
        // cloth stripe: width 90 gives 10 | 1 = 11, stripes 0 to 10.
        int width = stand.Painting.Width, stripes = width / 9 | 1;
        for (int y = 0; y < 13; y++)
        {
            // The awning flares by one column on both sides every two rows, from an inset of 6 at
            // the top to the full width in its last row.
            int left = 6 - y / 2, right = width - 6 + y / 2;
            for (int x = left; x < right; x++)
            {
                float across = (x - left) / (float)(right - left), within = across * stripes - (int)(across * stripes);
                // The last row is left out near the seams, which rounds the end of the stripes
                // into scallops.
                if (y == 12 && (within < .2f || within > .8f)) continue;
                int step = y > 10 ? 1 : y < 2 || across < .25f ? 3 : across < .7f ? 2 : 1;
                stand.Painting[x, 12 + y] = ((int)(across * stripes) % 2 == 0 ? cloth : cream)[step];
            }
        }
    }

    private static void Sign(CarnivalStand stand, uint[] wood, uint[] cloth)
    {
        int width = stand.Painting.Width, middle = width / 2;
        // The board covers rows 2 to 12 and so overlaps the first row of the awning; it has to be
        // painted after it.
        stand.Painting.Fill(middle - 15, 2, 30, 11, wood[1]);
        stand.Painting.Fill(middle - 14, 3, 28, 9, cloth[2]);
        stand.Painting.Row(middle - 14, 3, 28, cloth[3]);
        for (int x = middle - 12; x < middle + 12; x += 5) stand.Bulb(x, 6);
        // This string of bulbs starts just below the awning's last row, 24.
        for (int x = 4; x < width - 5; x += 7) stand.Bulb(x, 25);
    }
}
