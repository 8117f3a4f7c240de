/*
 * Paints a plush costume with something alive inside: dead button eyes on the head, real eyes in
 * the mouth. The layers run from the far arm to the near one, and the mouth must precede the eyes
 * that look out of it.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Mascot(Clay clay)
    {
        clay.Part(Fur, -.25).Limb((10, 19, 4), (18, 24, 3.6)).Oval(19.5, 26, 4, 3.8).Tint(Tan, .2).Oval(20.6, 27, 2, 1.9); // far arm, waving
        clay.Part(Fur, -.3).Limb((5, 7, 4.4), (6, 3, 4)).Limb((6, 2.4, 2.4), (9, 2.2, 2.2)); // far leg
        clay.Part(Fur).Limb((-5, 7, 4.8), (-6, 3.4, 4.2)).Limb((-6, 2.6, 2.6), (-2, 2.4, 2.4)); // near leg
        clay.Part(Fur).Blob((-11, 18), (-6, 25), (7, 25), (12, 18), (11, 9), (5, 4), (-5, 4), (-10, 9)); // plush body
        clay.Tint(Tan, .2).Oval(1, 13, 7, 7.4);
        // Swapping 2 and 4 from row to row makes the teeth of the zip, which runs from y 21 down
        // to 11.
        clay.Grid(1, 21, """
            33
            24
            42
            24
            42
            24
            42
            24
            42
            24
            42
            """, Steel); // zip
        clay.Part(Fur).Oval(-7, 41, 4.2, 4).Tint(Tan, .2).Oval(-7, 41, 2.2, 2); // ears
        clay.Part(Fur).Oval(10, 41, 4, 3.8).Tint(Tan, .2).Oval(10, 41, 2, 1.8);
        clay.Part(Fur, .1).Oval(1.6, 33, 11, 9.6); // huge head
        clay.Grid(-4, 39, """
            .KKK.....KKK.
            KW.KK...KW.KK
            KK.WK...KK.WK
            .KKK.....KKK.
            """); // dead button eyes
        clay.Part(Tan, .2).Soft().Oval(4, 33, 4, 2.6).Grid(2, 35, "KKKK/.KK.");
        clay.Part(Black).Flat(-.4).Soft().Blob((-4, 30), (4, 29), (11, 30), (9, 25.4), (4, 24), (-2, 25.4)); // mouth ...
        // The eyes take x 0 to 5 and y 28 to 27, well inside the mouth's x -4 to 11.
        clay.Grid(0, 28, "WW..WW/KW..KW"); // ... with real eyes in it
        // The bow follows the head because they overlap: the head reaches down to y 23.4 and the
        // bow up to 25.
        clay.Part(Red).Soft().Polygon((1, 22.6), (-5, 25), (-5, 20)).Polygon((1, 22.6), (7, 25), (7, 20)).Oval(1, 22.6, 1.6, 1.6); // bow
        clay.Part(Fur, .05).Join(-10, 19, 4.5).Limb((-10, 19, 4.4), (-14, 11, 4)).Oval(-14, 8, 4.4, 4); // near arm
        // Its middle cell, (-12, 15), is the exact midpoint of the upper arm.
        clay.Grid(-13, 16, "1.1/.1./1.1", Leather); // a seam that bursts
    }
}
