/*
 * Models an antlered beast from literal coordinates, directly on the caller's Clay and without
 * clay.Person. Far limbs come first, then the near leg, body and head, and the near arm with its
 * claws comes last. Heights grow upward: the feet rest near y = 1 and the antlers end at y = 49.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Wendigo(Clay clay)
    {
        clay.Part(Gray, -.4).Limb((7, 24, 2.4), (14, 19, 2)).Limb((14, 19, 1.8), (17, 13, 1.5)); // far arm
        // The claws all start at (17, 12), one unit below the arm's end at (17, 13), so a moved
        // arm needs three new start points here.
        clay.Part(Bone, -.1).Limb((17, 12, 1), (20, 8, .5)).Limb((17, 12, 1), (17, 7, .5)).Limb((17, 12, 1), (14.5, 8, .5)); // far claws
        clay.Part(Gray, -.4).Limb((3, 12, 2.6), (6, 7, 2)).Limb((6, 7, 1.7), (4, 2, 1.4)).Limb((4, 1.2, 1.2), (8, 1, 1)); // far leg
        clay.Part(Gray).Limb((-3, 12, 3), (-1, 7, 2.2)).Limb((-1, 7, 1.9), (-4, 2, 1.6)).Limb((-4, 1.4, 1.4), (1, 1.1, 1.1)); // near leg
        clay.Part(Gray).Blob((-6, 12), (-8, 20), (-7, 28), (2, 30), (9, 27), (6, 19), (4, 11)); // body
        clay.Grid(0, 25, """
            0000.
            ....
            .000.
            ....
            .00..
            """, Gray); // ribs
        clay.Part(White, .1).Blob((-9, 24), (-8, 32), (0, 33), (8, 30), (8, 26), (3, 24), (0, 26), (-3, 22), (-6, 25)); // fur collar
        // Both antlers pass through heights 38, 42 and 49 with their own x values, so a change of
        // height belongs in both lines.
        clay.Part(Leather).Tube((4, 38, 1.4), (-1, 42, 1.3), (-2, 49, .8)).Limb((-1, 44, 1), (-6, 47, .6)).Limb((0, 42, 1), (-5, 41, .6)); // antler
        clay.Part(Leather).Tube((8, 38, 1.4), (12, 42, 1.3), (12, 49, .8)).Limb((12, 44, 1), (16, 47, .6)).Limb((12, 42, 1), (17, 41, .6)); // antler
        clay.Part(Bone, .1).Blob((2, 34), (2, 38), (7, 40), (11, 37), (17, 32), (17, 29), (13, 29), (8, 30)); // skull
        clay.Grid(7, 37, "KKK/KRK/KKK"); // eye
        clay.Grid(15, 32, "K"); // nose
        clay.Grid(10, 30, "W.W.W.W/W...W.."); // teeth
        clay.Part(Gray, .1).Join(-5, 27, 4).Limb((-5, 26, 2.8), (-12, 19, 2.2)).Limb((-12, 19, 2), (-12, 11, 1.7)); // near arm
        clay.Part(Bone).Limb((-12, 10, 1.1), (-15, 4, .5)).Limb((-12, 10, 1.1), (-12, 3, .5)).Limb((-12, 10, 1.1), (-9, 4.5, .5)); // near claws
    }
}
