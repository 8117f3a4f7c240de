/*
 * Paints two rows of seamless rock tiles, a ledge with glowing cracks and a low wall with a lit
 * rim. The kind changes only the inner part of a tile: Front fades its own shape out towards the
 * ends, and Boulders uses one fixed seed next to the seam. Wall needs Boulders first, since rim,
 * contact shadow and skulls are drawn onto its finished outline.
 */
using static System.MathF;

namespace Assets;

/// <summary>Rocks before and behind the monsters. All kinds of a row end alike, so that any may follow any.</summary>
public static class UnderworldBoulders
{
    private const int Ground = 50;
    /// <summary>
    /// The bone shades are mixed with rock, so rock has to be initialised before them.
    /// </summary>
    private static readonly uint[] rock = UnderworldColours.Rock, lava = UnderworldColours.Lava, dullBone = UnderworldColours.Bone.Towards(rock[3], .68f);

    /// <summary>The ledge in front, with cracks full of lava.</summary>
    public static Painting Front(int kind)
    {
        var tile = Painting.Seamless(128, 62);
        int period = tile.Period;
        tile.Clusters(9, 8, 3, (x, y, luck) =>
        {
            // Within 14 columns of either end the kind has no say in the outline. From there its
            // share grows over another 14: at 21 from the end it is (21 - 14) / 14 = .5.
            float fromEnd = Min(x, period - x), ownShape = fromEnd > 14 ? Grain.Smooth(x / 11f, kind, 0, 7) * 14 * Min(1, (fromEnd - 14) / 14) : 0;
            float below = y - (14 + Grain.Loop(x, period, 4, 0, 1) * 6 - ownShape + (luck - .5f) * 6);
            if (below < 0) return 0;
            // Near the ends the patch is fixed at .5, between both thresholds, so neighbouring
            // tiles meet in plain rock.
            float patch = fromEnd > 12 ? Grain.Smooth(x / 12f, y / 10f + kind * 3, 0, 9) : .5f;
            return below < 3.5f ? rock[3] : below < 9 ? rock[2] : patch > .58f ? rock.Between(1, 2, .5f) : patch < .32f ? rock.Between(0, 1, .5f) : rock[1];
        });
        // With noise from 0 to 1 the edge lies no lower than 14 + 6 + 3 = 23, so cracks from row
        // 28 down stay within rock.
        for (int y = 28; y < tile.Height; y++)
            for (int x = 12; x < period - 12; x++)
            {
                // Must use the same cell size and seed as the clusters above. A pixel whose luck
                // differs from its right or lower neighbour then lies on a border between two
                // blocks, and only such borders glow.
                float Rock(int right, int down) => Grain.Cluster(x + right, y + down, 9, 8, period, 3).Luck;
                float glow = Grain.Loop(x, period, 7, y / 13f + kind * 4, 5);
                if (glow > .56f && (Rock(0, 0) != Rock(1, 0) || Rock(0, 0) != Rock(0, 1))) tile[x, y] = lava[glow > .74f ? 3 : glow > .64f ? 2 : 1];
            }
        return tile.Close();
    }

    /// <summary>The low wall behind, with a rim lit by the fire beyond it.</summary>
    public static Painting Wall(int kind)
    {
        var tile = Painting.Seamless(96, 64);
        Boulders(tile, kind);
        uint edge = Palette.Mix(rock[5], lava[3], .45f), belowEdge = Palette.Mix(rock[4], lava[2], .30f);
        for (int x = 0; x < tile.Period; x++)
        {
            // The search ends because Boulders has filled every column from row 19 to the ground.
            int top = 0;
            while (!tile.Filled(x, top)) top++;
            if (top < 24) (tile[x, top], tile[x, top + 1]) = (edge, belowEdge);
            // The chance ignores the kind, so this dark foot is the same for all kinds and matches
            // at the seam.
            tile.Column(x, Ground - 1, Grain.Chance(x / 5, 1) < .5f ? 2 : 1, rock[0]);
        }
        // Small and dull: each comes up every third time.
        if (kind == 2)
        {
            tile.Stamp(40, 28, "..22222../.2333332./233333332/230032003/230032003/.3332333./..23232..", dullBone);
            tile.Stamp(54, 33, ".2222./233332/200302/.33321/.2121.", dullBone);
        }
        if (kind == 3) HornedSkull(tile);
        return tile.Close();
    }

    private static void Boulders(Painting tile, int kind)
    {
        var boulders = new Form();
        for (int k = 0; k < 8; k++)
        {
            // Boulders 0, 1 and 7 look alike in every kind. At most 17 wide from its centre,
            // boulder 6 at column 72 reaches 89, so a kind's own shapes stay off the seam.
            int seed = k is < 2 or 7 ? 0 : kind;
            // In kind 3 the boulder at column 48 stands 6 higher, behind the place where
            // HornedSkull draws.
            float radius = 12.5f + Grain.Chance(k, 1, seed) * 4.5f, raised = kind == 3 && k == 4 ? 6 : 0;
            boulders.Ball(k * tile.Period / 8f, Ground - 15 - Grain.Chance(k, 2, seed) * 9 - raised, radius, radius * 1.15f, (Grain.Chance(k, 3, seed) - .5f) * .10f, Grain.Chance(k, 4, seed) * 3);
            boulders.Ball((k + .5f) * tile.Period / 8f, Ground - 4, 10, 9, -.04f, 9);
        }
        boulders.Paint(tile, rock, 8, 6.5f, 11, .37f, .34f, .12f, (_, y) => -.13f * Math.Clamp((y - 24) / 22f, 0, 1));
        for (int x = 0; x < tile.Period; x++)
        {
            // Closes the gaps between boulders so that no column is open, then clears everything
            // under the ground row.
            for (int y = 19; y < Ground; y++)
                if (!tile.Filled(x, y)) tile[x, y] = rock[1];
            for (int y = Ground; y < tile.Height; y++) tile[x, y] = 0;
        }
    }

    private static void HornedSkull(Painting tile)
    {
        // The horns go first so that the skull covers their roots at columns 45 and 55.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            new Form().Curve((50 + side * 5, 36, 2.8f), (50 + side * 11, 35, 2.4f), (50 + side * 14, 30, 1.7f), (50 + side * 13, 25, .9f)).PaintSmooth(tile, dullBone[..4], .44f, .4f);
        new Form().Ball(50, 36, 6.5f, 5.5f).Ball(50, 42, 4, 5.5f, 0, 3).PaintSmooth(tile, dullBone[..4], .46f);
        tile.Fill(46, 36, 3, 2, rock[0]);
        tile.Fill(52, 36, 3, 2, rock[0]);
    }
}
