/*
 * Shapes a baby demon still sitting in its eggshell and hovering. The body is made whole, then the
 * shell hides its lower part, and the hand and near wing come in front of that.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void DemonSpawn(Clay clay)
    {
        clay.BatWing(Demon, Orange, shoulder: (6, 13), wrist: (11, 19), tips: [(18, 18), (17, 12), (12, 9)], lighter: -.2);
        clay.Part(Demon).Blob((-8, 8), (-8, 16), (-3, 21.5), (4, 21.5), (9, 16), (9, 8), (0, 4)); // egg-shaped baby
        clay.Tint(Orange, .1).Oval(3, 8, 5, 4.4);
        clay.Part(Bone).Tube((1, 20.6, 2), (0, 25, 1.5), (3, 28, .5)); // one horn
        clay.Grid(0, 17, """
            KKK..KKK
            KWK..KWK
            KKK..KKK
            ........
            ..KKKK..
            ..KW.K..
            ..KMMK..
            """);
        // The first eight points are the broken rim, swinging between about 7.5 and 10.5; the last
        // four close the bowl below.
        clay.Part(White, .1).Polygon((-9.5, 8), (-7, 10.5), (-4.5, 7.5), (-1.5, 10.5), (1.5, 7.5), (4.5, 10.5), (7.5, 7.5), (10, 9.5),
            (9.5, 4), (6, 0), (-5, 0), (-9, 4)); // shell
        clay.Tint(Orange).Oval(-5, 4, 1.3, 1.1).Oval(0, 2.6, 1.1, 1).Oval(5.4, 4.4, 1.4, 1.2);
        // Has to follow the shell, or the fingers would disappear behind the rim.
        clay.Part(Demon, .1).Limb((-6, 11, 1.6), (-10.5, 9.4, 1.4)); // hand over the rim
        clay.BatWing(Demon, Orange, shoulder: (-6, 14), wrist: (-12, 21), tips: [(-19, 19), (-18, 12), (-13, 10)]);
        clay.Hover(4);
    }
}
