/*
 * Tests each pixel of the box by the angle of its centre and draws every unbroken run of shown
 * pixels in a row as one strip.
 */
namespace Engine;

/// <summary>A sector of a sprite, clockwise from the top, cut along whole art pixels.</summary>
internal static class RadialFill
{
    public static void Draw(Batch batch, Sprite sprite, in ScreenBox box, float share, in Rgba color)
    {
        if (share <= 0) return;
        int width = (int)box.Width, height = (int)box.Height;
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width;)
            {
                int from = x;
                bool isShown = IsInside(x, y, width, height, share);
                // Steps at least once, so the loop over x always ends.
                while (++x < width && IsInside(x, y, width, height, share) == isShown) { }
                if (isShown)
                    batch.Draw(sprite, box.AtX(from), box.AtY(y + 1), box.AtX(x), box.AtY(y), color,
                        from / (float)width, y / (float)height, x / (float)width, (y + 1) / (float)height);
            }
    }

    private static bool IsInside(int x, int y, int width, int height, float share)
    {
        // With x first, the angle is 0 at the top and grows clockwise; the left half comes out
        // negative, so -0.125 becomes 0.875.
        float turn = MathF.Atan2(x + 0.5f - width / 2f, height / 2f - y - 0.5f) / MathF.Tau;
        return (turn < 0 ? turn + 1 : turn) < share;
    }
}
