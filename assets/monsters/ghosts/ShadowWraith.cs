/*
 * Shapes a smoky figure on the given Clay, with the far arm and claws before the body and the
 * wisps, face and near arm after it.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void ShadowWraith(Clay clay)
    {
        clay.Part(Black, -.25).Tube((3, 22, 1.9), (10, 22, 1.5), (14, 16, 1)); // far arm
        // The three claws share the arm's last point, (14, 16), and start at radius .9, just under
        // its 1.
        clay.Part(Black, -.1).Limb((14, 16, .9), (18, 13, .5)).Limb((14, 16, .9), (16, 10, .5)).Limb((14, 16, .9), (13, 10.6, .5));
        // The centre line swings from side to side while the radius shrinks from 5 to .6, which
        // makes the lower end trail off.
        clay.Part(Black).Tube((1, 31, 4.6), (-1, 24, 5), (1, 16, 4.2), (-3, 9, 3), (2, 4, 1.9), (-4, 0, .6)); // body like smoke
        clay.Part(Black, .1).Soft().Tube((-2, 34, 2.2), (-6, 37, 1.5), (-4, 41, .5)).Part(Black, .1).Soft().Tube((3, 34, 2), (4, 38, 1.4), (8, 40, .5)); // wisps
        clay.Grid(-2, 32, """
            RR.....RR
            .RR...RR.
            .........
            R.......R
            RR.R.R.RR
            .RRRRRRR.
            """); // two slits and a grin
        clay.Part(Black, .1).Join(-4, 23, 2.6).Tube((-4, 23, 2.1), (-11, 20, 1.7), (-12, 13, 1.1)); // near arm
        clay.Part(Black, .2).Limb((-12, 13, .9), (-16, 9, .5)).Limb((-12, 13, .9), (-12.6, 7.4, .5)).Limb((-12, 13, .9), (-9, 8.6, .5));
        clay.Part(Black).Glow().Oval(-9, 3, 1.3, 1.1).Oval(7, 7, 1.2, 1);
        clay.Hover(4);
    }
}
