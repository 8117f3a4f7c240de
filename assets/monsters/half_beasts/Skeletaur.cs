/*
 * Builds a skeleton centaur with a lance on the given Clay. The local function Legs adds a hind
 * and a front leg per call, darker before the spine and ribs and lighter after them, which puts
 * the trunk between far and near legs. The rider follows, and the near arm comes last so that its
 * hand lies on the lance.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Skeletaur(Clay clay)
    {
        clay.Part(Bone, -.1).Tube((-12, 14, 1.1), (-17, 13, 1), (-19, 8, .5)); // tail
        Legs(-7, 9, -.4);
        clay.Part(Bone, -.1).Tube((-12, 14, 1.8), (-4, 14.6, 1.5), (4, 14.4, 1.6)); // spine
        // Five ribs in steps of 2.5: i = 0 starts at x -6 and i = 4 at x 4, where the spine ends.
        for (int i = 0; i < 5; i++) clay.Part(Bone).Tube((-6 + i * 2.5, 14, .9), (-7.4 + i * 2.5, 10.4, .9), (-5.4 + i * 2.5, 7.4, .6)); // horse ribs
        clay.Part(Bone).Oval(-10, 12.6, 2.9, 3).Part(Bone).Oval(6.6, 12.6, 2.8, 3.2);
        Legs(-10, 6.5, .05);
        clay.Part(Wood).Limb((2, 17, .9), (27, 27, .8)).Part(Steel).Polygon((25, 28.4), (33, 30), (27, 24.6)); // lance ...
        clay.Part(Red).Soft().Polygon((15, 22), (17, 14), (19, 18), (21, 15), (23, 19), (24, 25.6)); // ... with a torn flag
        clay.Grid(2, 24, """
            .44444444.
            4...44...4
            .44444444.
            4...44...4
            ..444444..
            ....44....
            ....44....
            ....44....
            """, Bone, line: true); // rider's ribs
        clay.Part(Bone, .1).Oval(7.4, 29, 5.6, 5).Limb((6, 24.6, 1.6), (11, 24.6, 1.5)); // skull
        clay.Grid(6, 30, ".KKK.KKK/.KRK.KRK/.KKK.KKK/...K.K../......../.K.K.K.K", Bone);
        clay.Part(Iron).Soft().Clip(bottom: 30.6).Oval(7.4, 29.4, 6.2, 5.6).Part(Red).Soft().Tube((5, 35, 1.2), (0, 37, 1.7), (-4, 34, .7)); // helmet
        clay.Part(Bone, .1).Limb((2.6, 22.6, 1.1), (0, 18, 1)).Limb((0, 18, 1), (5, 18, 1)).Oval(5.6, 18.4, 1.6, 1.5); // near arm

        void Legs(double hind, double front, double lighter)
        {
            // The cast gives the collection expression a type, which foreach needs to loop over
            // it.
            foreach (double x in (double[])[hind, front])
            {
                clay.Part(Bone, lighter).Limb((x, 11, 1.4), (x - .6, 6.6, 1)).Oval(x - .6, 6, 1.4, 1.3).Limb((x - .6, 6, .9), (x, 2.4, .9));
                // The hoof is .1 lighter than its leg: -.4 gives -.3 on the far side and .05 gives
                // .15 on the near one.
                clay.Part(Black, lighter + .1).Limb((x - .4, 1.2, 1.4), (x + 1, 1.1, 1.3));
            }
        }
    }
}
