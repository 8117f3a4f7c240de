/*
 * Paints the ground as a seamless tile in layers: first grass and path, then tufts, flowers,
 * blades over the path's borders, and pebbles. Paint makes one Meadow for the job, and its methods
 * draw on the same ground. Edge gives them the same two wavy borders, so what is added later fits
 * the path. OverhangingBlades recognises the path by its colours, and therefore has to run after
 * GrassAndPath.
 */
using Engine;

namespace Assets;

/// <summary>The ground of a wood: a trodden path between grass, where the monsters walk.</summary>
public sealed class Meadow
{
    /// <summary>
    /// UpperEdge and LowerEdge are seeds and not rows. They also tell Edge which border is wanted,
    /// and as it uses seed + 1 too, they must lie at least two apart.
    /// </summary>
    private const int Period = 256, UpperEdge = 60, LowerEdge = 64;

    // 1: lit blades, 0: their shaded feet.
    private static readonly string[] tufts = ["..1..1/1.01.0/010.10/.0000.", "1..1/01.0/.000", ".1./10./001", "1...1/.1.10./.1000.", "..1/.10/00."];
    private static readonly uint[] petals = Palette.Ramp("fff3dc ffd85e f79a97 c7b5f0");
    private static readonly uint pollen = Picture.Pixel(0xe79a2b);

    private readonly Painting ground;
    private readonly uint[] grass, path;
    private readonly int pathTop, pathBottom;

    private Meadow(Landscape land, int height, int pathTop, int pathBottom)
    {
        (ground, grass, path, this.pathTop, this.pathBottom) = (Painting.Seamless(Period, height), land.Grass, land.Path, pathTop, pathBottom);
    }

    public static Painting Paint(Landscape land, int height, int pathTop = 22, int pathBottom = 44)
    {
        var meadow = new Meadow(land, height, pathTop, pathBottom);
        meadow.GrassAndPath();
        meadow.Tufts();
        meadow.Flowers();
        meadow.OverhangingBlades();
        meadow.Pebbles();
        return meadow.ground.Close();
    }

    private float Edge(int x, int seed) =>
        (seed == UpperEdge ? pathTop : pathBottom) + (Grain.Loop(x, Period, 13, 0, seed) - .5f) * 7 + (Grain.Loop(x, Period, 40, 0, seed + 1) - .5f) * 3;

    private void GrassAndPath()
    {
        for (int y = 0; y < ground.Height; y++)
            for (int x = 0; x < Period; x++)
            {
                var at = Grain.Cluster(x, y, 3.2f, 5.5f, Period, 41);
                // A cluster's centre may lie beyond the tile, so it is wrapped: -3 becomes 253.
                // Deciding by the centre gives a whole cluster one material and keeps the borders
                // ragged.
                float column = (at.X % Period + Period) % Period, upper = Edge((int)column, UpperEdge), lower = Edge((int)column, LowerEdge);
                if (at.Y > upper && at.Y < lower)
                {
                    ground[x, y] = path[PathStep(x, y, at.Y - upper, lower - at.Y)];
                    continue;
                }
                float patch = Grain.Smooth(column / 32f, at.Y / 9f, Period / 32, 43);
                // Above the path the shade falls from 3.55 to 3.05, below it by one step every 20
                // rows. The limit of 4 leaves grass[5] to the far tufts.
                float depth = at.Y <= upper ? 3.55f - .5f * at.Y / pathTop : 3 - (at.Y - lower) / 20f;
                ground[x, y] = grass[Math.Clamp((int)(depth + (patch - .5f) * 2.1f + (at.Luck - .5f) * .5f), 0, 4)];
            }
    }

    /// <summary>
    /// The order of the tests matters: the dark strip under the upper border wins over everything,
    /// and well-worn spots win over the lower border.
    /// </summary>
    private static int PathStep(int x, int y, float fromUpper, float fromLower)
    {
        if (fromUpper < 2.2f) return 0;
        var at = Grain.Cluster(x, y, 7, 3, Period, 47);
        float worn = Grain.Smooth((at.X % Period + Period) % Period / 16f, at.Y / 4f, Period / 16, 48);
        return worn > .82f ? 4 : fromLower < 2.2f ? 1 : worn > .66f ? 3 : 2;
    }

    private void Tufts()
    {
        for (int row = 0; row <= ground.Height / 8; row++)
            for (int column = 0; column < Period / 16; column++)
            {
                if (Grain.Chance(column, row, 81) < .42f) continue;
                int x = (int)(column * 16 + Grain.Chance(column, row, 82) * 14), y = (int)(row * 8 + Grain.Chance(column, row, 83) * 6);
                // Leaves out tufts that would stand on the path. The 4 is the height of the
                // tallest tuft, whose foot must not cross the upper border.
                if (y + 4 > Edge(x % Period, UpperEdge) && y < Edge(x % Period, LowerEdge) - 2) continue;
                bool near = y > pathBottom;
                uint blade = near ? Grain.Chance(column, row, 85) < .3f ? grass[4] : grass[3] : grass[5];
                ground.Stamp(x, y, tufts[Grain.Hash(column, row, 84) % 5], [near ? grass[1] : grass[2], blade]);
            }
    }

    private void Flowers()
    {
        for (int k = 0; k < Period / 11; k++)
        {
            int x = (int)(Grain.Chance(k, 1, 201) * Period);
            // Flowers grow in two bands. The upper one is fixed near row 14 and doesn't follow
            // pathTop; the lower one starts three rows below pathBottom.
            int y = (int)(Grain.Chance(k, 3, 201) < .55f ? 14 + Grain.Chance(k, 2, 201) * 5 : pathBottom + 3 + Grain.Chance(k, 2, 201) * 26);
            uint petal = petals[Grain.Hash(k, 4, 201) % 4];
            ground.Stamp(x - 1, y - 1, ".2./232/.1./.0.", [grass[1], Palette.Mix(petal, grass[1], .25f), petal, pollen]);
        }
    }

    private void OverhangingBlades()
    {
        for (int x = 0; x < Period; x++)
        {
            // Halving x gives neighbouring columns the same length, so blades are mostly two
            // pixels wide. Length 0 paints nothing.
            int upper = (int)Edge(x, UpperEdge), length = (int)(Grain.Chance(x / 2, 0, 90) * 4);
            for (int i = 0; i < length; i++)
                if (ground[x, upper + i] == path[0] || ground[x, upper + i] == path[1]) ground[x, upper + i] = grass[i == length - 1 ? 1 : 2];
            int lower = (int)Edge(x, LowerEdge);
            length = (int)(Grain.Chance(x / 2, 1, 90) * 5);
            for (int i = 0; i < length; i++) ground[x, lower - i] = grass[i == length - 1 ? 4 : 3];
        }
    }

    private void Pebbles()
    {
        for (int k = 0; k < 9; k++)
        {
            // Keeps the pebbles clear of the wavy borders: with the default path from 22 to 44
            // they begin on rows 28 to 38.
            int x = (int)(Grain.Chance(k, 5, 95) * Period), y = (int)(pathTop + 6 + Grain.Chance(k, 6, 95) * (pathBottom - pathTop - 11));
            int width = 2 + (int)(Grain.Chance(k, 7, 95) * 2);
            ground.Row(x, y, width, path[4]);
            ground.Row(x, y + 1, width, path[1]);
        }
    }
}
