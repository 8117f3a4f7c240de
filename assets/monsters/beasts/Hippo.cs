/*
 * Models a hippo facing right, and a recoloured variant in a skirt, as a fixed list of shapes on
 * the Clay passed in. Later shapes cover earlier ones, so the far legs come before the body and
 * the near legs after it. BizarroHippo sets its colours, runs Hippo whole, then adds its own part
 * on top.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Hippo(Clay clay)
    {
        clay.Part(Purple, -.2).Limb((-15, 14, 1), (-18, 11, .9)); // tail
        clay.FarLegs(Purple, x: (-8, 8), top: 7, radius: (3.6, 2.8));
        clay.Part(Purple).Blob((-17, 11), (-15, 20), (-7, 24), (4, 22), (9, 15), (7, 7), (-3, 5), (-13, 6)) // body
            .Tint(Pink, -.2).Clip(bottom: -9, top: 9).Oval(-4, 6, 11, 4);
        clay.NearLegs(Purple, x: (-11.5, 4), top: 8, radius: (4.2, 3));
        clay.Grid(-12, 2, "W.W"); // toes
        clay.Grid(4, 2, "W.W"); // toes
        clay.Part(Purple).Oval(3, 24, 2.2, 2.4); // ear
        clay.Part(Purple, -.1).Blob((6, 12), (8, 8), (16, 7), (23, 8), (23, 12), (14, 14)); // lower jaw
        clay.Part(Crimson).Flat(.1).Soft().Polygon((9, 15), (22, 14), (22, 10), (9, 11)); // mouth
        clay.Part(Purple, .1).Blob((2, 15), (3, 23), (9, 25), (14, 21), (21, 21), (25, 17.5), (23, 14), (14, 14), (7, 12)).Oval(9, 24, 2, 2.4); // head
        clay.Grid(21, 20, "1./.1", Purple); // nostril
        // A slash starts a new row and rows run down from the given y, so these three cover y 22
        // to 20.
        clay.Grid(9, 22, "WKK/WKK/.KK"); // eye
        clay.Grid(13, 14, """
            WW.....WW
            WW.....WW
            .W.....W.
            """); // upper teeth
        clay.Grid(15, 10, "WW...WW"); // lower teeth
    }

    public static void BizarroHippo(Clay clay)
    {
        // The swaps have to be dropped again after Hippo has run: the skirt is Pink too, and would
        // come out Orange with them still in force.
        clay.Recolour((Purple, Lime), (Pink, Orange));
        Hippo(clay);
        clay.Recolour();
        // The panels step by 1.4 at the waist but by 4.4 to 4.6 at the hem, so the skirt flares.
        // Odd panels are .2 lighter and their lowest corner is at y 3.6 instead of 2.6.
        for (int i = 0; i < 6; i++) // ballet skirt
            clay.Part(Pink, i % 2 * .2).Soft().Polygon((-8 + i * 1.4, 10), (-14 + i * 4.4, 6), (-16 + i * 4.6, 2.6 + i % 2), (-11 + i * 4.4, 3.4), (-4 + i * 1.4, 10));
    }
}
