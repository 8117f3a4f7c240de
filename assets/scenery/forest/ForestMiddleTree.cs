/*
 * Paints a forked trunk with Limb, covers the fork with fixed tufts, and sets the result at the
 * bottom of a picture 172 high, with 74 empty rows above.
 */
using static System.MathF;

namespace Assets;

/// <summary>A tree at half distance, behind the hedge: it forks, and carries its leaves in separate tufts.</summary>
public static class ForestMiddleTree
{
    private const int Height = 98, Ground = 97, Fork = 66;

    private static readonly (float X, float Y, float Radius, float Bias)[] tufts =
    [
        (35, 13, 12, .05f), (22, 21, 10, .04f), (48, 22, 10, 0), (33, 31, 13, .02f), (13, 36, 11, 0), (54, 37, 10, -.03f),
        (25, 47, 11, -.03f), (43, 49, 12, -.05f), (9, 47, 7, -.04f), (57, 50, 7, -.06f),
    ];

    public static Painting Paint(Landscape land)
    {
        var leaf = land.Middle.Towards(land.Haze, .16f);
        var tree = new Painting(66, Height);
        Limb(tree, leaf, (33, Ground), (33, Fork), 3.2f, 2.4f);
        // Both boughs start 2 below the fork, so that they overlap the trunk and leave no gap.
        Limb(tree, leaf, (33, Fork + 2), (20, 46), 1.9f, 1.1f);
        Limb(tree, leaf, (33, Fork + 2), (46, 48), 1.9f, 1.1f);

        var crown = new Foliage();
        foreach (var (x, y, radius, bias) in tufts) crown.Clump(x, y, radius, bias);
        crown.Paint(tree, leaf, 4, 2.8f, 5, 4, Height * .66f);
        return new Painting(tree.Width, 172).Lay(tree, 0, 172 - Height);
    }

    private static void Limb(Painting tree, uint[] bark, (float X, float Y) from, (float X, float Y) to, float thick, float thin)
    {
        // Goes upward row by row, so from must lie below to; equal heights would make part 0 / 0.
        // Halfway up the left bough, at y 57, middle is 26.5 and half 1.5: pixels 25 and 26 are
        // light, 27 dark.
        for (float y = from.Y; y >= to.Y; y--)
        {
            float part = (from.Y - y) / (from.Y - to.Y), middle = from.X + (to.X - from.X) * part, half = thick + (thin - thick) * part;
            for (int x = (int)Round(middle - half); x < (int)Round(middle + half); x++) tree[x, (int)y] = bark[x < middle - half * .3f ? 1 : 0];
        }
    }
}
