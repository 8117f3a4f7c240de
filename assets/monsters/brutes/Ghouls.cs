/*
 * Paints two ghouls, a hunched one and an upright counterpart, each by its own independent method.
 * Both work from back to front: far limbs first, then legs, body, clothes and head, and the near
 * arm last. Far limbs get a lighter value of -.4, which sets them back from the near ones. Moving
 * a statement changes what covers what.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Ghoul(Clay clay)
    {
        clay.Part(Rot, -.4).Limb((6, 20, 2.2), (13, 14, 1.9)).Limb((13, 14, 1.7), (14, 6, 1.5)); // far arm
        // The far claws are called here, before legs and body, so that those can overlap them; the
        // near claws wait until the near arm is done.
        Claws(14, 5, -.1);
        clay.Part(Rot, -.4).Limb((2, 9, 2.4), (6, 6, 1.9)).Limb((6, 6, 1.7), (4, 1.7, 1.5)).Limb((4, 1.4, 1.3), (8, 1.2, 1.1)); // far leg
        clay.Part(Rot).Limb((-4, 9, 2.8), (0, 6, 2.1)).Limb((0, 6, 1.9), (-4, 1.8, 1.6)).Limb((-4, 1.4, 1.4), (1, 1.2, 1.1)); // near leg
        clay.Part(Rot).Blob((-8, 10), (-11, 18), (-6, 25), (3, 25), (8, 20), (5, 13), (2, 8), (-5, 7)); // hunched back
        clay.Grid(0, 20, ".000/..../.000/..../000.", Rot); // ribs
        clay.Part(Leather).Soft().Polygon((-7, 11), (4, 11), (4, 6), (1, 7.6), (-1, 5), (-4, 7), (-7, 5.6)); // rags
        clay.Part(Rot, .1).Blob((3, 20), (2, 27), (6, 31), (13, 29), (16, 24), (13, 19), (7, 18)); // head
        clay.Part(Rot, .1).Polygon((4, 27), (-2, 31), (2, 24)); // ear
        clay.Grid(7, 27, "KKK..KK/KYK..KY/.K...K.").Grid(8, 22, "KKKKKKKK/.W.KK.W.");
        // The radii shrink from 1.3 to .7, so the tongue narrows towards its tip at (20, 10).
        clay.Part(Pink).Tube((13, 20.6, 1.3), (17, 18, 1.2), (17, 13, 1.1), (20, 10, .7)); // long tongue
        clay.Part(Rot, .08).Join(-5, 20, 4).Limb((-5, 20, 2.6), (-10, 13, 2.2)).Limb((-10, 13, 2), (-8, 6, 1.7)); // near arm
        Claws(-8, 5, 0);

        // Draws three claws fanning out from a hand at (x, y) on the captured clay. They start 1
        // apart and end 2.4 apart, 4 lower: Claws(14, 5, -.1) starts at x 13, 14 and 15 and ends
        // at x 12.6, 15 and 17.4, at y 1.
        void Claws(double x, double y, double lighter)
        {
            for (int i = -1; i <= 1; i++) clay.Part(Bone, lighter).Limb((x + i, y, .8), (x + i * 2.4 + 1, y - 4, .5)); // drag on the ground
        }
    }

    /// <summary>The ghoul as he would like to be: upright, polite, with a bow tie.</summary>
    public static void BizarroGhoul(Clay clay)
    {
        clay.Part(Orange, -.4).Limb((5, 23, 2.2), (10, 17, 1.9)).Limb((10, 17, 1.7), (13, 21, 1.5)); // far arm, waving
        // The same fan turned upwards for the raised hand: the fingers start at x 12.4, 13.4 and
        // 14.4 and end at 11.8, 14 and 16.2, at y 26.
        for (int i = -1; i <= 1; i++) clay.Part(Blue, -.1).Limb((13.4 + i, 22, .8), (14 + i * 2.2, 26, .5));
        clay.Part(Orange, -.4).Limb((2.6, 10, 2.2), (3, 2, 1.7)).Limb((3, 1.4, 1.3), (7, 1.2, 1.1)); // far leg
        clay.Part(Orange).Limb((-3, 10, 2.5), (-3, 2, 1.9)).Limb((-3, 1.4, 1.4), (1.4, 1.2, 1.1)); // near leg
        clay.Part(Orange).Blob((-6, 25), (0, 27), (6, 25), (5, 16), (4, 9), (-4, 9), (-5, 16)); // straight back
        clay.Grid(-3, 20, "000.000/......./000.000/......./.00.00.", Orange);
        clay.Part(Blue).Soft().Polygon((-5, 13), (5, 13), (5, 7), (1, 8), (-1, 8), (-5, 7)); // ironed shorts
        clay.Part(Orange, .1).Blob((-6, 28), (-6, 34), (-1, 38), (6, 37), (9, 32), (7, 27), (0, 26)); // head
        clay.Part(Orange, .1).Polygon((-4, 34), (-11, 37), (-6, 30));
        clay.Grid(0, 34, "KKK..KK/KBK..KB/.K...K.").Grid(0, 29, "K.....K/.KKKKK.");
        clay.Part(Pink).Soft().Oval(4, 28, 1.5, 1.3); // tongue rolled in
        // Two triangles meet at (0, 25), and the oval comes last to cover that point as the knot.
        clay.Part(Blue, .1).Polygon((0, 25), (-5, 27.6), (-5, 22.4)).Polygon((0, 25), (5, 27.6), (5, 22.4)).Oval(0, 25, 1.3, 1.3); // bow tie
        clay.Part(Orange, .08).Join(-5, 23, 3).Limb((-5, 23, 2.3), (-9, 17, 2)).Limb((-9, 17, 1.8), (-5, 14, 1.5)); // near arm on the hip
    }
}
