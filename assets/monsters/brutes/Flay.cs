/*
 * Paints a skinless monster onto the given Clay, with y rising from the feet near 0 to the head
 * near 40. Statement order is the layering: the far arm and leg come first, then trunk and head,
 * then the near arm. Each Tint follows the Part it streaks with muscle, so the two have to move
 * together.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Took his skin off for the summer. He still carries it with him.</summary>
    public static void Flay(Clay clay)
    {
        clay.Part(Demon, -.3).Limb((8, 23, 3.2), (15, 18, 2.6)).Limb((15, 18, 2.4), (17, 24, 2.2)).Oval(17.4, 26, 2.8, 2.6); // far arm, waving
        clay.Tint(Pink, -.1).Limb((9, 23.6, .7), (14, 19.6, .6)).Limb((16, 20, .6), (17, 24, .5));
        clay.Part(Demon, -.3).Limb((3, 11, 3.4), (5, 2.6, 2.4)).Limb((5, 1.7, 1.7), (9, 1.5, 1.4)); // far leg
        clay.Part(Demon).Limb((-4, 11, 3.8), (-5, 2.6, 2.6)).Limb((-5, 1.8, 1.8), (0, 1.6, 1.5)); // near leg
        clay.Tint(Pink).Limb((-3, 11, .7), (-4, 5, .6)).Limb((-6, 10, .6), (-6, 5, .5));
        clay.Part(Demon).Blob((-10, 24), (-5, 28), (6, 28), (11, 24), (8, 16), (4, 9), (-4, 9), (-7, 16)); // trunk
        clay.Part(Demon, .1).Soft().Oval(-4, 23, 5, 3.6, 12).Part(Demon, .1).Soft().Oval(5.4, 23, 4.6, 3.6, -12); // chest
        clay.Tint(Pink).Limb((2, 23.6, .5), (8, 22, .5)).Limb((2, 22, .5), (7, 20.6, .5));
        // Two ovals per height, at x -1.4 and 2.6, make six belly muscles in three rows. The cast
        // is needed because a collection expression has no type of its own for foreach.
        foreach (double y in (double[])[17.4, 14, 11]) clay.Part(Demon, .1).Soft().Oval(-1.4, y, 2.2, 1.7).Part(Demon, .1).Soft().Oval(2.6, y, 2.1, 1.7); // belly
        clay.Part(Demon, .15).Blob((-4, 33), (-2, 39), (4, 40.6), (9, 38), (10, 33), (8, 28), (1, 27), (-3, 29)); // head
        clay.Tint(Pink, .1).Limb((-1, 36, .7), (0, 31, .7)).Oval(3, 39, 3, .8);
        clay.Grid(0, 37, """
            WWW..WWW
            WKW..WKW
            WWW..WWW
            ...KK...
            .......1
            WWWWWWW1
            KKKKKKK1
            WWWWWWW.
            """, Demon);
        clay.Part(Demon, .05).Join(-8, 24, 4).Limb((-9, 24, 4), (-14, 17, 3)).Limb((-14, 17, 2.8), (-9, 13, 2.4)).Oval(-8, 13, 2.8, 2.6); // near arm
        clay.Tint(Pink).Limb((-9, 25, .7), (-13, 19, .6)).Limb((-12, 23, .5), (-14, 19, .5));
        clay.Part(Skin).Blob((-18, 17), (-12, 16.6), (-8, 14), (-8, 6), (-10, 3), (-11.6, 6), (-14, 1.4), (-16, 5), (-19, 2), (-19, 10)); // his own skin over the arm
        // The empty face covers x -16 to -10 and y 13 down to 9, inside the hanging skin, so it
        // must follow the skin.
        clay.Grid(-16, 13, "KK..KK/KK..KK/....../.KKKK./.KKKK.");
    }
}
