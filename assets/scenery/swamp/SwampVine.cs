/*
 * Draws one hanging plant per kind by gathering tapering strands and small leaf balls in a single
 * form, which is then painted once in the first four leaf shades.
 */
using static System.MathF;

namespace Assets;

/// <summary>Leafy strands that hang into the view from above.</summary>
public static class SwampVine
{
    public static Painting Paint(int kind)
    {
        var picture = new Painting(64, 104);
        int strands = kind == 1 ? 7 : 5;
        var vine = new Form();
        for (int k = 0; k < strands; k++)
        {
            // The spacing is 48 / (strands - 1): 12 pixels for five strands, 8 for seven, so
            // strands must stay above 1.
            float x = 8 + k * (picture.Width - 16f) / (strands - 1), length = picture.Height * (.60f + .36f * Grain.Chance(k, 1, kind)), sway = Sin(k * 2.1f) * 4;
            vine.Curve(0, k % 2, (x, 0, 4), (x + sway, length * .4f, 3.6f), (x - sway * .5f, length * .75f, 2.6f), (x + sway * .3f, length, .8f));
            for (int leaf = 0; leaf < 6; leaf++) vine.Ball(x + (leaf % 2 == 0 ? -3 : 3) + sway * .4f, length * (.36f + leaf * .10f), 3.2f, 2.2f, .1f, 3);
        }
        return vine.Paint(picture, SwampColours.Land.Leaf[..4], 2.8f, 3.4f, kind, .34f, .36f, .2f);
    }
}
