/*
 * Paints a tree on a canvas of 150 by 280: first the trunk, then a crown of leaf clumps over its
 * upper end. The seed sets the shape, so the same arguments are meant to give the same tree. Trunk
 * shades the bark pixel by pixel, with Knots adding its marks to the light, and crownBottom ties
 * trunk, shadow and leaves together.
 */
using static System.MathF;

namespace Assets;

/// <summary>The great trees beside the path: flaring roots, knotty bark, a crown of many clumps that frames the view.</summary>
public static class LeafyTree
{
    // The two trees by which the forest is known, in paintings too.
    public static Painting LowCrowned(Landscape land) => Paint(land, seed: 21, trunkWidth: 17, crownBottom: 172);
    public static Painting HighCrowned(Landscape land) => Paint(land, seed: 57, trunkWidth: 19, crownBottom: 160);

    public static Painting Paint(Landscape land, int seed, int trunkWidth, int crownBottom)
    {
        var tree = new Painting(150, 280);
        Trunk(tree, land, seed, trunkWidth, crownBottom);

        const int clumps = 34;
        var crown = new Foliage();
        float middleY = crownBottom * .52f, radiusX = tree.Width * .5f - 24, radiusY = crownBottom * .5f - 12;
        for (int k = 0; k < clumps; k++)
        {
            // Smaller ones at the rim break the outline.
            float angle = k * Foliage.GoldenAngle + seed, reach = Sqrt((k + .5f) / clumps);
            // The root in reach spreads the clumps evenly over the area. It passes .8 from k = 22
            // on, so the outer twelve are smaller.
            float radius = 17 + Grain.Chance(k, 3, seed + 9) * 8 - (reach > .8f ? 3 : 0);
            crown.Clump(tree.Width / 2f + Cos(angle) * reach * radiusX * (1 + .12f * Sin(k * 1.7f)), middleY + Sin(angle) * reach * radiusY,
                radius, (Grain.Chance(k, 4, seed + 9) - .5f) * .10f);
        }
        crown.PaintCrown(tree, land.Leaf, 4.6f, 3.1f, seed + 13, crownBottom * .15f, crownBottom + 40);
        return tree;
    }

    private static void Trunk(Painting tree, Landscape land, int seed, int width, int crownBottom)
    {
        // The trunk begins 40 rows above the crown's lower end, so that no gap shows between the
        // leaves.
        for (int y = Math.Max(0, crownBottom - 40); y < tree.Height; y++)
        {
            float fromGround = tree.Height - 1 - y, flare = Max(0, 12 - fromGround);
            // The roots widen with the square of flare: 6.6 pixels a side on the lowest row, 1.65
            // six rows up, none from twelve rows up.
            float half = width / 2f + flare * .55f * flare / 12f + (Grain.Smooth(y / 9f, 1, 0, seed) - .5f) * 2.4f;
            float lean = Sin(y * .025f + seed) * 3, middle = tree.Width / 2f + lean;
            for (int x = (int)(middle - half); x <= middle + half; x++)
            {
                float across = (x - middle) / half;
                // Gaps open only in the lowest rows, and get rarer upwards. The middle stays
                // solid, so the trunk keeps its footing.
                bool betweenRoots = Grain.Smooth(x / 4f, 2, 0, seed + 2) * 6 < 3.4f - fromGround && Abs(across) > .35f;
                if (fromGround < 4 && betweenRoots) continue;

                float light = .50f - across * .30f - Max(0, across - .3f) * .28f + (Grain.Cluster(x - lean, y, 3, 13, 0, seed + 5).Luck - .5f) * .36f;
                if (across < -.84f) light -= .20f;
                // The crown's shadow: full down to crownBottom - 10, then fading to nothing at
                // crownBottom + 34.
                light -= Math.Clamp((crownBottom + 34 - y) / 44f, 0, 1) * .34f;
                tree[x, y] = land.Bark.At((int)((light + Knots(x, y, middle, half, crownBottom, seed)) * land.Bark.Length));
            }
        }
        tree.Moss(land.Grass, .6f, 18, tree.Height - 1);
    }

    /// <summary>
    /// Returns what to add to the light: -.4 in the core of a knot, .14 on the ring around it. The
    /// unequal weights make the knots taller than wide.
    /// </summary>
    private static float Knots(int x, int y, float middle, float half, int crownBottom, int seed)
    {
        float shade = 0;
        for (int k = 0; k < 3; k++)
        {
            float right = x - middle - (Grain.Chance(k, 7, seed) - .6f) * half, down = y - crownBottom - 28 - k * 24 - Grain.Chance(k, 8, seed) * 10;
            float distance = Sqrt(right * right * 1.6f + down * down * .5f);
            shade += distance < 1.6f ? -.4f : distance < 3 ? .14f : 0;
        }
        return shade;
    }
}
