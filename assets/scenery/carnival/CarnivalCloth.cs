/*
 * Paints striped cloth pixel by pixel for the other carnival pictures, lit from the left; both
 * ramps need at least four colours, since steps 1 to 3 are used.
 */
using static System.MathF;

namespace Assets;

/// <summary>Striped cloth, hanging flat or stretched over a round tent.</summary>
public static class CarnivalCloth
{
    public static void Drape(Painting picture, int left, int right, int top, int bottom, uint[] cloth, uint[] cream, int stripe)
    {
        for (int y = top; y < bottom; y++)
            for (int x = left; x < right; x++)
            {
                float across = (x - left) / (float)(right - left);
                int within = (x - left) % stripe, step = across < .2f ? 3 : across < .72f ? 2 : 1;
                // The last two rows lose the first and last column of a stripe, so the hem hangs
                // in separate tabs.
                if (y >= bottom - 2 && (within == 0 || within == stripe - 1)) continue;
                if (y == top) step = Math.Min(3, step + 1);
                if (y > bottom - 3) step = 1;
                picture[x, y] = ((x - left) / stripe % 2 == 0 ? cloth : cream)[step];
            }
    }

    /// <summary>One row of a round tent: the stripes grow narrower towards its sides.</summary>
    public static void TentRow(Painting picture, int middle, int y, float half, uint[] cloth, uint[] cream, int stripes, bool inShadow = false)
    {
        for (int x = (int)-half; x <= half; x++)
        {
            // The arcsine turns a column into its angle around the tent, from -1 to 1. With 12
            // stripes, across = .5 gives .333 and stripe 8, while the middle is 6: two stripes
            // fill the inner half, four the outer.
            float across = x / half, angle = Asin(Math.Clamp(across, -1, 1)) / 1.5708f;
            int stripe = (int)Floor((angle + 1) * stripes / 2f), step = inShadow ? 1 : across < -.4f ? 3 : across < .35f ? 2 : 1;
            picture[middle + x, y] = (stripe % 2 == 0 ? cloth : cream)[step];
        }
    }
}
