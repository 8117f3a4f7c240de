/*
 * Models an eagle and a bald eagle made from it. Eagle goes from the far wing through tail, feet,
 * body and head to the near wing. BaldEagle runs it with Fur swapped for Leather, then lays a
 * white head over the brown one. That hides the beak and eye, so both are made again at the same
 * coordinates.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Eagle(Clay clay)
    {
        clay.FeatherWing(Fur, shoulder: (4, 11), wrist: (8, 19), length: (13, 7), angle: (70, 5), radius: 1.8, lighter: -.4); // far wing
        // Three feathers fan out from one root to y 1, 3.5 and 6.
        foreach (double d in new[] { -2.5, 0, 2.5 })
            clay.Part(Fur).Flat(.3).Soft().Limb((-6, 6, 2), (-15, 3.5 + d, 1.5)).Tint(White).Oval(-15.5, 3.5 + d, 2.4, 2); // tail
        clay.Part(Gold).Limb((0, 4, 1.2), (1, 1, 1)).Limb((1, 1, .9), (4, .8, .8)); // foot
        clay.Part(Gold).Limb((4, 4, 1.2), (5, 1, 1)).Limb((5, 1, .9), (8, .8, .8)); // foot
        clay.Part(Fur).Blob((-8, 6), (-5, 11), (3, 15), (8, 13), (8, 7), (3, 3), (-4, 3)); // body
        clay.Part(Fur).Join(5, 10, 5).Limb((6, 11, 4), (9, 16, 3.6)).Oval(9, 16.5, 4.4, 4.2); // neck and head
        clay.Part(Gold).Tube((12, 17, 2), (15.5, 16.5, 1.5), (16.5, 13.6, .7)); // beak
        clay.Grid(8, 19, """
            000.
            .WYK
            .WYK
            """, Fur); // eye
        clay.FeatherWing(Fur, shoulder: (1, 11), wrist: (-5, 20), length: (15, 9), angle: (112, 212), feathers: 9, radius: 1.9, tips: Leather); // near wing
    }

    public static void BaldEagle(Clay clay)
    {
        clay.Recolour((Fur, Leather));
        Eagle(clay);
        clay.Recolour();
        clay.Part(White, .1).Join(6, 12, 2).Soft().Blob((4, 12), (4.6, 19), (9, 21.4), (13.4, 18.6), (13, 13.6), (9, 11)); // white head
        clay.Part(Gold).Tube((12, 17, 2), (15.5, 16.5, 1.5), (16.5, 13.6, .7)); // beak
        // Leather is named here because the swap is gone; inside Eagle the same cells ask for Fur.
        clay.Grid(8, 19, "000./.WYK/.WYK", Leather);
        clay.Part(Blue).Soft().Polygon((1, 12), (9.4, 7), (9, 4), (-1, 8.6)); // band across the chest ...
        // The stars step down to the right, from (1, 10) over (4, 9) to (6, 8), following the
        // slope of the band.
        clay.Grid(1, 10, "W...../...W../.....W"); // ... with stars
    }
}
