/*
 * Draws a tentacled head in layers: two dark raised arms, the head with its eyes and mouth, then
 * four front arms over its lower edge, and last the suckers. The local Arm keeps the arms in one
 * material, leaving brightness and shape to the caller.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Kraken(Clay clay)
    {
        void Arm(double lighter, params (double X, double Y, double Radius)[] points)
        {
            clay.Part(Aqua, lighter).Tube(points);
        }
        Arm(-.35, (-8, 8, 3.6), (-20, 10, 3.2), (-25, 22, 2.7), (-20, 33, 2.1), (-14, 32, 1.4), (-15, 28, .7));
        Arm(-.35, (10, 8, 3.6), (22, 10, 3.2), (27, 22, 2.7), (23, 34, 2.1), (17, 34, 1.4), (17, 30, .7));
        clay.Part(Aqua).Blob((-13, 12), (-15, 24), (-13, 34), (-4, 46), (3, 49), (9, 45), (15, 34), (17, 24), (14, 12), (0, 6)) // head and spots
            .Tint(Green, -.1).Oval(-5, 38, 3, 3.6).Oval(1, 43, 2, 2).Oval(-10, 29, 2, 2.6).Oval(7, 39, 1.6, 2);
        clay.Part(Gold, .2).Oval(-1, 24, 4, 3.6); // eye
        clay.Part(Gold, .2).Oval(10, 24, 4, 3.6); // eye
        clay.Grid(-1, 26, "KK/KK/KK/KK"); // pupil
        clay.Grid(10, 26, "KK/KK/KK/KK"); // pupil
        // The clip cuts the brow flat at 25.5, so it covers the top of the eye, which reaches
        // 27.6, and leaves the rest open. The limb falls towards the middle of the face, which
        // gives the scowl.
        clay.Part(Aqua, -.1).Soft().Clip(bottom: 25.5).Limb((-5, 28, 2.4), (3, 25.5, 1.8)); // brow
        clay.Part(Aqua, -.1).Soft().Clip(bottom: 25.5).Limb((15, 28, 2.4), (7, 25.5, 1.8)); // brow
        clay.Part(Crimson).Flat(0).Blob((-1, 16), (5, 18.5), (11, 16), (9, 10), (1, 10)); // mouth
        clay.Grid(0, 17, "W.W..W.W.W/..W....W.."); // upper teeth
        clay.Grid(2, 11, "W..W..W"); // lower teeth
        // This pair mirrors about x = 1, so -10 answers to 12 and -30 to 32.
        Arm(-.05, (-10, 8, 3.6), (-17, 3, 3.2), (-26, 3, 2.4), (-30, 8, 1.6), (-27, 11, .8));
        Arm(-.05, (12, 8, 3.6), (19, 3, 3.2), (28, 3, 2.4), (32, 8, 1.6), (29, 11, .8));
        Arm(.05, (-3, 9, 3.4), (-6, 2.8, 3), (-14, 1.6, 1.6));
        Arm(.05, (6, 9, 3.4), (9, 2.8, 3), (17, 1.6, 1.6));
        clay.Grid(-24, 3, "d..d..d", second: Pink); // suckers
        clay.Grid(18, 3, "d..d..d", second: Pink); // suckers
        clay.Grid(-25, 24, "d/./d/./d", second: Pink); // suckers
        clay.Grid(26, 24, "d/./d/./d", second: Pink); // suckers
    }
}
