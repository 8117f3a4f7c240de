/*
 * Paints three rooms on one shared ground. Room builds the wall, the end pillars and the floor,
 * and each public method then adds its own furniture on top. Hearth depends most on order:
 * Firelight tints pixels that are already there, Opening then covers the tinted wall with the
 * fireplace's inside, and Fire and Logs go into that opening. The frame number only reaches
 * Hearth, where it drives the flames, the glow and the candles.
 */
using static System.MathF;

namespace Assets;

/// <summary>
/// The rooms of the old keepers: a wall with half a pillar at each end, and the floor, since nothing else draws it.
/// On the wall a hearth, books, or a window onto the fire.
/// </summary>
public static class KeepersRoom
{
    /// <summary>
    /// Width is odd, so Middle, 131, is the exact centre column, with 131 columns on either side.
    /// </summary>
    private const int Width = 263, Ground = 234, Middle = Width / 2;
    private static readonly uint[] stone = Palette.Ramp("241a2e 3a2838 553a46 74505a 98706a c49a82"), lava = UnderworldColours.Lava,
        shelf = Palette.Ramp("2a1830 4a2a38 713f40 9c5f4a c98a58");
    /// <summary>
    /// Library picks a cover with a hash modulo 4, so this table must keep at least four ramps,
    /// each with three shades.
    /// </summary>
    private static readonly uint[][] books =
    [
        Palette.Ramp("54183a 7a2a46 a0444a"), Palette.Ramp("233052 2f4a78 446a90"), Palette.Ramp("4a3a2a 7a5a36 a8824a"), Palette.Ramp("1f3a3c 2c5a4c 46805a"),
    ];

    public static Painting Hearth(int frame)
    {
        var room = Room(3);
        room.Block(Middle - 44, 150, 88, 84, stone, 3);
        room.Bricks(Middle - 43, 152, 86, 82, stone, 3, (14, 9), 86, 5, .3f, .5f, 6);
        room.Block(Middle - 52, 144, 104, 8, stone, 4);
        room.Row(Middle - 46, 152, 92, stone[1]);
        room.Block(Middle - 48, 226, 96, 8, stone, 3);
        // The glow must come after the masonry it warms and before Opening, which would otherwise
        // be tinted too.
        Firelight(room, frame);
        Opening(room);
        room.Stamp(Middle - 6, 154, "..3333333../.333333333./33333333333/33000300033/33000300033/33333033333/.333333333./..3.3.3.3../..3.3.3.3..", UnderworldColours.Bone.Towards(stone[3], .35f));
        Fire(room, frame);
        Logs(room);
        foreach (int x in (ReadOnlySpan<int>)[Middle - 40, Middle + 36])
        {
            // On odd frames both candle flames stand one pixel higher; the candles end at row 143,
            // right on the mantel at 144.
            int flicker = frame % 2;
            room.Fill(x, 136, 4, 8, Palette.Cream[3]);
            room.Fill(x, 132 - flicker, 4, 4, Palette.Gold[3]);
            room[x + 1, 131 - flicker] = Palette.Gold[4];
        }
        return room;
    }

    public static Painting Library()
    {
        var room = Room(4);
        room.Block(Middle - 78, 140, 156, 90, shelf, 1);
        for (int row = 0; row < 3; row++)
        {
            int top = 146 + row * 28;
            room.Fill(Middle - 74, top, 148, 23, stone[0]);
            // Here k counts tries, gaps included, so each try draws fresh hashes. Each pass moves
            // x on, by 6 for a gap or by the book's width. The last book starts at Middle + 65 at
            // the latest and, at most 7 wide, stays inside the shelf.
            for (int k = 0, x = Middle - 72; x < Middle + 66; k++)
            {
                // Books are 4 to 7 wide and 13 to 20 high. As y is counted up from the board, they
                // all stand on it and leave at least 3 of the 23 rows free above.
                int width = 4 + (int)(Grain.Hash(k, row, 4) % 4), height = 13 + (int)(Grain.Hash(k, row, 5) % 8), y = top + 23 - height;
                if (Grain.Chance(k, row, 6) < .16f) { x += 6; continue; }
                var cover = books[Grain.Hash(k, row, 7) % 4].Towards(stone[2], .42f);
                room.Fill(x, y, width, height, cover[1]);
                room.Column(x, y, height, cover[2]);
                room.Row(x + 1, y + 3, width - 2, cover[2]);
                x += width;
            }
            room.Fill(Middle - 78, top + 23, 156, 4, shelf[2]);
            room.Row(Middle - 78, top + 23, 156, shelf[4]);
        }
        return room;
    }

    public static Painting Window()
    {
        const int half = 34, spring = 166;
        var room = Room(5);
        for (int y = 128; y < 206; y++)
            for (int x = -half; x <= half; x++)
            {
                // Below the spring above is 0, so distance is just the sideways offset and the
                // sides run straight; higher up it is a true radius and gives a half circle with
                // its top at row 132.
                float above = Min(0, y - spring), distance = Sqrt(x * x + above * above);
                if (distance > half) continue;
                // Height picks one of the sky's shades, and the noise shifts the limits by less
                // than half a step, so the bands get ragged edges. The clamp below keeps the index
                // in 1 to 6.
                float band = (y - 126) / 80f * 7 + (Grain.Smooth(x / 9f + 20, y / 2f, 0, 3) - .5f) * .9f;
                room[Middle + x, y] = distance > half - 5 ? stone[x < 0 ? 4 : 2] : UnderworldColours.Sky[Math.Clamp((int)band, 1, 6)];
            }
        // Bars and sill follow the pane, since they lie in front of it.
        room.Fill(Middle - 2, 134, 4, 72, stone[3]);
        room.Fill(Middle - 30, 168, 60, 3, stone[3]);
        room.Block(Middle - 40, 204, 80, 7, stone, 4);
        Banner(room, Middle - 86);
        Banner(room, Middle + 62);
        return room;
    }

    private static Painting Room(int seed)
    {
        var room = new Painting(Width, 362);
        room.Bricks(0, 0, Width, Ground, stone, 2, (24, 12), Width, seed, .34f, .55f, 6);
        for (int y = 0; y < Ground; y++)
        {
            int band = y is > Ground - 9 or > 148 and < 154 ? 1 : 0;
            for (int x = 0; x < 13; x++)
            {
                room[x, y] = x == 12 ? stone[1] : stone[(x < 9 ? 3 : 2) + band];
                room[Width - 13 + x, y] = x == 0 ? stone[5] : stone[(x < 4 ? 4 : 3) + band];
            }
        }
        // The skirting runs over the feet of the pillars as well, so it is drawn after them: one
        // light row, five middle ones, two dark.
        for (int y = Ground - 8; y < Ground; y++) room.Row(0, y, Width, stone[y == Ground - 8 ? 4 : y < Ground - 2 ? 3 : 0]);
        return room.Lay(UnderworldFloor.Paint(Width - 1, room.Height - Ground), 0, Ground);
    }

    /// <summary>The nearer to the fire, the warmer, in two steps that flicker.</summary>
    private static void Firelight(Painting room, int frame)
    {
        uint glow = Engine.Picture.Pixel(0xe87a48);
        int flicker = frame % 2 * 4;
        for (int y = 130; y < 300; y++)
            for (int x = 14; x < Width - 14; x++)
            {
                // Distance is taken from the cluster's own X and Y, not the pixel's, so pixels of
                // one cluster change tint together and the glow ends in patches.
                var at = Grain.Cluster(x, y, y < Ground ? 12 : 16, y < Ground ? 6 : 4, 0, 61);
                // On the floor the downward distance counts one and a half times, which flattens
                // the glow there. Odd frames take 4 off: a patch at 64 gets the weak tint on even
                // frames, and at 60 the strong one on odd frames.
                float across = at.X - Middle, down = (at.Y - 218) * (y < Ground ? 1 : 1.5f), distance = Sqrt(across * across + down * down) + at.Luck * 8 - flicker;
                if (distance < 92) room[x, y] = Palette.Mix(room[x, y], glow, distance < 62 ? .26f : .13f);
            }
    }

    private static void Opening(Painting room)
    {
        const int half = 31, spring = 186;
        for (int y = 166; y < 226; y++)
            for (int x = -half - 4; x <= half + 4; x++)
            {
                // Height above the spring is stretched by 1.5, so the arch is flatter than a half
                // circle: 31 pixels to the side, but only 20 upwards.
                float above = Min(0, y - spring) * 1.5f, distance = Sqrt(x * x + above * above);
                if (distance > half + 4) continue;
                bool lit = Grain.Cluster(x, y, 9, 5, 0, 62).Y > 196 + Abs(x) * .5f;
                room[Middle + x, y] = distance > half ? stone[x < 0 ? 4 : 2] : lit ? stone.Between(0, 2, .55f) : stone[0];
            }
    }

    private static void Logs(Painting room)
    {
        foreach (var (x, y, width) in ((int, int, int)[])[(-21, 221, 42), (-15, 216, 28)])
        {
            room.Fill(Middle + x, y, width, 5, Palette.Wood[0]);
            room.Row(Middle + x + 1, y, width - 2, lava[2]);
            room.Row(Middle + x + 3, y + 2, width / 3, Palette.Wood[1]);
            room.Fill(Middle + x + width - 3, y + 1, 3, 3, Palette.Wood[3]);
        }
    }

    private static void Fire(Painting room, int frame)
    {
        for (int y = 0; y < 40; y++)
            for (int x = -24; x <= 24; x++)
            {
                float across = Abs(x) / 24f, flame = Grain.Smooth(x / 5f + 9, (y - frame * 10) / 9f + 50, 0, frame % 2 + 3);
                // The flames are highest in the middle and vanish at 24 columns to the side, where
                // the first factor is 0. In the middle of frame 0 the sine is 0, so a flame of .5
                // gives 35 * .62 = 21.7, which fills 22 rows upwards from row 224.
                float height = (1 - across * across) * (26 + 18 * flame) * (.62f + .38f * Abs(Sin(x * .33f + frame * 1.6f)));
                if (y < height) room[Middle + x, 224 - y] = lava[Math.Clamp((int)(5.5f - y / height * 3.4f - across * 1.5f), 1, 5)];
            }
    }

    private static void Banner(Painting room, int x)
    {
        room.Fill(x - 2, 132, 28, 3, Palette.Gold[1]);
        // From row 185 on a notch opens from the middle and leaves two tails. At row 190 only
        // columns with a distance of 6 or more stay, six on each side; at row 195 one on each
        // side.
        for (int y = 135; y < 196; y++)
            for (int across = 0; across < 24; across++)
                if (y <= 184 || Abs(across - 11.5f) >= y - 184) room[x + across, y] = lava[across < 3 ? 2 : across > 20 ? 0 : 1];
        room.Stamp(x + 8, 152, "..33..../.3343.../33K3K3../333333../.3333.../..33....", lava);
    }
}
