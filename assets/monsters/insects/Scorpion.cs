namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Scorpion(Clay clay)
    {
        foreach (double x in (double[])[-7, -2, 3]) clay.Part(Tan, -.35).Limb((x, 6, 1.2), (x + 4, 9, 1)).Limb((x + 4, 9, .9), (x + 6, 1, .6)); // far legs
        clay.Part(Tan, -.25).Limb((8, 8, 1.7), (14, 13, 1.5)).Blob((13, 12), (14, 17), (19, 19), (18, 15.6), (22, 14), (18, 11)); // far claw
        var tail = new[] { (-14, 9), (-18, 14), (-18, 20), (-14, 25), (-8, 27), (-3, 26) }; // tail over the head ...
        foreach (var (x, y) in tail) clay.Part(Tan, .05).Oval(x, y, 3.2, 3);
        clay.Part(Leather).Oval(2, 23.6, 3, 2.8).Part(Leather).Tube((4, 22, 1.4), (6, 19.6, .9), (5, 17.6, .4)); // ... with its sting ...
        clay.Grid(5, 17, "R/R"); // ... and a drop
        for (int i = 0; i < 4; i++) clay.Part(Tan, i % 2 * .1).Oval(-11 + i * 4.4, 7, 4, 4 - i * .1); // rings of the body
        clay.Part(Tan, .15).Blob((2, 9), (5, 12), (10, 10.6), (11, 6.4), (7, 3.6), (2, 4.4)); // head
        clay.Grid(6, 10, "KK.K/KR.K").Grid(8, 6, "K.K/.K.");
        foreach (double x in (double[])[-9, -4, 1]) clay.Part(Tan).Limb((x, 5, 1.3), (x - 4, 8, 1)).Limb((x - 4, 8, .9), (x - 6, 1, .6)); // near legs
        clay.Part(Tan, .1).Limb((7, 5, 1.8), (13, 4, 1.6)).Blob((12, 2), (13, 7.4), (18, 10), (18, 6.6), (22, 5), (18, 1)); // near claw
    }
}
