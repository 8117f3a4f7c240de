using static System.MathF;

namespace Assets;

/// <summary>Four views over the drowned graveyard. Sky, shore and the trees at both edges are the same, so that any may follow any.</summary>
public static class SwampBackground
{
    private const int Water = 258;
    private static readonly Landscape land = SwampColours.Land;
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
        SwampWater.Surface(tile, Water);
        SwampWater.Reflection(tile, Water);
        SwampWater.NearBank(tile, 4, 196, reeds: 12, bank: 16, hills: 14);
        return tile;
    }

    private static void Far(Painting tile, float x, int sunk, float height, float width, int seed) =>
        SwampWater.Cypress(tile, far, x, Water + sunk, height, width, seed);

    private static void SunkenArch(Painting tile)
    {
        const int spring = 216;
        var stone = SwampColours.Stone.Towards(land.Sky[4], .30f);
        for (int y = 186; y < Water + 9; y++)
            for (int x = 88; x < 150; x++)
            {
                float across = x - 119, up = Min(0, y - spring), fromMiddle = y < spring ? Sqrt(across * across + up * up) : Abs(across);
                bool broken = y < 206 && across > 6 && across < 15 + Grain.Smooth(y / 3f, 1, 0, 5) * 5;
                if (fromMiddle is < 14 or >= 24 || broken) continue;
                int step = across < -20 || across > 0 && across < 17 ? 4 : across > 20 ? 1 : 2;
                tile[x, y] = stone.At(Math.Min(4, step - (Grain.Cluster(x, y, 9, 6, 0, 8).Luck < .2f ? 1 : 0)));
            }
    }

    private static void Chapel(Painting tile)
    {
        tile.Fill(98, 196, 24, 34, middle[2]);
        tile.Fill(114, 196, 8, 34, middle[1]);
        tile.Polygon(middle[1], (94, 197), (110, 172), (126, 197));
        tile.Polygon(middle[2], (94, 197), (110, 172), (111, 197));
        tile.Fill(109, 162, 2, 11, middle[1]);
        tile.Fill(106, 165, 8, 2, middle[1]);
        tile.Fill(105, 208, 5, 10, Shades.Warm[3]);
        tile.Fill(105, 213, 5, 5, Shades.Warm[2]);
        tile[105, 208] = tile[109, 208] = middle[2];
        tile.Clusters(6, 4, 77, (x, y, luck) =>
        {
            float across = (x - 112) / 44f;
            if (Abs(across) > 1 || y > Water + 7) return 0;
            float edge = Water + 7 - 36 * Sqrt(1 - across * across) * (1 - .25f * Abs(across)) - (luck - .5f) * 4;
            return y < edge ? 0 : middle[across < -.25f && y < edge + 9 ? 3 : across < .2f ? 2 : 1];
        });
    }
}
