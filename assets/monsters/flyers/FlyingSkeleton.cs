/*
 * Shapes a hovering skeleton with bare wing bones and a scythe. Both wings come from the local
 * function Wing and go down before the rest, and the far arm follows the scythe so that its hand
 * grips the shaft.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void FlyingSkeleton(Clay clay)
    {
        Wing(1, -.25);
        Wing(-1, 0);
        clay.Part(Wood).Limb((10, 4, .8), (16, 30, .8)); // scythe
        clay.Part(Iron).Blob((15, 32), (22, 33), (28, 29), (30, 24), (24, 28), (16, 29));
        clay.Part(Bone, -.2).Limb((2, 15, 1), (7, 14, .9)).Limb((7, 14, .9), (11, 12, .9)).Oval(11.4, 12, 1.6, 1.5); // far arm
        clay.Grid(-4, 17, """
            .444444..
            4..44..4.
            .444444..
            4..44..4.
            .444444..
            ...44....
            ..4444...
            .44..44..
            """, Bone, line: true); // rib cage
        clay.Part(Bone, .1).Oval(1, 21, 6, 5.2).Limb((0, 16.6, 1.6), (4.5, 16.6, 1.6)); // skull
        clay.Grid(0, 22, ".KKK.KKK/.KCK.KCK/.KKK.KKK/...K.K../......../.K.K.K.K", Bone);
        clay.Part(Bone, .1).Limb((-4, 15, 1), (-7, 10, .9)).Limb((-7, 10, .9), (-4, 7, .9)).Oval(-3.6, 6.4, 1.6, 1.5); // near arm
        clay.Hover(7);

        // side is 1 or -1 and mirrors the x values about zero.
        void Wing(int side, double lighter)
        {
            double x = side * 3, wrist = side * 13;
            // The middle point is halfway from wrist to tip, pushed 1 outwards and 2 up, which
            // arches the finger: (13, 27), (21, 27), (27, 23). Dividing by 2.0 keeps the half for
            // the tip at height 14.
            foreach (var (tipX, tipY) in new[] { (27, 23), (26, 14), (20, 8) }) // fingers without skin
                clay.Part(Bone, lighter).Tube((wrist, 27, 1), ((side * tipX + wrist) / 2 + side, (tipY + 27) / 2.0 + 2, .9), (side * tipX, tipY, .5));
            clay.Part(Bone, lighter).Limb((x, 16, 1.3), (side * 9, 19, 1.1)).Limb((side * 9, 19, 1.1), (wrist, 27, 1.3));
        }
    }
}
