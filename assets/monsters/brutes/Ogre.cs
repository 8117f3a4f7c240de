/*
 * Paints an ogre with a spiked club, from the far arm to the near one. Clothing and small marks
 * come right after the body part they lie on, and each would vanish under it if moved earlier.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Ogre(Clay clay)
    {
        clay.Part(Olive, -.2).Limb((9, 20, 4), (15, 12, 3.3)).Oval(15.5, 10.5, 3.6, 3.4); // far arm
        // 21 rows run from y 32 down to 12. The handle is in the fourth and fifth columns, x 17
        // and 18, and its end overlaps the top of the hand, which reaches y 13.9. Moving the hand
        // means moving this grid as well.
        clay.Grid(14, 32, """
            ..2334..
            .234443.
            .2W4434W
            .233443.
            W23443K.
            .122343.
            ..23343W
            .WK2343.
            ..1233..
            ..1233..
            ...233..
            ...123..
            ...123..
            ...122..
            ...12...
            ...12...
            ...12...
            ...12...
            ...12...
            ...12...
            ...12...
            """, Wood, line: true); // club
        clay.Part(Olive, -.25).Limb((5, 7, 4), (6, 2.4, 3.3)).Limb((6, 2, 2), (9.5, 1.8, 1.8)); // far leg
        clay.Part(Olive).Limb((-5, 7, 4.4), (-6, 2.4, 3.5)).Limb((-6, 2.2, 2.2), (-2, 1.9, 1.9)); // near leg
        clay.Grid(-3, 2, "W.W"); // toes
        clay.Grid(8, 2, "W.W"); // toes
        clay.Part(Olive).Blob((-11, 20), (-5, 25), (6, 25), (11, 20), (11.5, 10), (6, 5), (-5, 5), (-11, 10)).Tint(Olive, .3).Oval(3, 13, 7, 5); // belly
        clay.Grid(4, 12, "1/1", Olive); // navel
        clay.Patch(Leather).Blob((-11, 9), (0, 7), (11.5, 9), (9, 3), (5, 5.5), (1, 2.5), (-3, 5), (-8, 3)); // loincloth
        clay.Part(Gold, .1).Soft().Oval(1, 8, 2, 1.9); // buckle
        clay.Grid(-4, 22, "1......1/.11..11.", Olive); // chest
        clay.Part(Olive, .1).Oval(4, 26.5, 7.4, 6.6); // head
        clay.Part(Olive, .1).Oval(-4, 28, 2.6, 1.8, -20); // ear
        clay.Part(Demon).Soft().Blob((-1, 32), (1, 37), (3, 34.5), (5, 37.5), (6, 34.5), (9, 35), (8, 31.5), (4, 33)); // tuft
        // The two W columns are tusks at x 1 and 7, y 25 and 24, on either side of the mouth.
        clay.Grid(0, 30, """
            000...000
            .0YK.YK0.
            ..KK.KK..
            .........
            .0000000.
            .W0KKK0W.
            .W.....W.
            """, Olive); // face
        clay.Part(Olive, .05).Join(-9, 21, 5.5).Limb((-9, 20, 4.6), (-13.5, 12, 4.1)).Oval(-13.5, 9, 4.2, 4); // near arm
        clay.Part(Leather).Soft().Limb((-17, 12.4, 1.4), (-10, 11.4, 1.4)); // bracer
        // The two studs land at x -15 and -12 on the bracer, which has to be there first.
        clay.Grid(-16, 13, ".5..5.", Steel); // studs
    }
}
