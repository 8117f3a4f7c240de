/*
 * Builds a burning figure on the given Clay, with the far arm before the flame and the near arm
 * after it, so that the body overlaps one and is overlapped by the other.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void FireSpirit(Clay clay)
    {
        clay.Part(Fire, -.2).Tube((6, 12, 2.4), (13, 14, 2.4), (15, 20, 1.7), (13, 25, .5)); // far arm
        clay.Part(Fire, -.15).Blob((-9, 9), (-8, 18), (-10, 24), (-4, 22), (-3, 31), (2, 25), (7, 30), (7, 21), (11, 20), (9, 9), (4, 2), (0, 0), (-5, 2)); // flame
        // This outline stays inside the flame's, topping out at y 20 against 31, so a border of
        // plain fire remains around the gold.
        clay.Tint(Gold, .2).Blob((-5, 8), (-4, 15), (0, 20), (4, 15), (6, 9), (2, 3), (-2, 3));
        clay.Part(Black, .1).Soft().Polygon((-2, 8), (1, 10), (4, 8), (3, 4), (0, 3)).Grid(0, 8, "O.R/.O./.R."); // coal heart
        clay.Grid(-3, 18, """
            KKK...KKK
            .WK...WK.
            .WK...WK.
            .........
            .KKKKKKK.
            ..KWKWK..
            """);
        clay.Part(Fire, .05).Join(-6, 12, 2.6).Tube((-6, 12, 2.5), (-13, 13, 2.4), (-15, 19, 1.7), (-12, 24, .5)); // near arm
        clay.Part(Fire, .1).Glow().Oval(-7, 29, 1.2, 1.4).Oval(10, 33, 1.1, 1.3).Oval(0, 35, .8, 1); // sparks
        clay.Hover(4);
    }
}
