/*
 * Paints a flesh tree with four eyes, and strands that hang from the upper edge. Paint lays arms,
 * trunk and crown on one canvas in that order, so that each hides the joints of the one before,
 * and adds the eyes last so that nothing covers them. The tree's y values are written as Height
 * minus a distance, which reads as a height above the lower edge.
 */
using static System.MathF;

namespace Assets;

/// <summary>A tree of flesh with eyes, and strands of the same that hang from above.</summary>
public static class DreamTree
{
    private const int Width = 170, Height = 276, Clumps = 26;
    private static readonly uint[] flesh = DreamColours.Flesh;

    public static Painting Paint(int kind)
    {
        var tree = new Painting(Width, Height);
        float middle = Width / 2f;
        // Kind 1 bends one way and any other kind the other: the second eye is at x 131 or 39. The
        // kind is also the seed of the grain.
        int side = kind == 1 ? 1 : -1;
        Arms(tree, middle, side, kind);
        Trunk(tree, middle, side, kind);
        Crown(tree, middle, kind);
        tree.Eye(middle + side * 2, Height - 84, 6.4f, DreamColours.TealEye, side * .2f);
        tree.Eye(middle + side * 46, Height - 158, 5, DreamColours.VioletEye);
        tree.Eye(middle - side * 40, Height - 176, 7, DreamColours.TealEye);
        tree.Eye(middle + side * 8, Height - 196, 9, DreamColours.VioletEye);
        return tree;
    }

    public static Painting Strands(int kind)
    {
        var picture = new Painting(56, 108);
        var strands = new Form();
        for (int k = 0; k < 4; k++)
        {
            // Lengths run from 58 to 92 percent of the picture's height, so the strands end inside
            // it. The last point lies 5 higher than the one before, which curls the tip upward.
            float x = 8 + k * 13, length = picture.Height * (.58f + .34f * Grain.Chance(k, kind)), side = k % 2 == 0 ? 1 : -1;
            strands.Curve(0, k, (x, 0, 4.4f), (x + side * 5, length * .45f, 3.6f), (x - side * 3, length * .8f, 2.6f), (x + side * 4, length, 2), (x + side * 8, length - 5, 1.4f));
        }
        return strands.Paint(picture, flesh[..4], 2.8f, 4, kind, .36f, .38f, .14f);
    }

    private static void Arms(Painting tree, float middle, int side, int seed) => new Form()
        .Curve(0, -2, (middle + side * 3, Height - 104, 5.4f), (middle + side * 26, Height - 128, 4.4f), (middle + side * 50, Height - 124, 3.4f),
            (middle + side * 66, Height - 138, 2.4f), (middle + side * 62, Height - 152, 1.8f))
        .Curve(0, -2, (middle, Height - 134, 5.4f), (middle - side * 26, Height - 154, 4.2f), (middle - side * 48, Height - 146, 3.2f),
            (middle - side * 60, Height - 126, 2.2f), (middle - side * 50, Height - 118, 1.6f))
        .Paint(tree, flesh[..5], 3, 3, seed, .42f, .42f, .12f);

    private static void Trunk(Painting tree, float middle, int side, int seed)
    {
        // The trunk starts 2 below the lower edge, so that the picture cuts it off flat.
        var trunk = new Form().Curve((middle, Height + 2, 17), (middle - side * 2, Height - 20, 10), (middle + side * 7, Height - 70, 8.4f),
            (middle - side * 5, Height - 120, 8), (middle + side * 6, Height - 170, 6.6f), (middle, Height - 220, 4));
        for (int k = 0; k < 5; k++)
        {
            // Five roots leave at -18, -9, 0, 9 and 18 from the middle and spread to 1.7 times
            // that.
            float away = (k - 2) * 9;
            trunk.Curve(0, 3, (middle + away * .3f, Height - 18, 4.4f), (middle + away, Height - 7, 3.4f), (middle + away * 1.7f, Height + 1, 2));
        }
        // The last argument gives 0 up to y 186 and then falls to -.10 at y 136, about where the
        // crown's lowest clumps can reach.
        trunk.Paint(tree, flesh[..6], 3.6f, 7, seed, .40f, .42f, .20f, (_, y) => -.10f * Math.Clamp((Height - 90 - y) / 50f, 0, 1));
    }

    private static void Crown(Painting tree, float middle, int seed)
    {
        var drips = new Form();
        for (int k = 0; k < 11; k++)
        {
            // The drips begin lower and can grow longer near the middle: up to 48 there, about 36
            // at the ends. They are painted before the crown, which hides their upper ends.
            float x = middle - 62 + k * 12.4f, across = (x - middle) / 66, length = 14 + 34 * Grain.Chance(k, 9, seed) * (1 - across * across * .4f);
            float y = Height - 182 + 10 * (1 - across * across);
            drips.Curve(-.1f, k, (x, y, 5.4f), (x + 2, y + length * .5f, 3.4f), (x - 1, y + length, 1.2f));
        }
        drips.Paint(tree, flesh[..5], 3, 3.4f, seed + 8, .36f, .42f, .14f);

        var crown = new Foliage();
        for (int k = 0; k < Clumps; k++)
        {
            // Turning by the golden angle while the reach grows with the square root spreads the
            // clumps evenly over an ellipse of 62 by 44. The seed turns the whole spiral.
            float angle = k * Foliage.GoldenAngle + seed, reach = Sqrt((k + .5f) / Clumps);
            crown.Clump(middle + Cos(angle) * reach * 62, Height - 206 + Sin(angle) * reach * 44, 16 + Grain.Chance(k, 3, seed) * 7, (Grain.Chance(k, 4, seed) - .5f) * .12f);
        }
        crown.PaintCrown(tree, flesh, 6.2f, 4.4f, seed + 3, Height - 276, Height - 120);
    }
}
