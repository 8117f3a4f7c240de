/*
 * Draws a caterpillar from five ringed segments and a head, and a second version that runs the
 * same drawing with exchanged materials and adds shoes.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Caterpillar(Clay clay)
    {
        double[] ys = [5, 6, 8, 6.5, 5.5];
        // Rings go from tail to head, so each covers the edge of the one before; x runs from -16
        // to 6.
        for (int i = 0; i < 5; i++)
        {
            double x = -16 + i * 5.5;
            clay.Part(Gold, -.1).Limb((x, 2, 1), (x, 1, 1)); // foot
            clay.Part(i % 2 == 0 ? Green : Lime).Oval(x, ys[i], 4.4, 4.4); // ring
            clay.Patch(Purple).Oval(x - 1, ys[i] + 3.4, 1, 1); // spot
        }
        clay.Part(Black).Soft().Tube((9, 14, .7), (9, 18, .6), (6, 20, .9)); // feeler
        clay.Part(Black).Soft().Tube((13, 14, .7), (15, 18, .6), (18, 19, .9)); // feeler
        clay.Part(Green, .1).Oval(10.5, 9.5, 6.5, 6.3).Tint(Gold, .1).Oval(13, 7, 3.5, 3); // head and muzzle
        clay.Grid(9, 13, """
            KK..KK
            WK..WK
            KK..KK
            """); // eyes
        clay.Grid(11, 7, "K..K/.KK."); // smile
        clay.Patch(Pink).Oval(8, 8, 1.2, .9); // cheek
    }

    [Fuses]
    public static void BizarroCaterpillar(Clay clay)
    {
        // Materials are exchanged as each part begins, so this must come before the call. The
        // empty Recolour afterwards clears it, or the gold shoes would turn white.
        clay.Recolour((Green, Pink), (Lime, Aqua), (Gold, White));
        Caterpillar(clay);
        clay.Recolour();
        for (int i = 0; i < 5; i++) // shoes on every foot
            clay.Part(i % 2 == 0 ? Gold : Purple).Limb((-16.4 + i * 5.5, 1.2, 1.5), (-14.4 + i * 5.5, 1, 1.3));
    }
}
