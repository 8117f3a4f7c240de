/*
 * Models a cat whose body is a taco. Call order makes the sandwich: far shell, lettuce, tomato,
 * then the near shell, whose top at y 20.5 is lower than the far shell's 24 and leaves the filling
 * in view. The legs come before both shells, which hide their tops, and the head goes on
 * afterwards.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Tacocat(Clay clay)
    {
        clay.Part(Orange, -.1).Tube((-12, 9, 1.6), (-18, 12, 1.6), (-17, 19, 1.5), (-13, 20, 1.1)); // tail
        clay.FarLegs(Orange, x: (-5, 8), top: 6, radius: (2.2, 1.6));
        clay.NearLegs(Orange, x: (-8, 6), top: 6, radius: (2.4, 1.7));
        clay.Part(Gold, -.2).Blob((-15, 8), (-14, 17), (-7, 24), (2, 24), (9, 19), (11, 9), (0, 5)); // far shell
        // The sine arches the lettuce along the shell's rim: y is 19 at i = 0 and about 23.6 at i
        // = 3. At i = 6 the extra 2 comes off, giving about 16.3, to follow the steep right end
        // down.
        for (int i = 0; i < 7; i++)
            clay.Part(Green, i % 2 * .2).Soft().Oval(-12 + i * 3.4, 19 + Math.Sin(i * .55) * 4.6 - (i > 5 ? 2 : 0), 2.6, 2.2); // lettuce
        foreach (var (x, y) in new[] { (-9, 22), (-1, 25), (6, 21) })
            clay.Part(Red, .1).Soft().Oval(x, y, 1.7, 1.6); // tomato
        clay.Part(Gold, .05).Blob((-16, 6), (-15, 14), (-8, 20), (0, 20.5), (7, 16), (10, 7), (2, 4), (-9, 4)); // near shell
        clay.Grid(-11, 15, """
            2....2....2.
            .......2....
            ..2........2
            .....2...2..
            2..........2
            """, Gold); // crumbs
        clay.Part(Orange, .1).Polygon((6, 20), (5, 28), (11, 23)); // ear
        clay.Part(Orange, .1).Polygon((13, 23), (18, 27.5), (18, 19)); // ear
        clay.Part(Orange, .1).Oval(12, 17, 7, 6.2).Tint(White).Oval(14, 14, 4, 2.6); // head
        clay.Grid(8, 22, ".1.1.1./.1.1.1.", Orange); // stripes
        clay.Grid(9, 18, """
            GK..GK
            GK..GK
            ......
            ..PP..
            .K..K.
            ..KK..
            """); // face
        clay.Patch(Pink).Oval(7.5, 14.5, 1, .8); // cheek
    }
}
