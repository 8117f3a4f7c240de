/*
 * Paints the home for a level and returns the finished picture. Paint lays a stone ground floor,
 * then sets a hut roof on it at level 0, or else a timbered storey, which carries a plain roof at
 * level 1 and otherwise a keep flanked by two side towers. Rows are counted upwards from Ground: a
 * part is told which row it stands on, and TimberedStorey hands back the row where the next part
 * begins. Later strokes cover earlier ones, so the order of calls is also the order of depth.
 */
namespace Assets;

/// <summary>
/// The home grows from a hut to a castle. What tells the levels apart stands low enough for short screens.
/// </summary>
public static class HomeTower
{
    private const int Middle = HomeBuilder.Middle, Ground = HomeBuilder.Ground;

    public static Painting Paint(int level)
    {
        var home = new HomeBuilder(level == 2 ? Palette.Blue : Palette.Ramp("54183a 98274a c23f4a e86a50 ffb07c"), level);
        // The hut is narrower but taller: its wall begins 44 rows above Ground, the others 38,
        // because their height comes from the storeys above.
        int width = level == 0 ? 58 : 66, height = level == 0 ? 44 : 38, top = Ground - height;
        home.StoneWall(Middle - width / 2, top, width, height);
        for (int x = 0; x < width + 8; x += 7) home.Painting.Block(Middle - width / 2 - 4 + x, Ground - 5, 7, 6, HomeBuilder.Stone, x < width / 2 ? 2 : 1);
        home.Door();

        if (level == 0) HutRoof(home, top);
        else
        {
            home.Window(Middle - 27, Ground - 30, 8, 9);
            int upper = TimberedStorey(home, top, level == 1 ? 34 : 32);
            if (level == 1) home.Roof(Middle, upper - 43, 98, 40);
            else
            {
                Keep(home, upper - 3);
                // The towers are 19 wide, so they end at Middle - 33 and begin at Middle + 33,
                // flush with the wall of 66.
                SideTower(home, Middle - 52);
                SideTower(home, Middle + 33);
            }
        }
        home.Garden(width, ForestColours.Forest.Middle);
        return home.Painting;
    }

    private static void HutRoof(HomeBuilder home, int top)
    {
        home.Window(Middle - 24, Ground - 30, 8, 9);
        home.Roof(Middle, top - 46, 84, 46);
        // The chimney comes after the roof, to stand in front of its slope. Its cap overhangs by
        // one pixel on either side.
        home.Beam(Middle + 14, top - 38, 7, 16);
        home.Painting.Fill(Middle + 13, top - 39, 9, 2, HomeBuilder.Stone[1]);
    }

    private static int TimberedStorey(HomeBuilder home, int floor, int height)
    {
        const int width = 74, left = Middle - width / 2;
        int top = floor - height;
        home.Beam(left - 2, floor - 4, width + 4, 5);
        home.PlasterWall(left, top, width, height - 4);
        // The step is 69 / 3 = 23, which puts the last post's right edge exactly on the wall's.
        for (int k = 0; k < 4; k++) home.Beam(left + k * (width - 5) / 3, top, 5, height - 4);
        home.Window(Middle - 25, floor - 25, 11, 12);
        home.Window(Middle + 15, floor - 25, 11, 12);
        home.Beam(left - 2, top - 3, width + 4, 4);
        return top;
    }

    private static void Keep(HomeBuilder home, int floor)
    {
        const int height = 44;
        int top = floor - height;
        var picture = home.Painting;
        home.StoneWall(Middle - 28, top, 56, height);
        for (int x = 0; x < 70; x += 10) picture.Block(Middle - 35 + x, top - 9, 7, 9, HomeBuilder.Stone, x < 35 ? 3 : 2);
        picture.Block(Middle - 36, top, 72, 6, HomeBuilder.Stone, 2);
        home.Window(Middle - 5, floor - 30, 11, 15);
        home.Roof(Middle, top - 71, 60, 58);
        foreach (int x in (ReadOnlySpan<int>)[Middle - 24, Middle + 13])
        {
            picture.Fill(x, floor - 34, 11, 26, Palette.Gold[1]);
            picture.Fill(x, floor - 34, 11, 2, Palette.Gold[3]);
            // The smaller blue cloth leaves a gold border: one pixel at the sides, two rows above
            // and four below.
            picture.Fill(x + 1, floor - 32, 9, 20, Palette.Blue[2]);
            picture.Fill(x + 1, floor - 32, 2, 20, Palette.Blue[3]);
            picture.Fill(x + 4, floor - 26, 3, 6, Palette.Gold[3]);
        }
    }

    private static void SideTower(HomeBuilder home, int x)
    {
        var picture = home.Painting;
        home.StoneWall(x, Ground - 64, 19, 64);
        picture.Fill(x + 7, Ground - 50, 5, 11, HomeBuilder.Wood[0]);
        picture.Fill(x + 8, Ground - 49, 3, 9, Palette.Gold[3]);
        picture.Block(x - 2, Ground - 67, 23, 4, HomeBuilder.Stone, 2);
        home.Roof(x + 9, Ground - 100, 29, 30);
        picture.Column(x + 9, Ground - 108, 9, HomeBuilder.Wood[2]);
        picture.Polygon(Palette.Red[2], (x + 10, Ground - 108), (x + 19, Ground - 105), (x + 10, Ground - 102));
    }
}
