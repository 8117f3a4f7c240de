namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void GoldenBeetle(Clay clay)
    {
        foreach (double x in new[] { -7, 0, 7 })
            clay.Part(Leather, -.2).Limb((x, 5, 1.2), (x + 1, 1, .9)); // far legs
        clay.Part(Leather).Tube((12, 8, 1.8), (17, 11, 1.4), (17, 16, 1), (14, 18, .6)); // horn
        clay.Part(Leather).Blob((6, 3), (7, 11), (13, 11), (15, 7), (12, 3)); // head
        clay.Grid(11, 9, "WK/KK"); // eye
        clay.Part(Gold).Blob((-13, 3), (-12, 10), (-6, 16), (1, 16.5), (8, 12), (9, 3), (-2, 2.5)); // dome
        clay.Grid(-6, 16, """
            .......00
            ....000..
            ..00.....
            00.......
            """, Gold).Tint(Orange, -.1).Clip(bottom: -9, top: 5).Oval(-2, 3, 13, 2); // split of the wings
        clay.Part(Leather).Limb((-8, 3, 1.2), (-10, 1, .9)).Limb((-1, 3, 1.2), (0, 1, .9)).Limb((6, 3, 1.2), (8, 1, .9)); // near legs
    }
}
