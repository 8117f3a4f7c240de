/*
 * Draws three coiled snakes from one model. ScarletViper shapes the snake in Red and Gold; the
 * other two call Recolour first to swap these materials, then reuse it. What they add goes before
 * that call to lie behind the snake, or after it to lie on top.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void ScarletViper(Clay clay)
    {
        clay.Part(Red, -.2).Tube((-10, 3, 2.2), (-15, 2.4, 1.5), (-18, 5, .6)); // tail
        void Ring(double w, double y, double r)
        {
            clay.Part(Red).Limb((-w, y, r), (w, y, r)).Tint(Gold, .05); // ring of the coil
            // The bands name no material and rely on the Gold tint set just above. For w = 9 they
            // stand at -7.5, -2.5, 2.5 and 7.5; for w = 4 at -2.5 and 2.5.
            for (double x = -w + 1.5; x < w + 1; x += 5)
                clay.Limb((x - .6, y - r, .7), (x + .6, y + r, .7)); // bands
        }
        Ring(9, 3.2, 3.2);
        Ring(6.5, 7.8, 3);
        Ring(4, 12, 2.8);
        clay.Part(Red).Tube((-2, 13, 2.8), (-6, 18, 3), (-1, 22, 3), (3, 25, 2.8)) // neck and belly
            .Tint(Gold, .15).Tube((.5, 13, 1.3), (-3.2, 18, 1.3), (1.4, 20.4, 1.1), (6, 23, 1));
        clay.Part(Red).Blob((-2.5, 25), (-1.5, 30), (5, 32), (11, 29.5), (14.5, 27), (12.5, 24.5), (4, 23)); // head
        clay.Grid(3, 30, """
            00000.
            ..WYK0
            ..WYK.
            """, Red); // eye
        clay.Grid(6, 26, """
            000000000
            .W....W...
            .W....W...
            """, Red); // teeth
        clay.Grid(15, 27, "RRR.R/...R.", Red); // tongue
    }

    public static void GoldenViper(Clay clay)
    {
        clay.Recolour((Red, Gold), (Gold, Orange));
        // Red is mapped to Gold here, so the hood matches the snake drawn over it.
        clay.Part(Red, -.15).Blob((0, 33), (-7, 29), (-9, 23), (-4, 17), (3, 16), (8, 20), (9, 27)); // spread hood
        clay.Tint(Gold).Oval(-4, 24, 2, 3);
        ScarletViper(clay);
    }

    [Fuses]
    public static void DemonViper(Clay clay)
    {
        clay.Recolour((Red, Shadow), (Gold, Fire));
        ScarletViper(clay);
        clay.Part(Bone).Tube((3, 31, 1.6), (-1, 34, 1.3), (-1, 38, .5)); // horns
        clay.Part(Bone).Tube((7, 31.6, 1.5), (6, 35, 1.2), (8, 38, .5));
        // Starts at (-18, 5), where the tail in ScarletViper ends.
        clay.Part(Fire, .1).Glow().Tube((-18, 5, 1.9), (-19, 9, 1.5), (-17, 13, .5)); // burning tip of the tail
    }
}
