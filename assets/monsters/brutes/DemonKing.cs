/*
 * Models a horned, crowned king with a cape and trident. The cape is made first as the backdrop.
 * The trident is built between the far arm and its hand, so that the hand closes over the shaft.
 * Torso, clothing and fur collar come next, then the horns, the head that hides their roots, the
 * crown, and the near arm last.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void DemonKing(Clay clay)
    {
        clay.Part(Crimson, -.1).Blob((-14, 30), (14, 30), (18, 12), (17, 1), (6, 3), (-6, 1), (-18, 1), (-18, 14)); // cape
        // As a Tint this gold hem belongs to the cape, so it must come before the arm starts a new
        // part.
        clay.Tint(Gold).Limb((-18, 1.6, 1), (18, 1.6, 1));
        clay.Part(Demon, -.25).Limb((11, 27, 4), (18, 20, 3.4)); // far arm
        clay.Part(Gold).Limb((20.5, 2, .9), (20.5, 38, .9));
        // Eleven columns from x 15 put the middle prong at x 20, in line with the shaft at 20.5.
        // Nine rows down from y 48 end at 40, just over the shaft's end at 38. Shaft, prongs and
        // hand must be moved together.
        clay.Grid(15, 48, """
            .4...4...4.
            .4...4...4.
            444.444.444
            .4...4...4.
            .4...4...4.
            .4...4...4.
            .444444444.
            ..3334333..
            ....343....
            """, Gold, line: true); // trident
        clay.Part(Demon).Oval(20, 19, 3.4, 3.2);
        clay.Part(Demon, -.3).Limb((5, 9, 4), (6, 3.4, 3.2)); // far leg
        clay.Part(Black).Limb((6, 2, 2.2), (9, 1.9, 1.9));
        clay.Part(Demon).Limb((-5, 9, 4.2), (-6, 3.4, 3.4)); // near leg
        clay.Part(Black).Limb((-6, 2.1, 2.3), (-2, 2, 2));
        clay.Part(Demon).Blob((-12, 26), (-6, 31), (7, 31), (12, 26), (10, 17), (6, 9), (-6, 9), (-10, 17)); // torso
        clay.Grid(-5, 26, "11......11/..11..11../....11..../........../...1..1.../....11....", Demon);
        // The upper edge lies at y 13 to 15, where the belt made next covers it.
        clay.Part(Black).Soft().Blob((-9, 15), (0, 13), (9, 15), (9, 8), (3, 4.6), (-3, 4.6), (-9, 8)); // loincloth
        clay.Part(Gold).Soft().Limb((-8.6, 14.6, 1.2), (8.6, 14.6, 1.2)).Oval(0, 14, 2.6, 2.2);
        clay.Part(Gray, .2).Blob((-15, 26), (-12, 32), (0, 33), (13, 32), (16, 26), (9, 27), (1, 25), (-8, 27)); // fur collar
        clay.Grid(-11, 31, "1..1...1...1..1...1..1/..1...1..1...1..1...1.", Gray);
        // Both pairs are centred on x 2: the upper horns start at x -3 and 7, the lower ones at -5
        // and 9. Shift them along with the head.
        clay.Part(Black).Tube((-3, 40, 2.2), (-10, 42, 2), (-13, 48, .7)); // four horns
        clay.Part(Black).Tube((7, 40, 2.2), (14, 42, 2), (16, 48, .7));
        clay.Part(Black, -.1).Tube((-5, 36, 1.7), (-11, 35, 1.4), (-14, 38, .5));
        clay.Part(Black, -.1).Tube((9, 36, 1.7), (14, 35, 1.4), (16, 38, .5));
        clay.Part(Demon, .2).Blob((-5, 33), (-5, 40), (1, 43), (6, 42.6), (10, 38), (9, 32), (3, 29)); // head
        clay.Grid(-1, 40, """
            000...000
            .YYK.YYK.
            .........
            ....00...
            .KKKKKKK.
            .WKKKKKW.
            .W.....W.
            """, Demon);
        clay.Part(Black).Soft().Polygon((1, 31.6), (5.6, 31.6), (3.6, 26)); // beard
        // The base at y 41 overlaps the head, whose outline peaks at 43, so no gap shows between
        // them.
        clay.Part(Gold, .1).Polygon((-4.5, 41), (-5, 47), (-1.5, 44), (2, 49), (5, 44), (9, 47), (8.5, 41)); // crown
        clay.Part(Aqua, .3).Soft().Oval(2, 43, 1.3, 1.4);
        // The arm lies over cape, torso and collar, so it follows them all; the gold bracer comes
        // next because the arm would cover it.
        clay.Part(Demon, .05).Join(-10, 26, 5).Limb((-11, 26, 4.6), (-16, 18, 3.8)).Oval(-16, 14, 3.8, 3.6); // near arm
        clay.Part(Gold).Soft().Limb((-19.6, 18, 1.3), (-12.6, 17, 1.3));
    }
}
