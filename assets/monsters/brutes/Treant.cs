/*
 * Paints a walking tree: far arm, roots, trunk with bark and face, leaves, fruit, near arm. The
 * roots precede the trunk, which covers where they join it.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Treant(Clay clay)
    {
        clay.Part(Wood, -.3).Tube((6, 17, 2.4), (14, 16, 1.9), (17, 22, 1.4)).Limb((16, 18, 1), (20, 19, .7)); // far arm
        clay.Part(Green).Oval(17, 24, 3.6, 3); // leaves on it
        clay.Part(Wood).Limb((-5, 4, 2.8), (-9, 1, 1.4)); // root
        clay.Part(Wood).Limb((5, 4, 2.8), (10, 1, 1.4)); // root
        clay.Part(Wood).Blob((-7, 0), (-6.5, 10), (-8, 22), (-3, 28), (5, 28), (8, 22), (6.5, 10), (8, 0), (2, 2), (-2, 1)); // trunk
        clay.Grid(-5, 12, """
            1...1
            1...1
            1...1
            .1...
            .1.1.
            ...1.
            ...1.
            """, Wood); // bark
        clay.Grid(-1, 23, """
            00...00
            .000.00
            .KY.KY.
            .KY.KY.
            .......
            ..000..
            .0KKK0.
            .0K0K0.
            """, Wood); // face
        // The leaf ovals go from dark at the back to light in front, -.2 to .1, which gives the
        // crown depth. The front ones reach down to about y 27 and hide the trunk's top edge at
        // 28.
        clay.Part(Green, -.2).Oval(-7, 31, 6, 5);
        clay.Part(Green, -.1).Oval(9, 31, 6, 5);
        clay.Part(Green).Oval(1, 34, 8, 6); // crown
        clay.Part(Green, .1).Oval(-4, 30, 4, 3.2);
        clay.Part(Green, .1).Oval(6, 30, 3.6, 3);
        clay.Patch(Red).Oval(-5, 34, 1.2, 1.2).Oval(5, 36, 1.2, 1.2).Oval(10, 32, 1.2, 1.2); // fruit
        // The two fingers start at (-14, 7) with radius 1, inside the arm's end of 1.7, so the
        // fork shows no seam.
        clay.Part(Wood, .05).Join(-6, 18, 3.5).Tube((-6, 17, 2.8), (-13, 13, 2.2), (-14, 7, 1.7)).Limb((-14, 7, 1), (-17, 5, .7)) // near arm
            .Limb((-14, 7, 1), (-12, 4, .7));
    }
}
