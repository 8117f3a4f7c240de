namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Beetle(Clay clay)
    {
        foreach (double x in (double[])[-8, -1, 6]) clay.Part(Black, -.2).Limb((x, 5, 1.3), (x + 2, 1, 1)); // far legs
        clay.Part(Black).Tube((12, 10, 1.8), (18, 13, 1.6), (20, 9, 1), (18, 7, .6)).Limb((18, 13, 1), (17, 15, .6)); // far jaw
        clay.Part(Blue).Blob((6, 4), (6, 11), (10, 13.6), (15, 11), (16, 6), (11, 3)); // head
        clay.Part(Black, .15).Tube((13, 6, 1.9), (20, 6, 1.7), (22, 2.6, 1), (20, 1.4, .6)).Limb((19, 6, 1), (19, 3, .6)); // near jaw
        clay.Grid(11, 11, "WK/KK").Part(Black).Soft().Tube((10, 13, .7), (11, 17, .6), (14, 18, .9));
        clay.Part(Aqua).Blob((-14, 3), (-14, 10), (-8, 17), (0, 17.6), (8, 13), (9, 3.4), (-2, 2.6)); // dome
        clay.Tint(Blue, -.1).Clip(top: 6).Oval(-2, 3, 14, 4);
        clay.Grid(-11, 16, "........000/.....000.../...00....../..0......../.0........./0..........", Aqua); // split of the wings
        clay.Grid(-3, 15, "5.../.5../", Aqua);
        foreach (double x in (double[])[-9, -2, 5]) clay.Part(Black).Limb((x, 3.4, 1.3), (x - 2, 1, 1)); // near legs
    }
}
