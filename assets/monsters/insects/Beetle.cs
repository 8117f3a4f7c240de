/*
 * Builds a horned-jawed beetle on the given Clay, with the head between its two jaws and the dome
 * added after it to cover its back edge, before the near legs finish the figure.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Beetle(Clay clay)
    {
        // Far legs lean 3 units towards the head, while the near ones lean 2 away from it and
        // start at other x values, so the two rows do not hide each other.
        foreach (double x in (double[])[-8, -1, 6]) clay.Part(Black, -.2).Limb((x, 5, 1.5), (x + 3, 1, 1.1)); // far legs
        clay.Part(Leather).Tube((11, 12, 2.2), (17, 16, 2), (22, 13, 1.4), (21, 10, .7)).Limb((18, 16, 1.2), (18, 19.6, .7)); // far jaw
        clay.Part(Blue).Oval(11, 8.4, 6.6, 6.4); // head
        clay.Part(Leather, .15).Tube((14, 5, 2.2), (20, 6, 2), (24, 3.4, 1.4), (22, 1, .7)).Limb((20, 6.6, 1.2), (20.6, 9.6, .7)); // near jaw
        clay.Grid(9, 12, "KKK..KK/KWK..WK/KKK..KK").Grid(10, 6, "K..K/.KK.", Blue);
        clay.Part(Aqua).Blob((-15, 3), (-16, 10), (-11, 18), (-2, 20), (6, 16), (8, 9), (7, 3.4), (-4, 2.4)); // dome
        clay.Tint(Blue, -.1).Clip(top: 6).Oval(-3, 3, 14, 4);
        clay.Grid(-11, 18, "..........000/.......000.../.....00....../....0......../...0........./..0........../..0..........", Aqua); // split of the wings
        clay.Grid(-4, 17, "55../5...", Aqua);
        foreach (double x in (double[])[-10, -4, 3]) clay.Part(Black).Limb((x, 3.4, 1.5), (x - 2, 1.1, 1.1)); // near legs
    }
}
