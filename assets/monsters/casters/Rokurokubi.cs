/*
 * Models a kimono-clad woman whose long neck loops up and over to a head beside her body. It works
 * directly on the caller's Clay, without clay.Person. The body stays left of x = 0, the neck
 * bridges the gap, and hair, face and features are stacked at its far end.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Rokurokubi(Clay clay)
    {
        clay.Part(Red, -.25).Limb((-3, 13, 2.6), (3, 9, 3)); // far sleeve
        clay.Part(Skin).Oval(4, 8, 1.7, 1.6);
        clay.Part(Red).Blob((-12, 16), (-5, 16), (-3, 9), (-1, 1), (-8, -.2), (-17, 1), (-14, 9)); // kimono
        clay.Tint(Pink).Oval(-12, 4, 1.6, 1.5).Oval(-5, 3, 1.5, 1.4).Oval(-8.6, 6, 1.2, 1.1).Tint(Gold).Oval(-9, .4, 10, .9);
        clay.Part(Gold).Soft().Polygon((-13.4, 11.4), (-3.6, 11.4), (-3.2, 7.6), (-14, 7.6)); // sash
        clay.Part(Red, .2).Soft().Oval(-13.6, 9.6, 2, 2.2); // its bow
        clay.Part(White, .2).Soft().Polygon((-11.4, 16.6), (-5.6, 16.6), (-8.4, 11.6)); // collar
        // The radius stays 1.9 throughout, so the neck keeps an even width. It leaves the collar
        // at (-8.4, 16), peaks at (-6, 39) and comes down to (6, 26) under the hair; a moved head
        // needs a new last point.
        clay.Part(White, .2).Tube((-8.4, 16, 1.9), (-9, 23, 1.9), (-15, 29, 1.9), (-14, 37, 1.9), (-6, 39, 1.9), (-2, 33, 1.9), (0, 27, 1.9), (6, 26, 1.9)); // neck
        clay.Part(Black).Oval(5.6, 39.4, 3.8, 3.2); // bun
        clay.Part(Gold).Limb((-.6, 42, .8), (11, 37, .8)).Part(Red, .1).Oval(-1, 42, 1.4, 1.3); // hairpin
        clay.Part(Black).Oval(8.6, 31.6, 7.4, 7); // hair
        // The clip at y = 34.6 cuts the top of the face, so the black hair behind shows as a
        // fringe.
        clay.Part(White, .35).Soft().Clip(top: 34.6).Oval(10.6, 30.6, 5.6, 6); // face
        clay.Grid(9, 33, """
            00..00
            ......
            KK..KK
            RK..RK
            ......
            ......
            ..RR..
            """, Black);
        clay.Patch(Pink).Oval(7.6, 28.6, 1.2, .9);
        clay.Part(Red, .1).Join(-12, 14, 3).Limb((-12, 13.4, 2.6), (-16, 8, 3)).Part(Skin).Oval(-16.6, 5.4, 1.7, 1.5); // near sleeve
    }
}
