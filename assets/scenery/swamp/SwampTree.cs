/*
 * Paints the near cypress in one picture, from back to front: arms, trunk with its hollow, hanging
 * crown, and moss at the foot. The side, 1 or -1, mirrors the arms and the bends of the trunk, so
 * the kinds lean different ways. Crown builds the foliage and leaves the painting to Paint.
 * Heights are counted up from the foot as Height minus a distance.
 */
using static System.MathF;

namespace Assets;

/// <summary>A near cypress with a hollow, and moss that hangs down into the view.</summary>
public static class SwampTree
{
    private const int Width = 150, Height = 240, Clumps = 34;
    private static readonly Landscape land = SwampColours.Land;

    public static Painting Paint(int kind)
    {
        var tree = new Painting(Width, Height);
        float middle = Width / 2f;
        int side = kind == 1 ? 1 : -1;
        Arms(tree, middle, side, kind);
        Trunk(tree, middle, side, kind);
        Crown(middle, kind).PaintCrown(tree, land.Leaf[..6], 3.4f, 5.2f, kind + 5, Height - 230, Height - 50);
        tree.Moss(land.Grass, .5f, 20, Height - 1);
        return tree;
    }

    // Thin things want small clusters, or they fall apart; so the arms are painted apart from the trunk.
    private static void Arms(Painting tree, float middle, int side, int seed) => new Form()
        .Curve(0, -2, (middle + side * 3, Height - 100, 4.6f), (middle + side * 17, Height - 113, 3.4f), (middle + side * 21, Height - 126, 2.4f), (middle + side * 30, Height - 138, 1.8f))
        .Limb((middle - side * 3, Height - 86, 3), (middle - side * 11, Height - 93, 2))
        .Curve(0, -2, (middle - side * 2, Height - 130, 5), (middle - side * 22, Height - 150, 3.4f), (middle - side * 44, Height - 160, 2.2f))
        .Paint(tree, land.Bark, 3, 4, seed + 9, .38f, .4f, .14f);

    private static void Trunk(Painting tree, float middle, int side, int seed)
    {
        var trunk = new Form().Curve((middle, Height, 13), (middle, Height - 14, 9), (middle + side * 5, Height - 60, 8),
            (middle - side * 3, Height - 110, 7.4f), (middle + side * 4, Height - 160, 6), (middle, Height - 210, 3));
        for (int k = 0; k < 5; k++)
        {
            // The five roots spread evenly: the first has away = -17 and runs from 6 left of the
            // middle to almost 20 left.
            float away = (k - 2) * 8.5f;
            trunk.Limb((middle + away * .35f, Height - 12, 4), (middle + away * 1.15f, Height + 1, 2.2f), 0, 2);
        }
        // The trunk darkens under the crown, from nothing at row 140 to the full -.14 at row 100
        // and above.
        trunk.Paint(tree, land.Bark, 3, 13, seed, .44f, .42f, .26f, (_, y) => -.14f * Math.Clamp((Height - 100 - y) / 40f, 0, 1));

        float hollow = middle + side * 3.5f;
        new Form().Ball(hollow - 1, Height - 66, 3.6f, 6.8f).PaintSmooth(tree, [land.Bark[4]]);
        // The dark hole covers all but the left edge of the slightly larger light ball, which
        // remains as a lit rim.
        new Form().Ball(hollow, Height - 66, 3.2f, 6.5f).PaintSmooth(tree, [land.Bark[0]]);
    }

    private static Foliage Crown(float middle, int seed)
    {
        var crown = new Foliage();
        for (int k = 0; k < Clumps; k++)
        {
            // Clumps go from left to right along an arch that is 44 higher in the middle. The
            // remainder scatters them without chance: k = 0 to 4 gives offsets of -18, 0, 18, -9
            // and 9.
            float along = (k + .5f) / Clumps * 2 - 1, x = middle + along * 66, y = Height - 140 - 44 * (1 - along * along) + (k * 7 % 5 - 2) * 9;
            float length = 16 + 40 * Grain.Chance(k, 2, seed) * (1 - .3f * Abs(along));
            // Strands near the middle are cut to .4 of their length, or they would hang over the
            // trunk.
            if (Abs(x - middle) < 13) length *= .4f;
            crown.Clump(x, y, 11 + Grain.Chance(k, 1, seed) * 6);
            // Five shrinking clumps form each strand, from a radius of 5.3 down to 1.7 at the tip.
            for (int j = 1; j < 6; j++) crown.Clump(x + Sin(k + j / 5f * 3) * 1.4f, y + 8 + length * j / 5f, 6.2f * (1 - j / 5f * .72f), -.04f);
        }
        return crown;
    }
}
