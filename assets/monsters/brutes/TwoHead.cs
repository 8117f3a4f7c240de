/*
 * Paints a fat ogre with two heads, one silly and one angry, who carries a tree as a club. The far
 * side comes first and the near arm last. Each head is finished with its own face and hair, and
 * both sink below the top of the body at y 26, so the body must be there before them.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void TwoHead(Clay clay)
    {
        clay.Part(Olive, -.25).Limb((10, 20, 4), (16, 14, 3.2)); // far arm
        // The tree widens upwards from 2 to 3.6, so he holds it by the thin end. His hand at (17,
        // 12) is drawn later and closes over it.
        clay.Part(Wood).Limb((17, 8, 2), (21, 32, 3.6)).Limb((20, 26, 1.2), (25, 29, .9)); // tree trunk
        clay.Part(Gold, -.1).Soft().Oval(21.3, 34.4, 3, 1.2);
        clay.Part(Green).Soft().Oval(26, 30, 2, 1.6);
        clay.Part(Olive, -.1).Oval(17, 12, 3.4, 3.2);
        clay.Part(Olive, -.3).Limb((5, 7, 4.2), (6, 2.6, 3.3)).Limb((6, 2, 2), (10, 1.8, 1.8)); // far leg
        clay.Part(Olive).Limb((-5, 7, 4.4), (-6, 2.6, 3.5)).Limb((-6, 2, 2.1), (-2, 1.8, 1.8)); // near leg
        clay.Part(Olive).Blob((-12, 20), (-6, 26), (7, 26), (12, 20), (13, 11), (7, 5), (-6, 5), (-12, 11)); // fat body
        clay.Tint(Olive, .25).Oval(2, 13, 8, 6);
        clay.Grid(2, 12, "1./11", Olive);
        clay.Part(Blue).Soft().Blob((-12, 10), (0, 7), (13, 10), (9, 4), (0, 2.4), (-8, 4)); // trousers
        clay.Part(Olive).Oval(9, 29, 5.4, 5.4); // silly head
        // The pupils sit in the outermost columns, so the eyes look away from each other.
        clay.Grid(8, 32, """
            WW...WW
            KW...WK
            .......
            .KKKKK.
            .KWKPP.
            .....P.
            """, Olive);
        clay.Part(Orange).Soft().Tube((8, 34, 1.3), (6, 38, 1.1), (9, 40, .5)).Tube((10, 34, 1.3), (12, 38, 1.1), (10, 40.4, .5));
        clay.Part(Olive, .1).Oval(-5, 29, 6, 5.8); // angry head
        clay.Grid(-7, 32, """
            000..000
            .YK..YK.
            ........
            KKKKKKKK
            WKWKKWKW
            W......W
            """, Olive);
        // An oval slightly larger than the head, cut off below y 32.4, leaves a cap of hair just
        // above the brows at y 32.
        clay.Part(Black).Soft().Clip(bottom: 32.4).Oval(-5, 30, 6.6, 6.2);
        clay.Part(Olive, .05).Join(-10, 20, 5.5).Limb((-10, 20, 4.8), (-15, 12, 4)).Oval(-15, 9, 4, 3.8); // near arm
        clay.Part(Leather).Soft().Limb((-19, 12.6, 1.3), (-11, 11.6, 1.3));
    }
}
