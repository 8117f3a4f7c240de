/*
 * Paints two seamless tiles, a horizon and a bank of fog, and two single pictures, a watching
 * group of stones and a gate. StandingStone draws the upright stones for all but the fog, in
 * shades that InFog makes from one ramp. Things are painted from back to front, since later pixels
 * replace earlier ones.
 */
using static System.MathF;

namespace Assets;

/// <summary>Standing stones in cream fog, and a sleeping moon over them.</summary>
public static class DreamStones
{
    private static readonly uint[] sky = DreamColours.Sky, stone = DreamColours.Stone;

    public static Painting Horizon()
    {
        var tile = Painting.Seamless(384, 220).Sky(sky, -30, 236);
        SleepingMoon(tile, 250, 74);
        tile.Cloud(80, 70, 110, sky[3..6], 3);
        tile.Cloud(330, 108, 90, sky[3..6], 7);
        tile.Cloud(190, 34, 80, sky[2..5], 9);
        var far = stone.InFog(.58f);
        // The x of a stone is also its seed, so each leans and wears in its own way.
        foreach (var (x, width, top) in ((int, int, int)[])[(24, 20, 104), (58, 14, 128), (120, 26, 86), (160, 16, 122), (206, 20, 112), (292, 24, 96), (326, 14, 126), (364, 18, 116)])
            StandingStone(tile, x, width, top, far, x);
        return tile.Close();
    }

    public static Painting Fog()
    {
        var tile = Painting.Seamless(256, 110);
        return tile.Clusters(13, 3, 5, (x, y, luck) =>
        {
            // Depth is 0 at the fog's wavy upper edge and grows downward. With Loop and luck both
            // at .5, row 41 gives 0, row 67 gives 1 and so sky[5]. Loop gets the period so that
            // the edge meets itself where the tile repeats.
            float depth = (y - 26 - Grain.Loop(x, tile.Period, 6, 0, 6) * 30 + (luck - .5f) * 7) / 26;
            return depth switch
            {
                < 0 => 0,
                < .22f => sky[6],
                < .7f => sky.Between(6, 5, .5f),
                < 1.3f => sky[5],
                < 2 => sky.Between(5, 4, .5f),
                _ => Palette.Mix(sky[4], stone[4], .4f),
            };
        }).Close();
    }

    public static Painting Watcher()
    {
        var picture = new Painting(120, 176);
        var near = stone.InFog(.24f);
        StandingStone(picture, 26, 24, 92, near, 3);
        StandingStone(picture, 96, 20, 110, near, 5);
        StandingStone(picture, 60, 34, 44, near, 4);
        // The eye's place is fixed but the stone's lean comes from its seed, so another seed can
        // leave the eye off centre.
        picture.Eye(59, 78, 7, DreamColours.VioletEye);
        return picture;
    }

    public static Painting Gate()
    {
        var picture = new Painting(120, 176);
        var near = stone.InFog(.24f);
        StandingStone(picture, 30, 28, 70, near, 6);
        StandingStone(picture, 88, 28, 74, near, 7);
        // The lintel comes after the stones because its rows 58 to 73 cover the top of the left
        // one, which begins at 70.
        for (int y = 58; y < 74; y++)
            for (int x = 8; x < 112; x++)
            {
                int step = y < 61 ? 4 : y > 70 ? 1 : 3;
                picture[x, y] = near.Between(step, step - 1, Grain.Cluster(x, y, 9, 7, 0, 3).Luck < .2f ? .45f : 0);
            }
        return picture;
    }

    private static void StandingStone(Painting picture, float x, float width, int top, uint[] shades, int seed)
    {
        float lean = (Grain.Chance(seed, 1) - .5f) * .16f;
        for (int y = top; y < picture.Height; y++)
        {
            // The lean fades to nothing at the lower edge, so x is where the stone stands. Min
            // rounds the shoulders over the first four rows: at width 20 the half width starts at
            // 6.8 - 2.4 = 4.4 and nears 10 at the foot.
            float down = (y - top) / (float)(picture.Height - top), half = width * (.34f + .16f * down) + Min(0, y - top - 4) * .6f, middle = x + lean * (picture.Height - y);
            for (int column = (int)Floor(middle - half); column <= middle + half; column++)
            {
                float across = (column - middle) / half;
                int step = across < -.62f ? 4 : across < .28f ? 3 : across < .34f ? 4 : 1;
                // The lit cap slants: one row deep at the left edge, about five at the right.
                if (y - top < 3 + across * 2) step++;
                bool worn = Grain.Cluster(column, y, 9, 11, picture.Period, seed).Luck < .18f;
                picture[column, y] = shades.Between(step, step - 1, worn ? .45f : 0);
            }
        }
    }

    private static void SleepingMoon(Painting tile, int x, int y)
    {
        tile.Disc(x, y, 23, 23, sky[5]);
        tile.Disc(x, y, 20, 20, sky[6]);
        for (int across = -15; across <= 15; across++)
        {
            // The closed lid sags from y + 4 at its ends to y + 11 in the middle. Lashes fall at
            // -12, -6, 0, 6 and 12.
            int lid = (int)(y + 4 + 7 * (1 - across * across / 225f));
            tile.Column(x + across, lid, (across + 15) % 6 == 3 ? 6 : 2, sky[3]);
        }
    }
}
