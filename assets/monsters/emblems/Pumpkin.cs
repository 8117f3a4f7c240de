/*
 * Shapes a lantern pumpkin in a witch's hat, with one vine behind it and one in front. The carved
 * face needs the ribs beneath it, and the hat follows in the order crown, band, brim.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Pumpkin(Clay clay)
    {
        clay.Part(Green, -.2).Tube((9, 10, 1.3), (15, 13, 1.2), (18, 19, 1.1), (15, 23, .9), (13, 20, .6)).Oval(19.6, 16, 2.2, 1.5, 40); // far vine
        // Ribs go on from the outside in, so the middle one overlaps its neighbours; their
        // half-heights grow from 8.6 to 9.8.
        clay.Part(Orange, -.1).Oval(-7, 9.4, 6.4, 8.6).Part(Orange, -.1).Oval(7.6, 9.4, 6.2, 8.6); // ribs of the pumpkin
        clay.Part(Orange).Soft().Oval(-3, 9.4, 6, 9.4).Part(Orange).Soft().Oval(4.6, 9.4, 5.8, 9.4).Part(Orange, .05).Soft().Oval(.8, 9.4, 4.6, 9.8);
        clay.Grid(-6, 15, """
            ..K.......K..
            .KYK.....KYK.
            KYYYK...KYYYK
            KKKKK...KKKKK
            ......K......
            K....KYK....K
            KKKKKKKKKKKKK
            KYYKYYYYYKYYK
            .KYYYKYYKYYK.
            ..KKYYYYYKK..
            ....KKKKK....
            """); // lit from inside
        // The crown is cut flat at 18, and the brim, which reaches from about 16.7 to 20.1, later
        // hides that edge.
        clay.Part(Black, .1).Clip(bottom: 18).Tube((1, 19, 6), (0, 24, 4), (-4, 28, 2.4), (-9, 27, .8)); // witch's hat
        clay.Patch(Purple).Clip(bottom: 18.6, top: 21).Oval(1, 20, 6.4, 4).Grid(1, 22, "YY/YY");
        clay.Part(Black, .15).Oval(1, 18.4, 11, 1.7, -3);
        clay.Part(Green).Tube((-11, 9, 1.4), (-16, 12, 1.3), (-18, 7, 1.1), (-15, 4, .8), (-14, 7, .5)).Oval(-18, 13, 2.2, 1.5, -30); // near vine
    }
}
