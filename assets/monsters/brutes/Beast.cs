/*
 * Models a shaggy blue brute with a second, bigger mouth in its belly. The far limbs come first
 * and darkest, then body, belly mouth, mane, horns and head, with the near arm last. Mane and
 * horns go down before the head so that it covers their roots.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Beast(Clay clay)
    {
        clay.Part(Blue, -.4).Limb((9, 22, 4.4), (16, 14, 4)).Oval(17, 10, 4, 3.6); // far arm
        clay.Grid(15, 7, "W.W.W/W.W.W");
        clay.Part(Blue, -.4).Limb((5, 8, 4), (6, 3, 3.2)).Limb((6, 2, 2), (10, 1.8, 1.8)); // far leg
        clay.Part(Blue, -.2).Limb((-5, 8, 4.4), (-6, 3, 3.6)).Limb((-6, 2.2, 2.2), (-1, 2, 1.9)); // near leg
        clay.Grid(-3, 2, "W.W").Grid(8, 2, "W.W");
        clay.Part(Blue, -.2).Blob((-13, 22), (-9, 31), (1, 35), (10, 30), (14, 21), (12, 10), (6, 5), (-6, 5), (-12, 11)); // body
        // Order matters inside this mouth: black hollow, then tongue, then both rows of teeth,
        // which would be covered if they came earlier.
        clay.Part(Black).Flat(-.4).Soft().Blob((-7, 15), (0, 18), (9, 15), (8, 8.4), (1, 6.4), (-6, 9)); // mouth in the belly
        clay.Part(Red).Soft().Oval(2, 9, 4, 2);
        clay.Grid(-6, 17, """
            ..W..WW..WW..W..
            .WW..WW..WW..WW.
            .W....W...W...W.
            """);
        clay.Grid(-4, 9, ".W.........W./.WW..W..W.WW./..W..W..W.W..");
        // Nine locks start between x -8 and 11.2. Math.Abs(i - 4) is 0 in the middle and 4 at the
        // ends, so the tips hang down to y 20.5 in the middle and 21.7 at the sides.
        for (int i = 0; i < 9; i++) // shaggy mane
            clay.Part(Black, i % 2 * .15).Soft().Tube((-8 + i * 2.4, 29, 2), (-10 + i * 2.8, 25, 1.9), (-9 + i * 2.7, 20.5 + Math.Abs(i - 4) * .3, .7));
        clay.Part(Bone).Tube((-2, 36, 2.2), (-9, 38, 2), (-10, 44, .7)); // horns
        clay.Part(Bone).Tube((9, 36, 2.2), (16, 38, 2), (16, 44, .7));
        clay.Part(Blue, -.05).Blob((-3, 30), (-3, 36), (3, 39), (10, 37), (12, 32), (13, 28.5), (9, 26), (3, 26.6)); // head
        clay.Grid(2, 35, """
            00...00.
            .RR..RR.
            ........
            .....KKK
            ......K.
            ..KKKKKK
            ...W..W.
            """, Black);
        clay.Part(Blue, -.1).Join(-11, 23, 6).Limb((-11, 23, 5.4), (-16, 14, 4.8)).Oval(-16, 9.6, 4.8, 4.4); // near arm
        clay.Grid(-18, 6, "W..W..W/W..W..W");
    }
}
