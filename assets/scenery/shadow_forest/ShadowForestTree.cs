/*
 * Paints the forest's trees, near and far, with the same two helpers. Trunk paints straight into
 * the picture, whereas Crown returns a Foliage that the caller then paints over the trunk. Both
 * measure in shares of the picture's size, so one shape serves 150 by 280 pixels as well as 66 by
 * 104.
 */
using static System.MathF;

namespace Assets;

/// <summary>A winding trunk with leaves that hang from the crown like cloth.</summary>
public static class ShadowForestTree
{
    private const int Clumps = 30;

    public static Painting Near(Landscape land, int kind)
    {
        var tree = new Painting(150, 280);
        Trunk(tree, land.Bark, kind * 7, 13 + kind * 2, (3, 9), .26f);
        Crown(tree, kind * 7, 20).PaintCrown(tree, land.Leaf, 4.2f, 3.6f, kind * 7 + 13, tree.Height * .08f, tree.Height * .66f);
        tree.Moss(land.Grass, .85f, 16, tree.Height - 1);
        return tree;
    }

    public static Painting Far(Landscape land)
    {
        var tree = new Painting(66, 104);
        Trunk(tree, land.Middle.Towards(land.Haze, .2f), 5, 5, (2.4f, 3), .1f);
        Crown(tree, 5, 9).Paint(tree, land.Middle.Towards(land.Haze, .22f), 4.2f, 3.6f, 18, tree.Height * .08f, tree.Height * .66f);
        // The small tree goes 68 rows down, and 68 + 104 = 172 puts its foot on the bottom edge.
        return new Painting(66, 172).Lay(tree, 0, 68);
    }

    private static void Trunk(Painting tree, uint[] bark, int seed, float width, (float Width, float Height) cluster, float grain)
    {
        float middle = tree.Width / 2f, height = tree.Height, sway = tree.Width * .07f;
        // The curve swings to both sides of the middle and starts below the picture, so its lower
        // end is cut off by the edge; the two limbs are roots. The function at the end darkens the
        // trunk beneath the crown, from nothing at 66% of the height to the full -.26 at 46% and
        // above.
        new Form()
            .Curve((middle - sway * .6f, height + 2, width * .85f), (middle - sway * .2f, height - width * .9f, width * .5f),
                (middle + sway, height * .80f, width * .46f), (middle - sway, height * .62f, width * .42f),
                (middle + sway * .8f, height * .44f, width * .38f), (middle, height * .2f, width * .3f))
            .Limb((middle - sway * .3f, height - 3, width * .4f), (middle - width * 1.1f, height + 1, width * .2f))
            .Limb((middle, height - 3, width * .4f), (middle + width, height + 1, width * .2f))
            .Paint(tree, bark, cluster.Width, cluster.Height, seed, .44f, .42f, grain,
                (_, y) => -.26f * Math.Clamp((height * .66f - y) / (height * .2f), 0, 1));
    }

    private static Foliage Crown(Painting tree, int seed, float radius)
    {
        float middle = tree.Width / 2f, half = tree.Width * .5f, radiusY = tree.Height * .25f, middleY = tree.Height * .30f;
        var crown = new Foliage();
        for (int k = 0; k < Clumps; k++)
        {
            // Turning by the golden angle and taking the root for the reach spreads the clumps
            // evenly over the ellipse. Without the root they would crowd in the middle.
            float angle = k * Foliage.GoldenAngle + seed, reach = Sqrt((k + .5f) / Clumps);
            crown.Clump(middle + Cos(angle) * reach * (half - radius * 1.15f), middleY + Sin(angle) * reach * (radiusY - radius * .5f),
                radius * (.78f + .4f * Grain.Chance(k, 3, seed)), (Grain.Chance(k, 4, seed) - .5f) * .1f);
        }
        int strands = tree.Width / 9;
        for (int k = 0; k < strands; k++)
        {
            float x = (k + .5f) * tree.Width / strands, across = (x - middle) / half;
            // Of the near tree's 16 strands the outermost on each side lies at .94 and is dropped.
            if (Abs(across) > .86f) continue;
            float length = radiusY * (.45f + .75f * Grain.Chance(k, 8, seed)) * (1 - across * across * .5f);
            // Adding 2 keeps leaves - 1 above zero and the gaps under 3 pixels: a length of 60
            // gives 22 leaves, 2.86 apart.
            int leaves = (int)(length / 3) + 2;
            for (int j = 0; j < leaves; j++)
            {
                float down = j / (leaves - 1f);
                // A strand starts inside the crown, so it hangs on to it, and thins downwards:
                // with a radius of 20 from 9.4 to 4.6.
                crown.Clump(x + Sin(down * 4 + k) * 1.5f, middleY + radiusY * .4f + length * down, radius * .40f * (1 - down * .60f) + 1.4f, -.05f);
            }
        }
        return crown;
    }
}
