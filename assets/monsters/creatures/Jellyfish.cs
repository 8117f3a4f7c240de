/*
 * Draws a floating jellyfish: arms first, then the bell and rim that cover their upper ends, then
 * the face.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Jellyfish(Clay clay)
    {
        double[] xs = [-7, -3.5, 0, 3.5, 7];
        for (int i = 0; i < 5; i++)
        {
            // The sign of d alternates, so neighbours sway opposite ways. Even arms end at y = 1,
            // odd ones at y = 3.
            double x = xs[i], d = i%2 == 0 ? 2 : -2;
            clay.Part(i % 2 == 0 ? Pink : Purple, -.05).Soft().Tube((x, 15, 1.3), (x + d, 11, 1.2), (x - d, 6, 1), (x + d * .7, 1 + (i % 2) * 2, .6)); // arms
        }
        clay.Part(Pink).Clip(bottom: 13).Blob((-11, 14), (-10, 21), (-4, 26.5), (4, 26.5), (10, 21), (11, 14), (5, 12), (0, 13), (-5, 12)) // bell
            .Tint(Purple).Oval(-5, 20, 2, 2.4).Oval(1, 23, 2, 1.6);
        clay.Part(Pink, .2).Soft().Limb((-9, 14, 1.5), (9, 14, 1.5)); // rim
        clay.Grid(0, 21, """
            KK...KK
            WK...WK
            KK...KK
            ..KKK..
            """); // face
        clay.Grid(-6, 25, ".55/5..", Pink); // shine
        clay.Hover(5);
    }
}
