/*
 * Draws a griffin from the far side to the near side: far wing, tail and far legs, then the lion
 * body, near legs, white breast and head, and finally the near wing over them. FarLegs must stay
 * before the body and NearLegs after it to keep that depth.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Griffin(Clay clay)
    {
        clay.FeatherWing(Fur, shoulder: (4, 18), wrist: (9, 26), length: (13, 7), angle: (72, 5), radius: 1.9, lighter: -.4); // far wing
        clay.Part(Gold, -.1).Tube((-12, 13, 1.2), (-17, 13, 1.1), (-19, 18, 1), (-18, 20, 1)); // tail
        clay.Part(Fur).Oval(-18, 21, 2.2, 2.4); // tail tuft
        clay.FarLegs(Gold, x: (-7, 8), top: 9, radius: (2.8, 1.5));
        clay.Part(Gold).Blob((-13, 12), (-9, 17), (0, 17), (7, 19), (10, 14), (7, 8), (-1, 8), (-10, 7)); // lion body
        // Both legs stand 2.5 further left than the far pair and are thicker, which sets the two
        // pairs apart.
        clay.NearLegs(Gold, x: (-9.5, 5.5), top: 10, radius: (3.4, 1.7));
        clay.Part(White).Blob((2, 12), (3, 20), (6, 26), (11, 25), (12, 19), (10, 11), (8, 8), (5, 9)); // feathered breast
        clay.Part(White).Oval(10, 25, 5.2, 4.8); // head
        clay.Part(White).Soft().Polygon((6, 28), (2, 32), (8.5, 29.5)); // crest
        clay.Part(Orange).Tube((13, 25.5, 2.3), (17, 25, 1.7), (18.3, 21.8, .8)); // beak
        clay.Grid(9, 28, """
            000.
            .WYK
            .WYK
            """, Fur); // eye
        clay.FeatherWing(Fur, shoulder: (1, 17), wrist: (-5, 27), length: (15, 9), angle: (112, 212), feathers: 9, radius: 1.9, tips: Leather); // near wing
    }
}
