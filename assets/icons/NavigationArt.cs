/*
 * Draws each icon from rectangles, balls and small letter grids, on a canvas of its own. Later
 * shapes cover earlier ones, so the order of calls within a method is the order from back to
 * front. The methods are handed over as delegates, and Icon adds the name's prefix and the outline
 * when a picture is asked for.
 */
using Engine;

namespace Assets;

/// <summary>The seven large pictures of the navigation row.</summary>
public sealed class NavigationArt : IArtSource
{
    private static readonly uint[] wood = Palette.Wood, gold = Palette.Gold, red = Palette.Red, cream = Palette.Cream, blue = Palette.Blue;

    public string Texture => "main";

    public IEnumerable<Art> All() =>
        [Icon("inventory", Bag), Icon("party", Banner), Icon("shop", Stall), Icon("settings", Gear), Icon("quests", Scroll), Icon("buildings", House), Icon("ads", Present)];

    /// <summary>
    /// The outline comes last, around the finished shape; the drawings themselves leave it out.
    /// </summary>
    private static Art Icon(string name, Func<Picture> draw) => new(Shelves.Gui, "nav_" + name, () => draw().Outlined());

    private static Picture Bag()
    {
        var bag = new Picture(20, 20);
        bag.Grid(7, 0, "222222/2....2/2....2", wood);
        // The side pockets come first, so that the body covers their inner halves and the flap
        // then covers the body's top.
        bag.Ball(3.5f, 13, 3, 4, wood, -0.1f);
        bag.Ball(16.5f, 13, 3, 4, wood, -0.25f);
        bag.Ball(10, 12, 7.6f, 7.6f, wood);
        bag.Ball(10, 7.5f, 7.8f, 5.6f, wood, 0.12f);
        // The flap's edge hangs one pixel lower in the middle: columns 5 to 15 are on row 12, the
        // others on row 11. The clasp is laid over it afterwards.
        for (int x = 3; x < 17; x++) bag[x, Math.Abs(x - 10) > 5 ? 11 : 12] = wood[0];
        bag.Grid(8, 10, "4442/4k12/4112/2222".Replace('k', '0'), gold);
        bag.Row(6, 15, 8, wood[1]);
        return bag;
    }

    private static Picture Banner()
    {
        var banner = new Picture(20, 20);
        banner.Fill(1, 1, 18, 2, wood[3]);
        banner.Row(1, 1, 18, wood[4]);
        banner.Fill(0, 0, 2, 4, gold[3]);
        banner.Fill(18, 0, 2, 4, gold[2]);
        for (int y = 3; y < 20; y++)
            for (int x = 3; x < 17; x++)
                if (y <= 20 - (7 - MathF.Abs(x - 9.5f)) * 0.95f) banner[x, y] = red[y == 3 ? 1 : x < 5 ? 3 : x > 14 ? 1 : 2];
        banner.Grid(5, 5, "...ww..ww.../...ww..ww.../.w..w..w..w./.ww......ww./.w..wwww..w./...wwwwww.../...wwwwww.../....w..w....");
        return banner;
    }

    private static Picture Stall()
    {
        var stall = new Picture(20, 18);
        stall.Fill(2, 8, 16, 9, cream[2]);
        stall.Fill(2, 8, 16, 2, cream[0]);
        foreach (int x in (int[])[4, 11])
        {
            stall.Fill(x, 10, 5, 5, blue[1]);
            stall.Row(x, 10, 5, blue[0]);
        }
        stall.Grid(5, 12, "32./223", gold);
        stall.Grid(12, 12, ".3./323", red);
        // The counter comes after the windows and goods, and before the awning.
        stall.Fill(2, 15, 16, 3, wood[2]);
        stall.Row(2, 15, 16, wood[4]);
        stall.Row(2, 17, 16, wood[1]);
        // Five strips of 4 pixels fill the width of 20, red at both ends. The two pixels on row 8
        // give each strip a rounded lower edge.
        for (int i = 0; i < 5; i++)
        {
            int x = i * 4;
            // Cream gets its index 3 once more at the end, so that cloth[4] can be read as with
            // red.
            uint[] cloth = i % 2 == 0 ? red : [.. cream, cream[3]];
            stall.Fill(x, 2, 4, 6, cloth[2]);
            stall.Column(x, 2, 6, cloth[3]);
            stall.Row(x, 1, 4, cloth[4]);
            stall.Row(x, 7, 4, cloth[1]);
            stall.Row(x + 1, 8, 2, cloth[1]);
        }
        // Rounds the awning's upper corners, so it must follow the strips that paint them.
        stall[0, 1] = stall[19, 1] = 0;
        return stall;
    }

    private static Picture Gear()
    {
        var gear = new Picture(20, 20);
        for (int y = 0; y < 20; y++)
            for (int x = 0; x < 20; x++)
            {
                // With 20 pixels the centre lies between pixels 9 and 10.
                float right = x - 9.5f, down = y - 9.5f, distance = MathF.Sqrt(right * right + down * down);
                // The cosine of eight times the angle has eight peaks per turn, one per tooth; the
                // limit just below zero makes teeth slightly wider than gaps.
                bool tooth = MathF.Cos(MathF.Atan2(down, right) * 8) > -0.05f;
                if (distance > (tooth ? 9.6f : 7.2f) || distance < 2.9f) continue;
                // Positive towards the upper left, since y grows downwards: pixel 3, 3 gives about
                // 0.87.
                float light = (-right * 0.5f - down * 0.7f) / 9;
                // Three bands: the rim, the edge of the hole and the disc between. At the hole
                // light and dark are swapped, because its wall faces the other way, which makes it
                // look sunk.
                gear[x, y] = Palette.Steel[distance switch
                {
                    > 6.6f => light > 0.1f ? 3 : light > -0.35f ? 2 : 1,
                    < 4.2f => light > 0 ? 1 : 3,
                    _ => light > 0.25f ? 4 : light > -0.2f ? 3 : 2,
                }];
            }
        return gear;
    }

    private static Picture Scroll()
    {
        var scroll = new Picture(18, 20);
        scroll.Fill(2, 2, 14, 15, cream[3]);
        scroll.Fill(13, 2, 3, 15, cream[2]);
        // The two rolls, the lower one shifted right by a pixel; they cover the ends of the paper.
        foreach (var (x, y) in ((int, int)[])[(0, 0), (1, 16)])
        {
            scroll.Fill(x, y, 17, 3, cream[2]);
            scroll.Row(x, y, 17, cream[3]);
            scroll.Row(x, y + 2, 17, cream[0]);
        }
        scroll.Row(4, 5, 8, cream[0]);
        scroll.Row(4, 7, 6, cream[0]);
        scroll.Row(4, 9, 8, cream[0]);
        var seal = new Picture(9, 9);
        seal.Ball(4.5f, 4.5f, 4, 4, red);
        seal.Grid(3, 3, "4.4/.4.", red);
        // Outlined by itself before it is laid on, or the seal would have no edge against the
        // paper.
        scroll.Lay(seal.Outlined(), 7, 9);
        return scroll;
    }

    private static Picture House()
    {
        var house = new Picture(20, 19);
        house.Fill(3, 9, 14, 10, cream[3]);
        house.Fill(12, 9, 5, 10, cream[2]);
        house.Row(3, 18, 14, cream[1]);
        house.Fill(5, 12, 5, 7, wood[2]);
        house.Column(5, 12, 7, wood[3]);
        house.Row(5, 12, 5, wood[1]);
        house[8, 15] = gold[3];
        house.Fill(12, 12, 3, 3, blue[3]);
        house.Row(12, 12, 3, blue[1]);
        // The chimney stands before the roof is drawn, so that the slope cuts off its foot.
        house.Fill(14, 1, 3, 6, Palette.Steel[2]);
        house.Column(14, 1, 6, Palette.Steel[3]);
        for (int y = 0; y < 9; y++)
            for (int x = Math.Max(0, 8 - y); x < Math.Min(20, 12 + y); x++)
                house[x, y + 1] = red[x < 10 - y ? 4 : (y + x / 3 % 2) % 3 == 2 ? 1 : x < 11 ? 3 : 2];
        house.Row(0, 9, 20, red[1]);
        return house;
    }

    private static Picture Present()
    {
        var violet = Palette.Violet;
        var present = new Picture(20, 18);
        present.Fill(2, 8, 16, 10, violet[2]);
        present.Fill(2, 8, 4, 10, violet[3]);
        present.Row(2, 17, 16, violet[1]);
        // The lid is a pixel wider than the box on either side.
        present.Fill(1, 5, 18, 4, violet[3]);
        present.Row(1, 5, 18, violet[4]);
        present.Row(1, 8, 18, violet[1]);
        // Follows box and lid, so the ribbon runs over both.
        present.Fill(8, 5, 4, 13, gold[3]);
        present.Column(8, 5, 13, gold[4]);
        present.Column(11, 5, 13, gold[2]);
        present.Grid(3, 0, ".333..333./32233223/3.322322.3/.33322233", gold);
        return present;
    }
}
