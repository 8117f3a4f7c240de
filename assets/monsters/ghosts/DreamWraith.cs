/*
 * Adds a floating sleeper's shapes to the given Clay from far to near, an order on which the face
 * depends, since hood, dark oval and star grid each lie on the one before.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void DreamWraith(Clay clay)
    {
        clay.Part(Aqua, -.2).Limb((4, 17, 2.4), (11, 15, 2)); // far arm
        clay.Part(Pink).Polygon((-6, 21), (6, 21), (8, 11), (10, 4), (6, 6), (4, 0), (1, 5), (-3, 0), (-5, 6), (-10, 3), (-8, 12)); // ragged cloak
        // The oval spans y -4 to 10 and the clip at 8 takes off its top, so the aqua stays on the
        // lower cloak.
        clay.Tint(Aqua).Clip(top: 8).Oval(0, 3, 13, 7);
        clay.Part(White, .15).Blob((5, 17), (6, 11), (14, 9.4), (19, 11), (18.4, 17.4), (12, 18)).Grid(8, 15, "P....P/...P.../P....P"); // pillow
        clay.Part(Pink, .1).Blob((-8, 21), (-7, 29), (0, 34), (7, 31), (9.4, 24), (5, 18), (-4, 18)); // hood
        clay.Part(Black).Flat(-.2).Soft().Oval(2.6, 24.6, 5, 5.4);
        clay.Grid(-1, 29, """
            ....Y..
            .W.....
            .CC..CC
            CCC.CCC
            .......
            ..W...Y
            .....W.
            """); // stars inside the face
        clay.Part(Gold, .3).Tube((3, 41, .7), (-1.4, 39.6, 1.7), (-2, 35.4, 1.8), (2.4, 34, .7)); // crescent moon
        clay.Part(Aqua, .05).Join(-6, 18, 3).Limb((-6, 18, 2.6), (-9, 11, 2.3)).Part(Aqua, .2).Oval(-9.4, 9.4, 1.8, 1.7); // near arm
        clay.Hover(4);
    }
}
