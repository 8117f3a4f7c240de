/*
 * Builds a hooded wraith on the given Clay from far arm to near arm, each hand being three thin
 * limbs that fan out from one shared point.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void NightmareWraith(Clay clay)
    {
        clay.Part(Shadow, -.3).Limb((4, 19, 2.6), (12, 17, 2)); // far arm
        clay.Part(Bone, -.1).Limb((12, 17, 1), (15, 18, .6)).Limb((12, 17, 1), (16, 15.5, .6)).Limb((12, 17, 1), (14.5, 13, .6)); // far claws
        clay.Part(Shadow).Polygon((-6, 24), (7, 24), (8, 12), (11, 4), (7, 6), (5, 0), (1, 5), (-3, 1), (-5, 6), (-10, 3), (-8, 13)); // ragged cloak
        clay.Grid(-4, 14, """
            1...1
            1...1
            1..1.
            .1.1.
            .1.1.
            """, Shadow); // folds
        clay.Part(Shadow, .1).Blob((-7, 24), (-6, 31), (1, 35), (8, 31), (9, 24), (4, 20), (-3, 20)); // hood
        clay.Part(Black).Flat(0).Soft().Oval(3, 26.5, 4.8, 5.2); // hollow face
        clay.Grid(1, 28, "CC..CC/.C..C."); // eyes
        clay.Part(Shadow, .1).Join(-5, 21, 3).Limb((-5, 20, 3), (-9, 13, 2.6)); // near arm
        // The claws start at y 11, two units below the arm's end at 13 but within its radius of
        // 2.6, so no gap opens.
        clay.Part(Bone).Limb((-9, 11, 1.1), (-11, 7, .6)).Limb((-9, 11, 1.1), (-8, 6.5, .6)).Limb((-9, 11, 1.1), (-5.5, 8, .6)); // near claws
        clay.Hover(4);
    }
}
