/*
 * Builds a horned beetle on the given Clay, with the dome added after the head to cover its back
 * edge and the near legs after the dome.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void GoldenBeetle(Clay clay)
    {
        foreach (double x in (double[])[-7, 0, 7]) clay.Part(Leather, -.2).Limb((x, 5, 1.5), (x + 2, 1, 1.1)); // far legs
        clay.Part(Leather, .1).Tube((11, 12, 3), (17, 15, 2.4), (19, 21, 1.6), (15, 25, .6)); // horn
        clay.Part(Leather, .1).Oval(10, 8, 6.6, 6.2); // head
        clay.Grid(8, 11, "KK..KK/WK..WK/KK..KK").Grid(9, 6, "K..K/.KK.");
        clay.Part(Gold).Blob((-15, 3), (-15, 11), (-9, 18), (-1, 19), (6, 14), (7, 3.4), (-4, 2.4)); // dome
        clay.Tint(Orange, -.1).Clip(top: 5).Oval(-3, 3, 14, 3);
        // Seven rows curve the split from x 0 at y 17 back to x -8 at y 11, across the dome.
        clay.Grid(-10, 17, "..........00/.......000../.....00...../....0......./...0......../..0........./..0.........", Gold); // split of the wings
        clay.Grid(-5, 16, "55./555/.5.", Gold);
        foreach (double x in (double[])[-9, -3, 4]) clay.Part(Leather).Limb((x, 3.4, 1.5), (x - 2, 1.1, 1.1)); // near legs
    }
}
