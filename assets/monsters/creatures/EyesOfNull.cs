/*
 * Draws a dark floating body with one large eye, three eyes on stalks and a small one low on its
 * side. Stalks and arms come before the body, which covers their roots, and the eyes come last.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void EyesOfNull(Clay clay)
    {
        // The offset lx, ly moves iris and pupil together. With r above 3 the pupil is two cells
        // wide and starts one cell further left to stay centred.
        void Eye(double x, double y, double r, double lx, double ly, Material iris)
        {
            clay.Part(White, .25).Oval(x, y, r, r).Tint(iris).Oval(x + lx, y + ly, r * .62, r * .62);
            clay.Grid(x + lx - (r > 3 ? 1 : 0), y + ly + 1, r > 3 ? "KK/KK/KK" : "K/K", Steel); // pupil
        }
        clay.Part(Shadow, -.2).Tube((-6, 18, 1.6), (-11, 23, 1.3), (-12, 27, 1.2)); // stalk
        clay.Part(Shadow, -.2).Tube((1, 22, 1.6), (0, 28, 1.3), (2, 31, 1.2)); // stalk
        clay.Part(Shadow, -.2).Tube((7, 18, 1.6), (13, 21, 1.3), (14, 25, 1.2)); // stalk
        clay.Part(Shadow, -.2).Tube((-6, 9, 2), (-11, 6, 1.4), (-11, 1, .6)); // arm
        clay.Part(Shadow, -.2).Tube((6, 9, 2), (11, 5, 1.4), (13, 1, .6)); // arm
        clay.Part(Shadow, -.2).Tube((0, 8, 2), (1, 3, 1.4), (-2, 0, .6)); // arm
        clay.Part(Shadow).Blob((-10, 14), (-7, 21), (0, 24), (7, 21), (10, 14), (7, 7), (0, 5), (-7, 7)); // body
        Eye(2.5, 14.5, 5.6, 1.8, 0, Demon);
        Eye(-12, 28, 2.9, .6, 0, Fire);
        Eye(2, 32, 2.9, .6, 0, Fire);
        Eye(14.5, 26, 2.9, .6, 0, Fire);
        Eye(-6.5, 11, 2.2, .4, 0, Fire);
        clay.Hover(4);
    }
}
