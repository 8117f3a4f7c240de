/*
 * Paints a whole room while it is being constructed and leaves it in Painting, where callers add
 * their own centrepiece. The constructor goes from the wall to the pillar over the seam, the
 * boards, the ground and the torches, and closes the tile last. Wall colours its bricks through
 * Light, which reads the same torch columns that Torch later draws at.
 */
using Engine;

namespace Assets;

/// <summary>
/// A room high up: cool stone, a wainscot behind the monsters, a red runner under their feet. Nothing else draws the floor.
/// </summary>
public sealed class TowerRoom
{
    public const int Middle = 125;

    /// <summary>
    /// Wainscot and Floor are rows: wall 0 to 246, boards 247 to 285, ground from 286 down. The
    /// tile's 250 columns hold ten bricks of 25, so courses join across the seam.
    /// </summary>
    private const int Wainscot = 247, Floor = 286, Course = 13, BrickWidth = 25;
    private static readonly uint[] stone = TowerColours.Stone, wood = TowerColours.Wood, runner = TowerColours.Runner;
    private static readonly uint torchlight = Picture.Pixel(0xd8925a), goldThread = Picture.Pixel(0xd79a45), goldShade = Picture.Pixel(0xb87a36), goldDark = Picture.Pixel(0xa8692f);

    private readonly int[] torches;

    /// <summary>The torches are given by their left edges.</summary>
    public TowerRoom(int seed, params int[] torches)
    {
        // Has to be set before Wall runs, because Light loops over it.
        this.torches = torches;
        Painting = Painting.Seamless(250, 386);
        Wall(seed);
        Pillar();
        Boards();
        Ground();
        foreach (int x in torches) Torch(x, 199);
        Painting.Close();
    }

    public Painting Painting { get; }

    private void Wall(int seed)
    {
        for (int y = 0; y < Wainscot; y++)
            for (int x = 0; x < Painting.Period; x++)
            {
                // The top course is -1, and & 1 still gives 1 for it, where % would give -1. Odd
                // courses shift by 12 and wrap: column 245 becomes 257 % 250 = 7, so brick 0 spans
                // columns 238 to 249 and 0 to 12.
                int course = y / Course - 1, odd = course & 1, shifted = (x + odd * 12) % Painting.Period, brick = shifted / BrickWidth;
                float luck = Grain.Chance(brick, course, seed + 5);
                uint colour = luck < .2f ? stone.Between(2, 1, .5f) : luck > .78f ? stone.Between(2, 3, .4f) : stone[2];
                // Torches light whole bricks, in two steps: a transparent disc would show as a ring.
                float light = Light((brick + .5f) * BrickWidth - odd * 12, course * Course + 19);
                if (light > 0) colour = Palette.Mix(colour, torchlight, light);
                bool joint = shifted % BrickWidth == 0 || y % Course == 0;
                // Joints are drawn only where slow noise is below .6, so some bricks run together
                // instead of forming a full grid.
                if (joint && Grain.Smooth(brick / 2f, course * Course / 30f, 5, seed) < .6f) colour = Palette.Mix(colour, stone[1], .8f);
                Painting[x, y] = y < 109 ? Palette.Mix(colour, stone[1], .5f) : colour;
            }
    }

    /// <summary>
    /// Callers pass a brick's centre. The glow is centred on the flame, two columns right of the
    /// torch's left edge, and the factor 1.6 flattens it: 22 pixels sideways but about 17 up or
    /// down. The strongest torch wins rather than the sum, so overlapping glows do not brighten
    /// further. Distance is not wrapped, so a torch near the seam would light only its own side.
    /// </summary>
    private float Light(float x, float y)
    {
        float light = 0;
        foreach (int torch in torches)
        {
            float right = x - torch - 2, down = y - 191, distance = MathF.Sqrt(right * right + down * down * 1.6f);
            light = MathF.Max(light, distance < 22 ? .34f : distance < 38 ? .17f : 0);
        }
        return light;
    }

    // It stands on the joint of two tiles.
    private void Pillar()
    {
        for (int y = 0; y < Wainscot; y++)
        {
            // Joints lower the shade by one and mouldings raise it by one. With base shades 1 to 4
            // the index stays within 0 to 5, just the six shades of the stone ramp.
            int band = (y % 26 == Course ? -1 : 0) + (y is > 237 or > 181 and < 187 ? 1 : 0);
            // Columns -9 to -1 belong to the right end of the tile, so half of the pillar stands
            // at either edge.
            for (int x = -9; x <= 9; x++) Painting[x, y] = stone[(x < -5 ? 4 : x < 2 ? 3 : x < 6 ? 2 : 1) + band];
            if (y < 239) Painting[10, y] = stone[1];
        }
    }

    private void Boards()
    {
        for (int y = Wainscot; y < Floor; y++)
            for (int x = 0; x < Painting.Period; x++)
            {
                int within = x % 50;
                bool panel = within is > 6 and < 49 && y is > Wainscot + 5 and < Floor - 9;
                // The first matching case wins, so the rails at top and bottom run across uprights
                // and panels alike. Next come the upright in columns 0 to 5, the lit edge of the
                // sunk panel at its right and bottom, the dark edge at its left and top, and the
                // panel itself.
                int step = y < Wainscot + 4 ? y == Wainscot ? 4 : 3
                    : y == Wainscot + 4 ? 0
                    : y > Floor - 8 ? y == Floor - 7 ? 3 : 1
                    : within < 6 ? within == 0 ? 3 : within == 5 ? 1 : 2
                    : within == 49 || y == Floor - 9 ? 2
                    : within == 6 || y == Wainscot + 5 ? 0 : 1;
                Painting[x, y] = panel && Grain.Cluster(x, y, 1.7f, 15, Painting.Period, 9).Luck > .86f ? wood.Between(1, 2, .4f) : wood[step];
            }
    }

    private void Ground()
    {
        for (int down = 0; down < Painting.Height - Floor; down++)
            for (int x = 0; x < Painting.Period; x++)
            {
                // Odd courses shift by half a slab. Course 1, rows 8 to 34, lies wholly under the
                // runner.
                int course = down < 8 ? 0 : down < 35 ? 1 : down < 50 ? 2 : down < 70 ? 3 : 4, shifted = (x + course % 2 * 25) % Painting.Period;
                float luck = Grain.Chance(shifted / 50, course, 3);
                uint slab = luck < .3f ? stone.Between(2, 1, .5f) : luck > .75f ? stone.Between(2, 3, .35f) : stone[2];
                if (shifted % 50 == 0 || down is 8 or 50 or 70) slab = stone[1];
                Painting[x, Floor + down] = down < 3 ? stone[0] : down is >= 7 and < 35 ? Runner(x, down) : slab;
            }
    }

    private static uint Runner(int x, int down)
    {
        // Distance from a centre at column 12 of every 25 and row 20, counted along both axes.
        // Exactly 8 draws the outline and below 2 the heart: column 12, row 12 gives 0 + 8. The
        // outline spans rows 12 to 28 and so stays clear of the borders.
        int diamond = Math.Abs(x % 25 - 12) + Math.Abs(down - 20);
        return down switch
        {
            7 or 32 => goldThread,
            8 or 9 => goldShade,
            33 => goldDark,
            34 => runner[0],
            10 => runner[1],
            11 => runner[3],
            _ => runner[diamond is 8 or < 2 ? 1 : 2],
        };
    }

    private void Torch(int x, int y)
    {
        Painting.Fill(x, y, 5, 3, wood[4]);
        Painting.Fill(x + 1, y + 3, 3, 11, wood[2]);
        Painting.Column(x + 1, y + 3, 11, wood[4]);
        Painting.Fill(x - 1, y + 6, 7, 2, stone[1]);
        // The flame is nine rows high and starts at y - 9, so it ends right above the cup.
        Painting.Stamp(x - 2, y - 9, "....3..../...33..../...343.../..3443.../..34443../.3445443./.3455543./.2455542./..24442..", [.. Palette.Gold, Picture.Pixel(0xfff8d8)]);
    }
}
