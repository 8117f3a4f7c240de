/*
 * Builds an upright sword with an eye in its guard, from the blade down to the pommel, then sparks
 * around it.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Sword(Clay clay)
    {
        // The clip keeps the second shade left of x = 0, so a ridge shows. The oval is longer than
        // the blade to keep its round ends out of sight.
        clay.Part(Steel).Polygon((-3, 10), (3, 10), (3, 32), (0, 37), (-3, 32)).Tint(Steel, -.6).Clip(right: 0).Oval(-2, 22, 2, 20); // blade
        clay.Part(Purple).Polygon((-1, 12), (1, 12), (1, 30), (-1, 30)); // inlay
        clay.Part(Gold).Blob((-10, 12), (-8, 8.5), (0, 7.5), (8, 8.5), (10, 12), (5, 11), (0, 12), (-5, 11)); // guard
        clay.Part(White, .3).Oval(0, 9.5, 3.2, 3); // eye
        clay.Grid(0, 11, "RK/RK/RK"); // pupil
        clay.Part(Leather).Limb((0, 6, 1.3), (0, 2.5, 1.3)); // grip
        clay.Part(Gold).Oval(0, 1.2, 2, 1.9); // pommel
        foreach (var (x, y) in new[] { (-8, 20), (7, 26), (9, 17), (-7, 30) })
            clay.Grid(x, y, ".C./CWC/.C.").Glow(); // sparks
        clay.Hover(3);
    }
}
