/*
 * Draws a door with a face in a stone arch, in layers from the wall forward: arch, planks, hinges,
 * mouth, eyes, teeth, tongue and step. Later shapes cover earlier ones, so the order of the
 * statements matters.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Door(Clay clay)
    {
        clay.Part(Slate).Clip(bottom: 0).Blob((-13, 0), (-13, 26), (-8, 36), (0, 39), (8, 36), (13, 26), (13, 0)); // arch
        clay.Grid(-12, 24, "0../.../.../.../0../.../.../.../0../.../.../.../0..", Slate); // joints
        // Stays 4 units inside the arch at the sides (9 against 13) and at the top (35 against
        // 39), which leaves the stone frame visible.
        clay.Part(Wood).Polygon((-9, 0), (-9, 25), (-6, 32), (0, 35), (6, 32), (9, 25), (9, 0)); // wood
        clay.Grid(-5, 32, "1....1....1/1....1....1", Wood) // grain
            .Tint(Leather).Limb((-4.5, 0, .5), (-4.5, 33, .5)).Limb((0, 0, .5), (0, 35, .5)).Limb((4.5, 0, .5), (4.5, 33, .5));
        clay.Part(Iron).Soft().Limb((-9, 28, 1.1), (9, 28, 1.1)); // hinge
        clay.Part(Iron).Soft().Limb((-9, 5, 1.1), (9, 5, 1.1)); // hinge
        clay.Part(Black).Flat(-.5).Soft().Oval(0, 15, 7, 6.5); // mouth
        clay.Grid(-6, 25, """
            RRR......RRR
            .RYR....RYR.
            ..RR....RR..
            """); // eyes
        clay.Grid(-6, 18, """
            W.W.WW.WW.W.
            ..W..W..W.W.
            ............
            ............
            ............
            ............
            ..W.W..W.W..
            .WW.WW.WW.W.
            """); // teeth
        // Follows the teeth so that it hangs over the lower row and out past the right side of the
        // frame.
        clay.Part(Crimson).Tube((1, 12, 2.4), (5, 9, 2.2), (9, 5, 2), (15, 4, 1.2)); // tongue
        clay.Part(Gold).Soft().Oval(7, 21.5, 1.5, 1.5); // knob
        // Last, to cover the feet of arch and planks.
        clay.Part(Slate, .1).Polygon((-15, 0), (15, 0), (15, 2.5), (-15, 2.5)); // step
    }
}
