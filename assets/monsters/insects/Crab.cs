/*
 * Builds a crab on the given Clay, adding legs, far claw and eye stalks before the body so that it
 * covers their inner ends, and the near claw last.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Crab(Clay clay)
    {
        // Scaling x spreads each leg outward on its own side: -9 gives a hip at -6.3, a knee at
        // -11.25 and a foot at -12.15, while 7 gives 4.9, 8.75 and 9.45.
        foreach (double x in new[] { -9, -6, 7, 10 })
            clay.Part(Red, -.2).Limb((x * .7, 5, 1.3), (x * 1.25, 4, 1)).Limb((x * 1.25, 4, 1), (x * 1.35, .8, .6)); // legs
        clay.Part(Red, -.15).Limb((9, 8, 1.8), (14, 12, 1.6)); // far claw's arm
        clay.Part(Red).Blob((11, 12), (12, 18), (16, 21), (20, 18), (19, 13), (15, 11)).Cut(17, 20, 1.4, 3); // far claw
        clay.Part(Red).Limb((-2, 11, 1), (-2, 16, .9)); // eye stalk
        clay.Part(Red).Limb((4, 11, 1), (4, 16, .9)); // eye stalk
        clay.Part(White, .2).Oval(-2, 17, 2.2, 2.2); // eye
        clay.Part(White, .2).Oval(4, 17, 2.2, 2.2); // eye
        clay.Grid(-2, 18, "KK/KK"); // pupil
        clay.Grid(4, 18, "KK/KK"); // pupil
        clay.Part(Red).Blob((-11, 7), (-8, 12), (0, 13.5), (8, 12), (11, 7), (7, 3), (0, 2), (-7, 3)) // body
            .Tint(Orange, .1).Clip(bottom: -9, top: 5.5).Oval(0, 4, 9, 3);
        clay.Grid(-2, 7, "K....K/.KKKK."); // mouth
        clay.Grid(-7, 11, "4..4/.4..", Red); // shine
        clay.Part(Red, .1).Limb((-8, 7, 1.9), (-14, 10, 1.7)); // near claw's arm
        // The cut is centred at (-15, 20), close under the outline's top at 21, and so opens the
        // claw upward.
        clay.Part(Red, .1).Blob((-19, 10), (-21, 16), (-17, 21), (-12, 19), (-11, 13), (-14, 10)).Cut(-15, 20, 1.4, 3.4); // near claw
    }
}
