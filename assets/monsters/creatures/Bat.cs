/*
 * Draws two bats that share no code apart from the calls on the clay. Bat takes its wings from
 * BatWing, one call for the far side and one for the near side, before the body covers their
 * roots. UndeadBat builds torn wings itself in a mirrored loop, then adds body, ears, skull and a
 * loose eye. Both finish with Hover(8).
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Bat(Clay clay)
    {
        // The x values of the two wings are close to mirrored but not equal, so change them
        // separately.
        clay.BatWing(Purple, Shadow, shoulder: (4, 13), wrist: (12, 22), tips: [(22, 18), (20, 8), (13, 6), (7, 7)], lighter: -.1); // far wing
        clay.BatWing(Purple, Shadow, shoulder: (-3, 13), wrist: (-11, 22), tips: [(-22, 18), (-19, 8), (-12, 6), (-6, 7)], lighter: .1); // near wing
        clay.Part(Purple, -.1).Polygon((-4, 16), (-5, 25), (1, 19)); // ear
        clay.Part(Purple).Polygon((3, 19), (8, 25), (8, 16)); // ear
        clay.Part(Purple).Oval(1.5, 12, 6.5, 7).Tint(Pink).Oval(3, 7.5, 3.6, 3); // body
        clay.Grid(0, 16, """
            0....0
            KY..YK
            .YK.KY
            """, Purple); // eyes
        clay.Grid(0, 11, """
            KKKKKK
            KW..WK
            .W..W.
            """); // fangs
        clay.Part(Purple).Limb((-1, 5, 1), (-1, 3.5, 1)).Limb((4, 5, 1), (4, 3.5, 1)); // feet
        clay.Hover(8);
    }

    public static void UndeadBat(Clay clay)
    {
        // Multiplying x by side mirrors the wing: the corner (13, 24) becomes (-13, 24). The same
        // factor darkens the right wing by .12 and lightens the left one, which is drawn second.
        foreach (int side in (int[])[1, -1]) // torn skin on bone wings
        {
            clay.Part(Rot, side * -.12).Polygon((side * 4, 13), (side * 13, 24), (side * 21, 18), (side * 18, 12), (side * 15, 14), (side * 14, 7), (side * 10, 10), (side * 8, 6));
            clay.Part(Bone).Soft().Limb((side * 13, 24, .9), (side * 24, 16, .6)).Limb((side * 13, 24, .9), (side * 15, 6, .6));
            clay.Part(Bone, .1).Limb((side * 4, 14, 1.4), (side * 13, 24, 1.3));
        }
        clay.Part(Rot).Oval(1, 7, 4.6, 4.4).Grid(-2, 8, ".444444/......./..4444.", Bone).Part(Rot).Limb((-1, 4, 1), (-1, 2.4, 1)).Limb((3, 4, 1), (3, 2.4, 1)); // body
        clay.Part(Rot).Polygon((-7, 17), (-8, 28), (0, 22)).Tint(Pink, -.2).Polygon((-6, 19), (-7, 25), (-3, 21)); // ears
        clay.Part(Rot).Polygon((2, 22), (10, 28), (9, 17)).Tint(Pink, -.2).Polygon((5, 21), (9, 25), (8, 19));
        clay.Part(Bone, .1).Oval(1, 16, 8, 6.8).Oval(1.6, 11, 5, 3); // skull
        // Both sockets are black, but the red glint goes into the left one; the right one stays
        // empty for the eye that hangs out of it.
        clay.Part(Black).Flat(-.4).Soft().Oval(-1.6, 16.4, 2.3, 2.4).Oval(5, 16.4, 2.3, 2.4).Grid(-2, 17, "RR/RR");
        clay.Grid(1, 13, "K").Grid(-2, 11, "K.K.K.K/K.K.K.K/W.....W");
        // The cord starts inside the right socket and runs down towards the eyeball.
        clay.Patch(Pink).Limb((5.6, 16, .6), (8.6, 13, .6)).Part(White, .3).Oval(9.4, 10.6, 2.6, 2.6).Grid(9, 11, "KK/KK"); // one eye hangs out
        clay.Hover(8);
    }
}
