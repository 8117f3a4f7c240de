/*
 * Paints the frames of a flag that is raised and then waves. Raise and Wave turn a frame number
 * into a height and an opening, and Paint draws pole, cloth and paw from them. Raise ends at frame
 * 7, fully up and open and seven quarter turns into the wave, so Wave frame 0 carries on at the
 * next quarter.
 */
using static System.MathF;

namespace Assets;

/// <summary>The flag of an outpost: it hangs low and limp until the party raises it, then it waves.</summary>
public static class OutpostFlag
{
    private const int Ground = 82, Length = 31, Width = 21, PoleRight = 9;
    private const float QuarterTurn = 1.571f;
    private const string Paw = "..33.33../..33.33../33.....33/33.333.33/..33333../..33333..";

    public static Painting Raise(int frame)
    {
        float raised = frame / 7f;
        return Paint(frame, raised * raised * (3 - 2 * raised), .38f + .62f * raised);
    }

    /// <summary>
    /// Four frames of a quarter turn each make one whole wave, so they can loop.
    /// </summary>
    public static Painting Wave(int frame) => Paint(frame, 1, 1);

    /// <summary>How high the flag is and how far the wind opens it, both from 0 to 1.</summary>
    private static Painting Paint(int frame, float height, float open)
    {
        var flag = new Painting(46, 134);
        flag.Block(6, 4, 3, Ground - 4, [Palette.Wood[1], Palette.Wood[2], Palette.Wood[4]], 1);
        new Form().Ball(7.5f, 3.5f, 3.2f, 3.2f).PaintSmooth(flag, Palette.Gold, .55f);
        flag.Block(2, Ground - 5, 12, 5, Palette.Steel, 2);

        int top = (int)(10 + (1 - height) * 40);
        float Swing(float along) => Sin(along * .30f - frame * QuarterTurn) * (1 + along * .055f) * open + (1 - open) * along * .7f;
        for (int x = 0; x < Length * open; x++)
        {
            // Dividing by open squeezes the cloth into fewer columns: at .38 twelve columns span
            // about 29 of its 31 pixels.
            float along = x / open, slope = Cos(along * .30f - frame * QuarterTurn);
            int step = slope > .35f ? 1 : slope < -.45f ? 3 : 2, shift = (int)Round(Swing(along));
            for (int y = 0; y < Width; y++)
            {
                // Cuts the swallowtail: at along = 30 rows 3 to 17 are left out.
                bool cutOut = along > 22 && Abs(y - 10) < (along - 22) * .9f;
                if (!cutOut) flag[PoleRight + x, top + y + shift] = Palette.Red[step + (y == 0 ? 1 : y == Width - 1 ? -1 : 0)];
            }
        }
        // Too narrow a cloth has no room for the paw, so in Raise it appears from frame 5, where
        // open is .82.
        if (open > .8f) flag.Stamp(PoleRight + 6, top + 5 + (int)Round(Swing(9)), Paw, [0, 0, 0, Palette.Cream[3]]);
        return flag.Outlined(Palette.Outline);
    }
}
