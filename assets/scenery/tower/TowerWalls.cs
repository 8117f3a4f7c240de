/*
 * Gives a tower room one of three centrepieces. Window, Banner and Armour each construct a fresh
 * TowerRoom, draw over its painting around the shared middle column and return that same painting.
 * Strokes overwrite what lies below, so an opening is cut first, then filled, and its bars or
 * fittings follow. The seed varies the bricks between rooms, and the torch columns are chosen to
 * leave the middle free.
 */
using static System.MathF;

namespace Assets;

/// <summary>What hangs or stands on the wall of a tower room: a window over the clouds, a banner between shields, old armour.</summary>
public static class TowerWalls
{
    private const int Middle = TowerRoom.Middle;
    private static readonly uint[] stone = TowerColours.Stone, wood = TowerColours.Wood, red = TowerColours.Runner, night = TowerColours.Night;

    public static Painting Window()
    {
        const int half = 30, spring = 173, sill = 230;
        var room = new TowerRoom(0, 58, 188).Painting;
        for (int y = 141; y <= sill + 5; y++)
            for (int x = -half; x <= half; x++)
            {
                // Below the spring line above is 0, so the distance is |x| and the sides are
                // straight. Over it the distance is measured to the arch's centre: 18 across and
                // 24 up gives 30, which is still inside.
                float above = Min(0, y - spring), distance = Sqrt(x * x + above * above);
                if (distance > half) continue;
                float band = (y - 145) / 86f * 6 + (Grain.Smooth((Middle + x) / 12f, (y - 13) / 3f, 0, 4) - .5f) * .9f;
                // The outer five pixels and the rows under the sill become the stone frame, lit on
                // the left. The rest is sky, whose band rises from about 0 at the top to 5.9 at
                // the sill before the noise shifts it.
                room[Middle + x, y] = distance > half - 5 || y > sill ? stone[distance > half - 1 || y > sill + 4 ? 1 : x < 0 || y > sill ? 5 : 3] : night.At((int)band);
            }
        foreach (var (x, y) in ((int, int)[])[(112, 165), (138, 159), (120, 181), (142, 185), (108, 195)]) room[x, y] = Palette.Text;
        room.Disc(134, 171, 6, 6, Palette.Cream[3]);
        // A sky-coloured disc set up and to the right covers most of the pale one and leaves a
        // crescent.
        room.Disc(136.5f, 169.5f, 5, 5, night[1]);
        Clouds(room, sill);
        // The bars come after moon and clouds so that they cross in front of both.
        room.Fill(124, 148, 3, 82, wood[1]);
        room.Fill(100, 193, 50, 3, wood[1]);
        room.Column(124, 148, 82, wood[3]);
        room.Row(100, 193, 50, wood[3]);
        return room;
    }

    public static Painting Banner()
    {
        var room = new TowerRoom(1).Painting;
        room.Fill(98, 151, 54, 4, wood[4]);
        room.Row(98, 151, 54, wood[5]);
        room.Fill(96, 150, 3, 6, Palette.Gold[3]);
        room.Fill(151, 150, 3, 6, Palette.Gold[3]);
        uint[] cloth = Palette.Ramp("233062 31579d 3a74b4 5aa8d0");
        // Below row 217 a notch widens by 1.5 pixels to each side per row. In row 230 it is 19.5,
        // so only columns 0 to 3 and 42 to 45 remain and the cloth ends in two tails, still with
        // their gold trim.
        for (int y = 155; y < 231; y++)
            for (int x = 0; x < 46; x++)
                if (y <= 217 || Abs(x - 22.5f) >= (y - 217) * 1.5f) room[102 + x, y] = x is 3 or 42 ? Palette.Gold[2] : cloth[x < 5 ? 3 : x > 39 ? 1 : 2];
        room.Stamp(113, 187, "...33....33.../..3333..3333../..3333..3333../...33....33.../33..........33/333..3333..333/333.333333.333/.3..33333333.3./...3333333333../..333333333333./..333333333333./...333....333..", Palette.Gold);
        Shield(room, 54);
        Shield(room, 182);
        return room;
    }

    public static Painting Armour()
    {
        const int half = 24, spring = 175;
        var room = new TowerRoom(2, 62, 184).Painting;
        for (int y = 149; y < 247; y++)
            for (int x = -half; x <= half; x++)
            {
                // The same arch as the window's, but the inside is darkest at the left, behind the
                // brightly lit edge.
                float above = Min(0, y - spring), distance = Sqrt(x * x + above * above);
                if (distance <= half) room[Middle + x, y] = distance > half - 5 ? stone[x < 0 ? 5 : 3] : stone[x < -12 ? 0 : 1];
            }
        // Torso, head, shoulders, arms and legs form one body that is shaded together. Visor,
        // plume and belt are laid on it afterwards, and the plinth comes last because it covers
        // the feet.
        new Form().Ball(125, 195, 11, 13).Ball(125, 176, 7, 8, 0, 9).Ball(113, 187, 5.5f, 5, .05f, 12).Ball(137, 187, 5.5f, 5, -.1f, 12)
            .Limb((111, 191, 3.4f), (113, 211, 3)).Limb((139, 191, 3.4f), (137, 211, 3)).Limb((120, 207, 5), (119, 235, 4.2f)).Limb((130, 207, 5), (131, 235, 4.2f))
            .PaintSmooth(room, TowerColours.Armour, .40f);
        room.Fill(120, 175, 11, 3, Palette.Outline);
        room.Fill(124, 173, 2, 9, Palette.Outline);
        room.Fill(124, 165, 3, 6, red[2]);
        room.Fill(122, 162, 6, 5, red[3]);
        room.Fill(116, 203, 18, 3, wood[3]);
        room.Block(108, 237, 35, 10, stone, 3);
        return room;
    }

    private static void Clouds(Painting room, int sill)
    {
        var clouds = new Foliage();
        // The product is reduced by % 5 before doubling, which scatters the clump heights without
        // chance: 24, 20, 16, 22, 18.
        for (int k = 0; k < 5; k++) clouds.Clump(k * 10 + 5, 24 - k * 7 % 5 * 2, 8);
        var view = new Painting(49, 28);
        clouds.Paint(view, night[3..], 5, 3, 2, 6, 40);
        // The view fills columns 101 to 149 and ends on the sill row, so the clouds stay inside
        // the window's frame.
        room.Lay(view, 101, sill - 27);
    }

    private static void Shield(Painting room, int x)
    {
        // The dark shape is one pixel larger than the two halves painted over it, which leaves an
        // outline. The halves meet at x + 11, lighter on the left.
        room.Polygon(stone[0], (x - 1, 182), (x + 23, 182), (x + 23, 199), (x + 11, 214), (x - 1, 199));
        room.Polygon(red[2], (x + 1, 184), (x + 11, 184), (x + 11, 211), (x + 1, 198));
        room.Polygon(red[1], (x + 11, 184), (x + 21, 184), (x + 21, 198), (x + 11, 211));
        room.Row(x + 1, 184, 20, Palette.Gold[3]);
        room.Fill(x + 10, 184, 2, 26, Palette.Gold[2]);
        room.Row(x + 1, 193, 20, Palette.Gold[2]);
    }
}
