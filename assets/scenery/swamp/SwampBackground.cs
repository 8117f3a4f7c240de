/*
 * Paints one of four swamp views on a tile 200 wide. Paint works from back to front: sky, far
 * shore, the trees common to all views, what is special to the view, then water, reflection and
 * the near bank. SunkenArch and Chapel draw the two ruins, and Far places a hazy cypress on the
 * water line. Whatever is added to a single view should keep away from the side edges, or the
 * views no longer join.
 */
using static System.MathF;

namespace Assets;

/// <summary>Four views over the drowned graveyard. Sky, shore and the trees at both edges are the same, so that any may follow any.</summary>
public static class SwampBackground
{
    private const int Water = 258;
    private static readonly Landscape land = SwampColours.Land;
    /// <summary>
    /// Static fields are set in the order they are written, so land has to stand above these two,
    /// which read it.
    /// </summary>
    private static readonly uint[] far = land.Far.Towards(land.Haze, .58f), middle = land.Far.Towards(land.Haze, .26f);

    public static Painting Paint(int view)
    {
        var tile = Painting.Seamless(200, 300).Sky(land.Sky, 60, Water - 8);
        SwampWater.FarShore(tile, far, Water, 9, 16, 10);
        Far(tile, 0, 1, 74, 2.1f, 3);
        Far(tile, 178, 1, 56, 1.7f, 5);
        Far(tile, 24, 1, 50, 1.6f, 6);
        switch (view)
        {
            case 1:
                Far(tile, 70, 0, 66, 2, 9);
                Far(tile, 142, 0, 84, 2.3f, 10);
                SwampWater.Cypress(tile, middle, 104, Water + 8, 104, 3.4f, 11);
                break;
            case 2:
                Far(tile, 60, 0, 60, 2, 12);
                SunkenArch(tile);
                Far(tile, 166, 0, 52, 1.7f, 14);
                break;
            case 3:
                Far(tile, 52, 0, 58, 1.8f, 15);
                Chapel(tile);
                Far(tile, 158, 0, 70, 2, 16);
                break;
            default:
                SwampWater.Cypress(tile, middle, 66, Water + 7, 92, 3, 17);
                Far(tile, 112, 0, 62, 1.9f, 18);
                Far(tile, 146, 0, 78, 2.1f, 19);
                break;
        }
        // The water comes after the trees and ruins because their feet reach below its line; the
        // arch goes down to Water + 8.
        SwampWater.Surface(tile, Water);
        SwampWater.Reflection(tile, Water);
        SwampWater.NearBank(tile, 4, 196, reeds: 12, bank: 16, hills: 14);
        return tile;
    }

    private static void Far(Painting tile, float x, int sunk, float height, float width, int seed) =>
        SwampWater.Cypress(tile, far, x, Water + sunk, height, width, seed);

    private static void SunkenArch(Painting tile)
    {
        const int middle = 119, top = 188, spring = 214, inner = 15, outer = 25;
        var stone = SwampColours.Stone.Towards(land.Sky[4], .30f);
        for (int y = top; y < Water + 9; y++)
            for (int x = middle - outer - 3; x <= middle + outer + 3; x++)
            {
                // Above the spring line this is the distance from the arch's centre, which gives a
                // ring. Below it up is 0 and the distance is purely sideways, which gives two
                // straight piers.
                float across = x - middle, up = Min(0, y - spring), fromMiddle = Sqrt(across * across + up * up);
                // The capital widens the piers for five rows, 214 to 218. The right shoulder of
                // the arch has fallen, with noise for a ragged break.
                bool capital = y is >= spring and < spring + 5, broken = across > 3 && y < spring - 4 - Grain.Smooth(across / 4f, 1, 0, 5) * 9;
                if (fromMiddle < (capital ? inner - 2 : inner) || fromMiddle > (capital ? outer + 3 : outer) || broken) continue;
                // Wedges around the arch, courses below it.
                int block = y < spring ? (int)(Atan2(up, across) * 6) : y / 9, shade = across < -20 || across is > 0 and < 18 ? 4 : across is < -16 or > 21 ? 2 : 3;
                // Every second block is one shade darker. Above the spring line block is negative,
                // and -1 % 2 is -1 in C#, so the test is against 0 and not 1.
                tile[x, y] = stone[Math.Max(0, shade - (block % 2 == 0 ? 0 : 1) - (y == spring + 4 ? 1 : 0))];
            }
    }

    private static void Chapel(Painting tile)
    {
        tile.Fill(98, 196, 24, 46, middle[2]);
        tile.Fill(114, 196, 8, 46, middle[1]);
        tile.Polygon(middle[1], (94, 197), (110, 172), (126, 197));
        // Covers the left half of the darker roof, so the light falls from the left as on the
        // walls.
        tile.Polygon(middle[2], (94, 197), (110, 172), (111, 197));
        tile.Fill(109, 162, 2, 11, middle[1]);
        tile.Fill(106, 165, 8, 2, middle[1]);
        tile.Fill(105, 208, 5, 10, Palette.Gold[3]);
        tile.Fill(105, 213, 5, 5, Palette.Gold[2]);
        // Giving the two upper corners the colour of the wall rounds the top of the window.
        tile[105, 208] = tile[109, 208] = middle[2];
        tile.Clusters(6, 4, 77, (x, y, luck) =>
        {
            float across = (x - 112) / 44f;
            // Beyond the mound's half width of 44 the root below would be of a negative number.
            // Returning 0 keeps what is already painted.
            if (Abs(across) > 1 || y > Water + 7) return 0;
            // In the middle the mound rises 36 above row 265, to about row 229, and so buries the
            // foot of the walls, which end at row 241.
            float edge = Water + 7 - 36 * Sqrt(1 - across * across) * (1 - .25f * Abs(across)) - (luck - .5f) * 4;
            return y < edge ? 0 : middle[y < edge + 3 ? 2 : across < .1f ? 1 : 0];
        });
    }
}
