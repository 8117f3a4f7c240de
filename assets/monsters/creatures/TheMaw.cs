/*
 * Draws a creature that is mostly mouth. Feet come before the body, then the black opening, the
 * tongue and both rows of teeth are layered inside it, and eyes, horns and claw finish it.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void TheMaw(Clay clay)
    {
        clay.Part(Crimson, -.3).Limb((-4, 5, 2.6), (-5, 1.6, 1.6)); // foot
        clay.Part(Crimson, -.3).Limb((7, 5, 2.6), (8, 1.6, 1.6)); // foot
        clay.Part(Demon).Blob((-13, 10), (-14, 22), (-7, 31), (4, 33), (13, 29), (16, 20), (14, 9), (5, 3), (-6, 4)); // body
        clay.Grid(-11, 29, """
            ..4..
            .45..
            4....
            """, Demon); // shine
        clay.Part(Black).Flat(-.5).Soft().Blob((-7, 10), (-8, 20), (-1, 25), (9, 25), (15, 20), (14, 10), (6, 5.5), (-1, 6)); // mouth
        clay.Part(Crimson).Flat(.3).Soft().Blob((-2, 8), (1, 13), (8, 14), (12, 10), (7, 6), (1, 6)); // tongue
        // Twenty columns from x = -6 span most of the opening, which runs from -8 to 15. The
        // leading dots hold the teeth in their columns, so keep them when editing.
        clay.Grid(-6, 23, """
            ..W..WW..WW..WW..W..
            ..W..WW..WW..WW..W..
            .....W...W....W.....
            .W................W.
            WW................WW
            """); // upper teeth
        clay.Grid(-5, 10, """
            W................W
            WW..............WW
            .W..W....W...W..W
            ...WW...WW..WW...
            ...WW...WW..WW...
            """); // lower teeth
        clay.Grid(-4, 30, "YK...YK..YK/YK...YK..YK"); // eyes
        clay.Part(Bone).Soft().Tube((-6, 30, 1.8), (-10, 34, 1.3), (-9, 38, .5)); // horn
        clay.Part(Bone).Soft().Tube((10, 30, 1.8), (14, 34, 1.3), (13, 38, .5)); // horn
        // Both claw tips start at (-16, 8), where the arm ends.
        clay.Part(Demon, .1).Limb((-11, 12, 2.2), (-16, 8, 1.6)).Limb((-16, 8, 1.4), (-19, 9, .6)).Limb((-16, 8, 1.4), (-18, 5, .6)); // claw
    }
}
