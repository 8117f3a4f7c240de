/*
 * Models a tiger facing right with burning paws. Stripes are made in two ways: Tint bands chained
 * to the tail and body, and Grid cells laid over the legs and head once those exist. The flames go
 * on last, over the finished paws.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Tiger(Clay clay)
    {
        clay.Part(Orange, -.1).Tube((-13, 13, 1.7), (-19, 13, 1.6), (-22, 19, 1.6), (-19, 22, 1.2)) // tail
            .Tint(Black).Oval(-18, 13, .8, 2).Oval(-21.5, 17, 2, .8).Oval(-20, 22, 2, 1.2);
        clay.FarLegs(Orange, x: (-7, 9), top: 8, radius: (2.9, 1.8));
        // The stripes begin at y 18, above the outline points at 17.5 and 16.5, so they reach the
        // very edge of the back.
        clay.Part(Orange).Blob((-15, 12), (-11, 17.5), (0, 16.5), (8, 18.5), (12, 13), (8, 7), (-1, 7.5), (-12, 7)) // body
            .Tint(Black).Polygon((-9, 18), (-7, 18), (-7.5, 10)).Polygon((-4, 18), (-2, 18), (-2.5, 10)).Polygon((1, 18), (3, 18), (2.5, 11));
        clay.NearLegs(Orange, x: (-10.5, 6), top: 9, radius: (3.6, 2));
        clay.Grid(-13, 8, """
            KKK..
            ....
            .KKK
            """, Orange); // stripes on the leg
        clay.Grid(4, 7, "KKK/.../KKK", Orange); // stripes on the leg
        clay.Part(Orange, .1).Oval(7, 25, 2.2, 2.2); // ear
        clay.Part(Orange, .1).Oval(15, 25, 2, 2.1); // ear
        clay.Part(Orange, .1).Oval(11.5, 19.5, 7, 6.4).Tint(White).Oval(14, 16.5, 5, 3.2); // head and muzzle
        clay.Grid(8, 25, """
            K.K.K.K
            .KKK.K.
            ..K.K..
            """); // stripes
        clay.Grid(5, 20, "KK/../KK"); // stripes
        clay.Grid(10, 21, """
            00...00
            .YK..YK
            .......
            """, Orange); // eyes
        clay.Grid(13, 18, "PPP/.P."); // nose
        clay.Grid(12, 16, """
            KKKKK
            W...W
            W...W
            """); // mouth
        // A collection expression has no type of its own, so foreach needs the int[] cast. The
        // flames trail 6 back and 6 up: from (-14, 2) to (-20, 8), and from (7, 2) to (1, 8).
        foreach (int x in (int[])[-14, 7])
            clay.Part(Fire, .1).Tube((x, 2, 2), (x - 4, 4, 1.5), (x - 6, 8, .5)); // burning paws
    }
}
