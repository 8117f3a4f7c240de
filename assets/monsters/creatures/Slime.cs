/*
 * Draws a slime as one body with darker and lighter tints, then shine, face and loose drops on
 * top.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Slime(Clay clay)
    {
        clay.Part(Lime).Blob((-13, 0), (-13, 4), (-10, 12), (-3, 17.5), (5, 16), (11.5, 9.5), (13, 3), (12.5, 0), (0, -.4)) // body
            .Tint(Lime, -.3).Blob((-8, 3), (-8, 7), (-4, 10), (-1, 6), (-3, 3))
            .Tint(Lime, .5).Oval(1, 2.6, 9, 1.6);
        clay.Grid(-8, 14, """
            ..4555
            .455..
            45....
            4.....
            """, Lime); // shine
        clay.Grid(-8, 8, "44./4.4/.44", Lime); // shine
        clay.Grid(-3, 5, ".4/44", Lime); // shine
        clay.Grid(1, 12, """
            KK...KK
            WK...WK
            KK...KK
            KK...KK
            .......
            .KKKKK.
            .KMPMK.
            ..KKK..
            """); // face
        // Begins at x = 13, the body's right edge, so it looks attached.
        clay.Part(Lime).Blob((13, 0), (13, 3), (16, 4), (18, 2), (17, 0)); // drip at the front
        // Its right side ends at -13.3, which leaves a small gap to the body.
        clay.Part(Lime, .2).Oval(-15, 1.6, 1.7, 1.6); // drop behind
    }
}
