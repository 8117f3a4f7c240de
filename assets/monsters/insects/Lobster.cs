/*
 * Builds a lobster with one small and one huge claw on the given Clay, working from the far side
 * to the near one, with the tail fan placed by angle and the tail rings by index.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Lobster(Clay clay)
    {
        // Angles are degrees around the joint at (-17, 9), at a distance of 6: 140 ends near
        // (-21.6, 12.9) and 210 near (-22.2, 6). Math.Cos and Math.Sin take radians, hence the
        // factor.
        foreach (double angle in (double[])[140, 175, 210]) // tail fan
            clay.Part(Red, -.15).Limb((-17, 9, 2.2), (-17 + Math.Cos(angle * Math.PI / 180) * 6, 9 + Math.Sin(angle * Math.PI / 180) * 6, 3));
        clay.Part(Red).Soft().Tube((2, 18, .8), (-2, 27, .7), (-9, 32, .5)).Tube((6, 18, .8), (5, 28, .7), (0, 36, .5)); // long feelers
        foreach (double x in (double[])[-7, -2, 3]) clay.Part(Blue, -.4).Limb((x, 6, 1.4), (x + 3, 1, .9));
        clay.Part(Blue, -.2).Limb((8, 11, 2.2), (15, 17, 2)).Blob((13, 16), (12, 22), (15, 28), (18, 23), (22, 27), (23, 20), (19, 15)); // small far claw
        // The shade alternates 0, .12, 0, .12. Centres lie 3.8 apart with a half width of 4.2, so
        // the rings overlap, and they grow taller towards the head.
        for (int i = 0; i < 4; i++) clay.Part(Blue, i % 2 * .12).Oval(-16 + i * 3.8, 8.4 + i * .5, 4.2, 4.6 + i * .4); // rings of the tail
        clay.Part(Blue, .05).Blob((-6, 4), (-6, 13), (0, 18), (8, 17), (12, 11), (8, 4)); // head
        clay.Tint(Red, .1).Clip(top: 6.4).Oval(2, 5, 10, 3);
        clay.Part(Blue).Limb((1, 17, 1.4), (0, 20, 1.4)).Limb((7, 17, 1.4), (8, 20, 1.4)); // eyes on stalks
        clay.Part(White, .3).Oval(0, 21.4, 3, 3).Part(White, .3).Oval(8, 21.4, 3, 3).Grid(1, 23, "KK.....KK/KK.....KK/KK.....KK");
        clay.Grid(0, 11, "K......K/.KKKKKK.");
        foreach (double x in (double[])[-6, -1, 4]) clay.Part(Red, -.1).Limb((x, 5, 1.5), (x - 3, 1.1, 1)); // near legs
        clay.Part(Red).Limb((5, 7, 2.2), (14, 5, 2)); // huge near claw
        clay.Part(Blue, .1).Blob((13, 1), (13, 8), (18, 14), (26, 15), (29, 12), (22, 9), (29, 6.4), (28, 2.4), (20, -.2)).Cut(27, 9, 5.6, 1.3);
        clay.Tint(Red, .1).Oval(13.6, 4.4, 2.4, 5.4);
    }
}
