/*
 * Builds a bone snake from rows of ovals whose centres lie on an ellipse and along a table of
 * points. The calls run from back to front: tail tip, far half of the loop, near ribs, near half,
 * neck, then the head and its teeth. Angles are written in degrees and pass through D, because
 * Math.Cos and Math.Sin take radians.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Skelesnake(Clay clay)
    {
        double D(double a) => a * Math.PI / 180;
        clay.Part(Bone, -.2).Tube((20, 5, 2), (27, 3, 1.4), (32, 8, .6)); // tail tip
        for (int a = 10; a <= 170; a += 16)
            clay.Part(Bone, -.35).Oval(2 + 18 * Math.Cos(D(a)), 9 + 5 * Math.Sin(D(a)), 2.6, 2.6); // far half of the loop
        // Visits the same eleven angles as the near-half loop below, 350 down to 190, so ribs and
        // vertebrae line up. At 270 a rib starts at (.5, 4.5), just left of the vertebra at (2,
        // 4.5).
        for (int a = 350; a >= 190; a -= 16)
        {
            double x = 2 + 19 * Math.Cos(D(a)), y = 9 + 4.5 * Math.Sin(D(a));
            clay.Part(Bone, -.25).Tube((x - 1.5, y, 1.2), (x - 2.6, y - 3, 1.1), (x - .5, y - 5.2, .6)); // ribs of the near half
        }
        for (int a = 350; a >= 180; a -= 16)
            clay.Part(Bone, .1).Oval(2 + 19 * Math.Cos(D(a)), 9 + 4.5 * Math.Sin(D(a)), 3, 3.1); // near half of the loop
        // Both arrays need eight entries, since the two loops that read them count to 8.
        double[] px = [-17, -19, -19, -17, -13, -8, -3, 2], py = [13, 18, 24, 30, 35, 39, 41.5, 44];
        for (int i = 0; i < 8; i++)
            clay.Part(Bone, -.15).Tube((px[i], py[i], 1.6), (px[i] + 6, py[i] - 1.5, 1.4), (px[i] + 8, py[i] - 6, .6)); // ribs of the neck
        for (int i = 0; i < 8; i++)
            clay.Part(Bone, .1).Oval(px[i], py[i], 3.5, 3.3); // neck
        clay.Part(Bone, -.2).Blob((5, 41), (10, 39), (20, 36), (26, 36), (26, 39), (16, 42), (8, 45)); // lower jaw
        clay.Part(Black).Flat(-.3).Soft().Polygon((10, 42), (24, 39), (25, 44), (10, 46)); // mouth
        clay.Part(Bone, .1).Blob((0, 45), (1, 54), (8, 59), (17, 57), (24, 52), (29, 49), (29, 45), (20, 44.5), (10, 45), (5, 43)); // skull
        clay.Part(Bone).Soft().Tube((3, 56, 2.6), (-4, 60, 2), (-10, 59, .6)); // horn
        clay.Grid(12, 55, """
            KKKKK.
            KKKKKK
            KGGGKK
            KGWGK.
            .KKK..
            """); // eye
        clay.Grid(25, 50, "K./.K"); // nostrils
        clay.Grid(13, 45, """
            W...W..W..W.W
            W...W..W..W.W
            W...W........
            """); // upper teeth
        clay.Grid(14, 41, "W..W..W..W"); // lower teeth
    }
}
