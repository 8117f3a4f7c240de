namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Lobster(Clay clay)
    {
        foreach (double angle in (double[])[150, 180, 210]) // tail fan
            clay.Part(Red, -.15).Limb((-15, 8, 2), (-15 + Math.Cos(angle * Math.PI / 180) * 6, 8 + Math.Sin(angle * Math.PI / 180) * 6, 2.6));
        clay.Part(Red).Soft().Tube((8, 14, .6), (14, 24, .5), (8, 31, .4)).Tube((10, 13, .6), (20, 23, .5), (19, 33, .4)); // long feelers
        foreach (double x in (double[])[-5, 0, 5]) clay.Part(Blue, -.4).Limb((x, 6, 1.2), (x + 3, 1, .7));
        clay.Part(Blue, -.2).Limb((9, 10, 2), (15, 14, 1.8)).Blob((13, 13), (14, 19), (18, 23), (19, 18.6), (23, 20), (22, 14), (17, 11)); // small far claw
        for (int i = 0; i < 4; i++) clay.Part(Blue, i % 2 * .12).Oval(-14 + i * 3.8, 8 + i * .5, 3.8, 4 + i * .3); // rings of the tail
        clay.Part(Blue).Blob((-3, 4), (-3, 13), (4, 15.6), (11, 13.6), (14, 9), (10, 4.6)); // body
        clay.Tint(Red, .1).Clip(top: 7).Oval(4, 5, 10, 3);
        clay.Part(White, .3).Soft().Oval(8, 15, 1.9, 1.9).Part(White, .3).Soft().Oval(12.4, 13.6, 1.7, 1.7);
        clay.Grid(8, 16, "K/K").Grid(13, 14, "K").Grid(10, 9, "K.K/.K.");
        foreach (double x in (double[])[-4, 1, 5]) clay.Part(Red, -.1).Limb((x, 5, 1.3), (x - 3, 1, .8)); // near legs
        clay.Part(Red).Limb((5, 6, 1.9), (13, 4, 1.8)); // huge near claw
        clay.Part(Blue, .1).Blob((13, 1), (13, 7), (18, 13), (26, 14), (29, 11), (22, 8.4), (29, 6), (28, 2.4), (20, -.2)).Cut(27, 8.2, 5, 1.1);
        clay.Tint(Red, .1).Oval(13.6, 4, 2.4, 5);
    }
}
