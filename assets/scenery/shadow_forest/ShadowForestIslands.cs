/*
 * Paints floating islands on a seamless tile from a fixed table. For each island Paint draws the
 * hanging rock, then the meadow over its top, then trees if it is large enough; each step covers
 * part of the one before, so the order matters. All of them take the island's Y as the line where
 * rock and grass meet.
 */
using static System.MathF;

namespace Assets;

/// <summary>Islands that hang in the sky where other worlds have mountains: flat tops, ragged rock below.</summary>
public static class ShadowForestIslands
{
    /// <summary>
    /// X is the middle, Half is half the width, and Depth sets the scale for the length of the rock
    /// below Y.
    /// </summary>
    private readonly record struct Island(float X, float Y, float Half, float Depth);

    private static readonly Island[] islands =
    [
        new(58, 56, 27, 38), new(188, 40, 22, 34), new(284, 66, 31, 42), new(122, 76, 12, 17), new(350, 44, 18, 27), new(236, 88, 10, 13), new(20, 92, 9, 12),
    ];

    public static Painting Paint(Landscape land)
    {
        var tile = Painting.Seamless(384, 250);
        uint[] rock = land.Mountain.Towards(land.Sky[4], .10f), grass = land.Middle.Towards(land.Sky[4], .42f);
        for (int k = 0; k < islands.Length; k++)
        {
            Rock(tile, islands[k], rock, k + 1);
            Meadow(tile, islands[k], grass, k + 1);
            // Three islands are wide enough, with halves of 27, 22 and 31.
            if (islands[k].Half > 20) Trees(tile, islands[k], grass);
        }
        return tile.Close();
    }

    private static void Rock(Painting tile, Island island, uint[] rock, int seed)
    {
        for (int x = (int)-island.Half; x <= island.Half; x++)
        {
            float across = x / island.Half, spur = Grain.Smooth((x + island.Half) / 6f, seed, 0, 5);
            // The rock is 2 long at the rims and longest towards the middle, where the noise pulls
            // out spurs. With a depth of 38 and a spur of 0 the middle is 38 * .55 + 2 = 22.9
            // long.
            float length = island.Depth * (1 - Abs(across)) * (.55f + .75f * spur) + 2;
            for (int y = 0; y < length; y++)
            {
                float away = across + y / island.Depth * .5f;
                int step = away < -.25f ? 3 : away < .25f ? 2 : away < .6f ? 1 : 0;
                // The step can fall to -1 here, so the shade is taken through At; a plain index
                // would throw.
                if (Grain.Cluster(island.X + x, island.Y + y, 5, 9, tile.Period, 7).Luck < .2f) step--;
                tile[(int)island.X + x, (int)island.Y + y] = rock.At(y < 2 ? step + 1 : step);
            }
        }
    }

    private static void Meadow(Painting tile, Island island, uint[] grass, int seed)
    {
        for (int x = (int)-island.Half; x <= island.Half; x++)
        {
            float across = x / island.Half;
            int thickness = (int)(2 + (1 - across * across) * (3 + island.Half * .06f) + Grain.Smooth((x + island.Half) / 4f, seed, 0, 9) * 4);
            // The two rows beyond the thickness fall on Y and Y + 1, where they lay a dark edge
            // over the top of the rock.
            for (int y = 0; y < thickness + 2; y++)
                tile[(int)island.X + x, (int)island.Y - thickness + y] = grass[y == 0 ? 4 : y < thickness * .5f ? 3 : y < thickness ? 2 : 1];
        }
    }

    private static void Trees(Painting tile, Island island, uint[] leaf)
    {
        for (int k = 0; k < 3; k++)
        {
            // The trees stand at -.5, -.05 and .4 of the half width, and the middle crown is 3
            // higher.
            float x = island.X - island.Half * .5f + k * island.Half * .45f;
            new Form().Ball(x, island.Y - 13 - k % 2 * 3, 5.5f, 6.5f).Limb((x, island.Y - 8, 1.1f), (x, island.Y, 1.3f)).Paint(tile, leaf, 2.6f, 2.4f, k, .5f, .4f, .1f);
        }
    }
}
