/*
 * Shapes a hovering skull with stars in its sockets, and a bizarre variant built on top of it. The
 * variant registers new colours, runs the whole of SkullOfNull, then lays a different jaw over the
 * finished one. Hover is already called inside SkullOfNull, so the variant does not repeat it.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void SkullOfNull(Clay clay)
    {
        // Here d is the sideways bend: (-7, -4) goes from x -7 out to -11 and curls back to -8.6
        // at the tip.
        foreach (var (x, d) in new[] { (-7, -4), (-2, 1), (4, -1), (9, 4) })
            clay.Part(Shadow, -.1).Tube((x, 8, 2), (x + d, 4, 1.6), (x + d * .4, 0, .7)); // shadow arms
        clay.Part(Bone, -.15).Blob((-4, 12), (-3, 6), (4, 4), (11, 5), (13, 12)); // lower jaw
        clay.Grid(0, 8, "0.0.0.0.0/0.0.0.0.0", Bone); // lower teeth
        clay.Part(Bone).Blob((-13, 18), (-11, 27), (-2, 32), (8, 30.5), (14, 24), (14, 16), (11, 12), (3, 11), (-6, 11.5), (-11, 13)); // skull
        clay.Grid(-10, 28, """
            0....
            .00..
            ...0.
            ..0..
            ...0.
            """, Bone); // crack
        clay.Part(Black).Flat(0).Soft().Oval(2, 20, 4, 4.2); // eye socket
        clay.Part(Black).Flat(0).Soft().Oval(11, 20, 2.8, 4); // eye socket
        clay.Grid(0, 21, """
            .PV.
            PWVV
            .VV.
            """); // star in the eye
        clay.Grid(10, 21, "PV/WV/VV"); // star in the eye
        clay.Grid(7, 15, ".K/KK"); // nose
        clay.Grid(0, 12, "W.W.W.W.W.W/W.W.W.W.W.W"); // upper teeth
        clay.Hover(3);
    }

    [Fuses]
    public static void BizarroSkullOfNull(Clay clay)
    {
        clay.Recolour((Bone, Black), (Shadow, Orange), (Black, Gold));
        SkullOfNull(clay);
        // Reaches from y 3 to 14.6, enough to bury both rows of teeth already placed there.
        clay.Part(Black).Soft().Blob((-1, 13), (6, 14.6), (13, 13), (12, 5), (6, 3), (0, 5)); // jaw with the grin upside down
        clay.Grid(1, 11, "....WWW..../..WWKWKWW../.WKWKWKWKW./WWWK...KWWW/WK.......KW");
    }
}
