/*
 * Models an upright rabbit in a waistcoat with a basket of painted eggs. The ears go before the
 * head, which covers their roots. The eggs go before the basket, which hides their lower part, and
 * the near arm comes last so that its hand lies at the basket's rim. The far arm is made first and
 * ends behind the eggs.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void EasterBunny(Clay clay)
    {
        clay.Part(White, -.25).Limb((6, 16, 2.4), (11, 12, 2)); // far arm
        clay.Part(White, -.3).Limb((3, 7, 3.2), (4, 3, 2.6)).Limb((4, 1.8, 1.8), (9, 1.6, 1.6)); // far leg
        clay.Part(White, .1).Oval(-7, 7, 2.8, 2.8); // tail
        clay.Part(White).Limb((-3, 7, 3.6), (-3, 3, 2.8)).Limb((-3, 1.9, 1.9), (3, 1.7, 1.7)); // near leg
        clay.Part(White).Blob((-6, 17), (0, 19), (6, 17), (7, 10), (4, 5), (-4, 5), (-7, 10)); // body
        clay.Part(Blue).Blob((-6.4, 18), (0, 16), (6, 18), (7, 12), (5, 9), (1.6, 11), (-1, 8.6), (-7, 10)); // waistcoat
        clay.Grid(1, 15, "Y/./Y");
        clay.Part(White, -.15).Tube((4, 28, 2), (7, 34, 2.6), (7, 40, 1.4)).Tint(Pink, .1).Tube((4.4, 29, .8), (7.2, 34, 1.2), (7.2, 38, .6)); // far ear
        clay.Part(White).Tube((-2, 28, 2.2), (-4, 34, 2.8), (-7, 40, 1.5)).Tint(Pink, .2).Tube((-1.6, 29, .9), (-3.6, 34, 1.4), (-6, 38, .7)); // near ear
        clay.Part(White, .15).Oval(1.6, 23.6, 6.8, 6); // head
        clay.Grid(1, 26, """
            KK...KK
            KW...KW
            KK...KK
            ..PPP..
            ...K...
            ..WWW..
            ..WWW..
            """);
        clay.Patch(Pink).Oval(-.6, 21.6, 1.3, .9);
        // The two triangles meet at (1, 17.4) and reach 4 to either side.
        clay.Part(Red).Soft().Polygon((1, 17.4), (-3, 19.4), (-3, 15.4)).Polygon((1, 17.4), (5, 19.4), (5, 15.4)); // bow tie
        // The eggs are centred near y 12 with a half-height of 2.4, so they stand up to about y
        // 14, while the basket's rim made next is at y 11.
        clay.Part(Red).Oval(9, 11.6, 2, 2.4).Part(Blue).Oval(13, 12, 2, 2.4).Part(Gold).Oval(16.6, 11.4, 2, 2.4); // painted eggs
        clay.Grid(12, 13, "4.4/.4.", White).Grid(8, 12, "Y.Y").Grid(16, 12, "G.G");
        clay.Part(Wood).Blob((6, 11), (19, 11), (17.6, 4.6), (12.6, 3.4), (7.6, 4.6)); // basket
        // Alternate rows are shifted by one cell, which gives a woven check. Eleven columns from x
        // 7 end at 17, between the basket's upper corners at 6 and 19.
        clay.Grid(7, 10, "1.1.1.1.1.1/.1.1.1.1.1./1.1.1.1.1.1/.1.1.1.1.1.", Wood);
        // The hand ends at (5.4, 11), next to the basket's corner at (6, 11), so moving the basket
        // means moving this stroke as well.
        clay.Part(White, .1).Join(-5, 15, 3).Limb((-5, 15, 2.6), (-1, 10.6, 2.2)).Limb((-1, 10.6, 2.1), (5.4, 11, 1.9)); // near arm
    }
}
