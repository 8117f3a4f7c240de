/*
 * Models an eyeless cave creature whose six legs arch beside its body. Three dark legs come first
 * and three lighter ones last, with body and head between them, and this order gives the depth.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Hunts by touch: it has no eyes, but a mouth all the way round.</summary>
    public static void CaveWalker(Clay clay)
    {
        Leg(-7, -15, 20, -18, -.45);
        Leg(0, 1, 23, 3, -.45);
        Leg(6, 17, 21, 22, -.45);
        clay.Part(Bone).Blob((-17, 12), (-13, 18), (-5, 20), (4, 18.4), (8, 12), (2, 8), (-9, 7.6)); // body
        // The white core is under half as big as its spot and .3 higher: size 2.3 gives a core
        // about 1 wide in radius.
        foreach (var (x, y, size) in new[] { (-12, 14, 1.8), (-6.4, 16.4, 2.3), (.4, 15.6, 1.9) }) // glowing spots
            clay.Part(Aqua, .2).Soft().Oval(x, y, size, size * .9).Tint(White, .3).Oval(x, y + .3, size * .45, size * .4);
        clay.Part(Bone, .15).Join(5, 13, 4).Oval(11, 13, 8, 7.8); // head
        clay.Part(Crimson, .1).Soft().Oval(13, 13, 5.6, 6);
        clay.Part(Black).Flat(-.4).Soft().Oval(13.4, 13, 3.6, 4);
        // The first row lies at y 18 and the others go down to 10, so the teeth ring the dark
        // throat.
        clay.Grid(9, 18, """
            ..W..W..
            .W....W.
            W......W
            ........
            W......W
            ........
            W......W
            .W....W.
            ..W..W..
            """);
        Leg(-10, -20, 16, -22, .1);
        Leg(-3, -9, 15, -10, .1);
        Leg(3, 3, 9, 5, .1);

        // Hips stay at y 10 and feet at .8; callers choose only the knee and the x of hip and
        // foot.
        void Leg(double x, double kneeX, double kneeY, double foot, double lighter) => clay
            .Part(Bone, lighter).Join(x, 10, 2.6).Limb((x, 10, 2), (kneeX, kneeY, 1.4)).Limb((kneeX, kneeY, 1.3), (foot, .8, .7));
    }
}
