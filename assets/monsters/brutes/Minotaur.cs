/*
 * Paints a minotaur with an axe, from the far arm to the near one. Several pieces rely on being
 * partly covered by the next: the hand closes over the axe, the belt hides the top of the
 * loincloth, and the head covers the roots of the horns.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Minotaur(Clay clay)
    {
        clay.Part(Fur, -.35).Limb((8, 22, 3.6), (17, 17, 3)); // far arm
        // 26 rows run from y 38 down to 13. The haft sits in the fifth and sixth columns, x 18 and
        // 19, so it passes through the hand at (19, 16.5), which has to be drawn afterwards.
        clay.Grid(14, 38, """
            ....ee....
            .44.ed.44.
            445.ed.544
            4455ed5544
            4445ed5444
            4445ed5444
            4455ed5544
            445.ed.544
            .44.ed.44.
            ....ed....
            ....ed....
            ....ed....
            ....ed....
            ....ed....
            ....ed....
            ....ed....
            ....ed....
            ....ed....
            ....ed....
            ....ed....
            ....ed....
            ....dc....
            ....dc....
            ....dc....
            ....dc....
            ....dc....
            """, Steel, Wood, line: true); // axe
        clay.Part(Fur, -.1).Oval(19, 16.5, 3.2, 3.2); // far hand
        clay.Part(Fur, -.4).Limb((4, 9, 3.6), (5, 3, 2.4)); // far leg
        clay.Part(Black, -.2).Limb((5, 1.5, 1.7), (8, 1.4, 1.4)); // hoof
        clay.Part(Fur).Limb((-5, 9, 4), (-5, 3, 2.6)); // near leg
        clay.Part(Black).Limb((-5, 1.6, 1.9), (-2, 1.4, 1.5)); // hoof
        clay.Part(Fur).Blob((-11, 23), (-5, 28), (7, 28), (11, 22), (7, 12), (5, 7), (-6, 7), (-7, 12)).Tint(Fur, .3).Oval(3, 21, 5, 3.5); // torso
        clay.Part(Crimson).Polygon((-7, 12), (7, 12), (6, 5), (1, 7), (-3, 4), (-8, 6)); // loincloth
        clay.Part(Gold).Soft().Limb((-6.5, 12, 1), (6.5, 12, 1)); // belt
        // Both horns start at y 34, below the top of the head at 38, so they seem to grow out of
        // it once it is painted.
        clay.Part(Bone).Tube((0, 34, 2), (-6, 35, 1.9), (-7, 41, .6)); // far horn
        clay.Part(Bone).Tube((9, 34, 2), (14, 36, 1.8), (14, 41, .6)); // near horn
        clay.Part(Fur, .1).Blob((-3, 30), (-2, 36), (4, 38), (10, 36), (11, 31), (14, 27), (12, 23.5), (6, 23.5), (2, 26)) // head and muzzle
            .Tint(Tan, .2).Oval(10.5, 26, 4.5, 3.4);
        clay.Grid(3, 34, """
            000..000
            .WK..WK.
            .WK..WK.
            """, Fur); // eyes
        clay.Grid(9, 27, "K.K/..."); // nostrils
        // The empty middle cell leaves the muzzle visible through the ring.
        clay.Grid(9, 25, ".e./e.e/.e.", second: Gold); // nose ring
        clay.Part(Fur).Limb((-2, 33, 1.5), (-6, 31, .9)); // ear
        clay.Part(Fur, .08).Join(-9, 23, 5).Limb((-9, 22, 4.4), (-13, 14, 3.6)).Oval(-12.5, 11, 3.5, 3.3); // near arm
        // Crosses the wrist, where the arm meets the top of the hand at y 14.3, so it must follow
        // both.
        clay.Patch(Gold).Limb((-15.5, 13.5, .9), (-10, 13, .9)); // bracelet
    }
}
