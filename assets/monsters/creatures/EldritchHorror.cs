/*
 * Draws a many-eyed lump with arms behind and in front of it. Rear arms come first and are
 * darkened, so the body hides their roots; eyes, mouth, teeth and tongue follow, and the front
 * arms go over the body's lower edge. Arm and Eye are local helpers that draw on the captured
 * clay.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void EldritchHorror(Clay clay)
    {
        // Takes a radius with each point, so an arm tapers as its points go on, such as from 4 to
        // .8.
        void Arm(Material material, double lighter, params (double X, double Y, double Radius)[] points) =>
            clay.Part(material, lighter).Tube(points);
        Arm(Rot, -.4, (-8, 30, 4), (-20, 38, 3), (-24, 50, 2), (-18, 56, .8));
        Arm(Rot, -.4, (10, 32, 4), (22, 40, 3), (25, 52, 2), (19, 58, .8));
        Arm(Rot, -.4, (0, 38, 4), (-3, 50, 3), (4, 58, 2), (10, 60, .8));
        Arm(Purple, -.3, (-12, 18, 4), (-26, 20, 3), (-32, 30, 2), (-28, 36, .8));
        Arm(Purple, -.3, (14, 18, 4), (27, 20, 3), (33, 30, 2), (29, 36, .8));
        clay.Part(Rot).Blob((-17, 10), (-20, 24), (-13, 37), (0, 42), (14, 38), (20, 26), (18, 11), (8, 5), (-8, 5)) // body and blotches
            .Tint(Purple, -.1).Oval(-13, 30, 4, 5).Oval(10, 36, 4, 2.5).Oval(-15, 14, 3, 5);
        // The iris sits a quarter radius to the right, which turns the gaze that way: r = 5.6
        // moves it 1.4. Above r = 3.5 the pupil is two cells wide and four high, otherwise one by
        // two, so the eye with r = 3.4 gets the small one.
        void Eye(double x, double y, double r, Material colour)
        {
            clay.Part(White, .3).Oval(x, y, r, r).Tint(colour).Oval(x + r * .25, y, r * .62, r * .62);
            if (r > 3.5)
                clay.Grid(x, y + 2, "KK/KK/KK/KK"); // pupil
            else
                clay.Grid(x, y + 1, "K/K"); // pupil
        }
        Eye(6, 28, 5.6, Gold);
        Eye(-6, 32, 3.4, Demon);
        Eye(-11, 24, 2.5, Gold);
        Eye(15, 33, 2.4, Demon);
        Eye(1, 38, 2.2, Gold);
        clay.Part(Crimson).Flat(.1).Blob((-10, 15), (-4, 20), (6, 21), (14, 18), (15, 12), (6, 8), (-5, 9)); // mouth
        clay.Grid(-7, 18, """
            ...W..W..W..W..W.
            .W.W..W..W..W..W.
            .W.............W.
            """); // upper teeth
        clay.Grid(-6, 11, "..W..W..W..W..W./..W..W..W..W..W."); // lower teeth
        clay.Part(Pink).Tube((5, 11, 2.6), (10, 7, 2.4), (17, 5, 1.8), (20, 8, .8)); // tongue
        Arm(Rot, 0, (-10, 9, 4), (-18, 3, 3), (-27, 3, 2), (-31, 8, .8));
        Arm(Rot, 0, (-2, 7, 3.4), (-6, 2, 2.6), (-13, 1.4, 1.3));
        Arm(Rot, 0, (12, 8, 4), (20, 2.6, 3), (28, 3, 2), (32, 8, .8));
        // Suckers go on after the front arms they mark.
        clay.Grid(-26, 3, "d..d..d", second: Purple); // suckers
        clay.Grid(18, 3, "d..d..d", second: Purple); // suckers
    }
}
