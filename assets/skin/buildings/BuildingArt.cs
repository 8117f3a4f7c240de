/*
 * Paints the home base's buildings and the light that falls from the altar. Building wraps each
 * painter in a function that makes an empty picture, lets the painter fill it and hands it to
 * Glade.With, which adds outline, shadow and landscape. Painters therefore leave empty what is not
 * building, and measure heights upward from Foot, the row just below the picture. They work from
 * back to front with the pieces of Masonry, so the order of their calls decides what covers what.
 */
using Engine;

namespace Assets;

/// <summary>The six buildings of the home base, each in its clearing.</summary>
public sealed class BuildingArt : IArtSource
{
    /// <summary>
    /// Foot is also the height of the picture, so something that ends at Foot stands on the last
    /// row.
    /// </summary>
    private const int Width = 92, Foot = 76;

    private static readonly uint[] wood = Palette.Wood, steel = Palette.Steel, gold = Palette.Gold, violet = Palette.Violet, green = Palette.Green;
    /// <summary>
    /// From the cool rim to the hot core; Flame turns heat into an index here, so the order
    /// matters.
    /// </summary>
    private static readonly uint[] embers = [violet[1], violet[2], violet[3], Palette.Rose[2], Palette.Rose[3], gold[3], gold[^1]];

    public string Texture => "main";

    public IEnumerable<Art> All() =>
        [Building("barracks", Barracks, 4), Building("altar", Altar, 5), Building("apothecary", Apothecary, 2), Building("merchant", Merchant, 3), Building("secret_lab", SecretLab, 7), Building("alchemist", Alchemist, 6),
            new(Shelves.Gui, "altar_light", Light)];

    /// <summary>
    /// The seed shapes only the landscape behind the building; the painter does not get it.
    /// </summary>
    private static Art Building(string name, Action<Picture> build, int seed) => new(Shelves.Gui, "building_" + name, () =>
    {
        var picture = new Picture(Width, Foot);
        build(picture);
        return Glade.With(picture, seed);
    });

    /// <summary>A small castle: tower, wall, two banners and a flag.</summary>
    private static void Barracks(Picture picture)
    {
        picture.Stones(26, Foot - 38, 52, 38, seed: 24);
        picture.Battlements(35, Foot - 39, 5);
        // The tower comes after the wall and covers its first eight columns, so no gap shows
        // between them.
        picture.Stones(12, Foot - 49, 22, 49, seed: 12);
        picture.Battlements(11, Foot - 50, 3);
        picture.Door(48, Foot, 22);
        picture.Pane(18, Foot - 38);
        picture.Pennon(37, Foot - 32, Palette.Red);
        picture.Pennon(64, Foot - 32, Palette.Red);
        // The emblem is five wide and starts two pixels into each nine-wide banner, which centres
        // it. It moves with the banners above.
        foreach (int x in (int[])[39, 66]) picture.Grid(x, Foot - 27, "w...w/.w.w./..w../.w.w./w...w");
        // The pole's 13 rows end right above the middle merlon, whose top is at Foot - 57.
        picture.Column(23, Foot - 70, 13, wood[1]);
        picture.Grid(24, Foot - 70, "BBBB.../bbbbbbb/bbbbbb./nn.....");
    }

    /// <summary>Broken steps lead up to a flame that has never gone out.</summary>
    private static void Altar(Picture picture)
    {
        // Each step starts where the one below ends: 9 rows, then 8, then 7, adding up to Foot -
        // 24.
        picture.Stones(4, Foot - 9, 84, 9, seed: 3);
        picture.Stones(12, Foot - 17, 68, 8, seed: 4);
        picture.Stones(20, Foot - 24, 52, 7, seed: 5);
        // 14 and 69 mirror each other in a picture 92 wide: 14 to 22 on the left, 69 to 77 on the
        // right. Capital and base come after the shaft because they cover its ends.
        foreach (int x in (int[])[14, 69])
        {
            picture.Stones(x, Foot - 61, 9, 45, 7, 6, x);
            picture.Stones(x - 2, Foot - 65, 13, 5, seed: x);
            picture.Stones(x - 2, Foot - 20, 13, 4, seed: x);
        }
        picture.Stones(34, Foot - 41, 24, 18, seed: 9);
        picture.Stones(30, Foot - 45, 32, 5, seed: 8);
        // The run is one pixel wider than the step at either end; the test keeps those empty
        // pixels empty, so the outline stays true.
        for (int x = 3; x < 89; x++)
            if (picture.Full(x, Foot - 9)) picture[x, Foot - 9] = steel[3];
        // The flame is 30 rows high but lifted only 28, so its foot burns two rows deep in the
        // slab.
        picture.Lay(Flame(), 34, Foot - 45 - 28);
    }

    /// <summary>Falls on those who were given to the altar, as wide as their window.</summary>
    private static Picture Light()
    {
        const int width = 55, height = 45;
        var light = new Picture(width, height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                // 0 in the middle of the beam, 1 at its edge. The half width grows from 15 at the
                // top to 26 at the bottom: ten pixels off the middle gives 0.67 in row 0, the
                // second band, but 0.38 in row 44, the bright core.
                float from = MathF.Abs(x + 0.5f - width / 2f) / (15 + y * 0.25f);
                if (from < 1) light[x, y] = Palette.Clear(from < 0.5f ? gold[^1] : gold[^2], from < 0.5f ? 200 : from < 0.78f ? 160 : 90);
            }
        return light;
    }

    /// <summary>Three tongues, hot at their foot.</summary>
    private static Picture Flame()
    {
        const int width = 24, height = 30;
        var flame = new Picture(width, height);
        (float x, float reach, float half)[] tongues = [(6.5f, 19, 4.5f), (17.5f, 22, 4.5f), (12, 29, 7.5f)];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                float heat = 0;
                foreach (var (foot, reach, half) in tongues)
                {
                    // 0 at the foot of a tongue, 1 at its tip. Pixels past the tip must be
                    // skipped, since the width below would be zero or no number there.
                    float up = (height - y - 0.5f) / (reach + MathF.Sin(foot));
                    if (up >= 1) continue;
                    // The sway grows with height, so the feet stay in place; the foot position
                    // also serves as phase and makes the tongues bend differently.
                    float middle = foot + 2.2f * up * MathF.Sin(4 * up + foot);
                    // Widens quickly from about 0.45 of the half width, is full at a tenth of the
                    // height and then narrows to the tip.
                    float wide = half * MathF.Min(MathF.Sqrt(up * 8 + 0.2f), 1) * MathF.Pow(1 - up, 0.7f);
                    // The hottest tongue wins, so they melt together where they overlap. On the
                    // middle line at the foot heat nears 1.15, times 8 is 9, capped to the last
                    // ember; a heat of 0.3 gives index 2.
                    heat = MathF.Max(heat, (1 - MathF.Abs(x + 0.5f - middle) / wide) * (1.15f - up));
                }
                if (heat > 0) flame[x, y] = embers[Math.Min((int)(heat * 8), embers.Length - 1)];
            }
        return flame;
    }

    private static void Apothecary(Picture picture)
    {
        // Painted before the house, so that the roof hides the foot of the chimney.
        picture.Chimney(22, 10, 20);
        picture.House(44, Foot, 56, 32, 30, violet, 9);
        picture.Door(38, Foot, 20);
        picture.Pane(22, Foot - 26);
        picture.Pane(58, Foot - 26);
        picture.Lay(Potions.Draw("large", "speed"), 73, Foot - 18);
        picture.Lay(Potions.Draw("small", "hp"), 4, Foot - 15);
    }

    private static void Merchant(Picture picture)
    {
        picture.Chimney(62, 12, 18);
        picture.House(46, Foot, 62, 34, 26, Palette.Red, 3);
        picture.Door(20, Foot, 19);
        picture.Pane(58, Foot - 27);
        // Eight strips of awning in turn gold and cream, each five wide. The last row is only
        // three wide and rounds the strip's lower edge.
        for (int i = 0; i < 8; i++)
        {
            uint[] cloth = i % 2 == 0 ? gold : [.. Palette.Cream, Palette.Text];
            picture.Fill(35 + i * 5, Foot - 33, 5, 7, cloth[2]);
            picture.Row(35 + i * 5, Foot - 33, 5, cloth[4]);
            picture.Column(35 + i * 5, Foot - 33, 7, cloth[3]);
            picture.Row(36 + i * 5, Foot - 26, 3, cloth[1]);
        }
        picture.Crate(54, Foot);
        picture.Crate(66, Foot);
        picture.Fill(78, Foot - 42, 11, 2, wood[1]);
        picture.Fill(79, Foot - 40, 11, 11, wood[1]);
        picture.Fill(80, Foot - 39, 9, 9, wood[3]);
        picture.Lay(SignArt.Sign("gold_small"), 81, Foot - 38);
    }

    /// <summary>A round tower with a slit in its dome and something growing in the tank beside it.</summary>
    private static void SecretLab(Picture picture)
    {
        var dome = new Picture(52, 46);
        dome.Ball(26, 26, 25, 24, [Palette.Blue[0], Palette.Blue[1], Palette.Blue[1], Palette.Blue[2], Palette.Blue[3]]);
        dome.Fill(28, 3, 9, 24, Palette.Ink[1]);
        dome.Fill(30, 6, 5, 20, Palette.Ink[2]);
        // Only the upper half of the ball is used. It ends at row 34, the stones begin at 35, and
        // the ledge painted next hides the seam.
        picture.Put(dome.Cut(0, 0, 52, 27), 10, 8);
        // The telescope climbs one row for each column and thickens from 6 to 8 for its last four.
        // There it begins above the picture, at i = 16 in row -3, so this relies on Column and Dot
        // accepting such rows.
        for (int i = 0; i < 17; i++)
        {
            int wide = i > 12 ? 8 : 6;
            picture.Column(38 + i, 17 - i - wide / 2, wide, steel[2]);
            picture.Dot(38 + i, 17 - i - wide / 2, steel[4]);
            picture.Dot(38 + i, 16 - i + wide / 2, steel[1]);
        }
        picture.Stones(12, 35, 48, Foot - 35, seed: 6);
        picture.Fill(9, 33, 54, 4, steel[3]);
        picture.Row(9, 33, 54, steel[4]);
        picture.Row(9, 37, 54, steel[0]);
        picture.Door(18, Foot, 22);
        picture.Pane(40, Foot - 28);

        // copper pipe and tank
        picture.Fill(58, 44, 20, 4, wood[2]);
        picture.Row(58, 44, 20, wood[4]);
        picture.Fill(66, 48, 22, Foot - 48, green[2]);
        picture.Column(68, 50, Foot - 52, green[4]);
        picture.Fill(82, 50, 4, Foot - 52, green[1]);
        // Lids last, two pixels wider than the tank on both sides, over the ends of liquid and
        // pipe.
        foreach (int y in (int[])[45, Foot - 5])
        {
            picture.Fill(64, y, 26, 5, steel[2]);
            picture.Row(64, y, 26, steel[4]);
            picture.Row(64, y + 4, 26, steel[1]);
        }
        picture.Grid(72, 55, "..kk../.kkkk./kYkkYk/kkkkkk/.kkkk./..kk../.k..k.");
        picture.Grid(70, 52, "D......./......D./......../......../......../......../D......./.......D");
    }

    /// <summary>A crooked brick oven under a pointed hat of copper; whatever boils in it comes out of the pipes green.</summary>
    private static void Alchemist(Picture picture)
    {
        for (int y = 0; y < 30; y++)
        {
            // Whole-number division moves the hat in steps: its tip stands 6 pixels to the right,
            // and from y = 26 on it is straight.
            int half = 3 + y, lean = (30 - y) / 5;
            for (int x = -half; x <= half; x++)
                picture[42 + x + lean, 8 + y] = Palette.Wood.At((x < -half / 3 ? 4 : x < half / 3 ? 3 : 2) - (y % 6 == 5 ? 1 : 0) - ((x + 60) % 9 == 0 ? 1 : 0));
        }
        var body = new Picture(64, 56);
        body.Ball(32, 30, 31, 27, [Palette.Plum[0], Palette.Plum[1], Palette.Plum[2], Palette.Plum[2], Palette.Plum[3]]);
        // Joints lie on every sixth row and every tenth column, shifted by five in every other
        // course: at x = 0, 10, 20 in row 13, at 5, 15, 25 in row 19. Only filled pixels are
        // touched, which keeps the ball's shape.
        for (int y = 12; y < 52; y++)
            for (int x = 0; x < 64; x++)
                if (body.Full(x, y) && (y % 6 == 0 || (x + y / 6 % 2 * 5) % 10 == 0)) body[x, y] = Palette.Plum[1];
        picture.Lay(body.Cut(0, 11, 64, 41), 10, Foot - 41);
        // The copper band covers the place where the hat, down to row 37, overlaps the oven that
        // starts at row 35.
        picture.Row(8, Foot - 39, 68, wood[4]);
        picture.Row(8, Foot - 38, 68, wood[3]);
        picture.Row(8, Foot - 37, 68, wood[1]);
        picture.Door(18, Foot, 21);

        // the fire hole
        picture.Stepped(44, Foot - 22, 20, 18, steel[1], 3, 1);
        picture.Stepped(46, Foot - 20, 16, 16, Palette.Ink[1], 3, 1);
        picture.Grid(48, Foot - 14, "....R......./..R.RR..R.../..RRRRRRR.R./.RRYRRYYRRR./.RYYYRYYYRR./RRYHYYYHYYRR/RYYHHYHHHYYR/RYHHHHHHHYYR/PPPPPPPPPPPP/.PPPPPPPPPP.");

        // the pipe
        picture.Fill(70, Foot - 30, 14, 5, wood[3]);
        picture.Row(70, Foot - 30, 14, wood[5]);
        picture.Fill(79, Foot - 54, 5, 28, wood[3]);
        picture.Column(79, Foot - 54, 28, wood[5]);
        picture.Fill(77, Foot - 56, 9, 3, wood[4]);
        // Three puffs, smaller the higher they have risen.
        picture.Ball(82, Foot - 61, 5, 4, green, 0.1f);
        picture.Ball(78, Foot - 67, 3.5f, 3, green, 0.15f);
        picture.Ball(84, Foot - 71, 2.5f, 2.5f, green, 0.2f);
    }
}
