/*
 * Paints a rat in a cape and crown holding a sceptre. The cape comes first, so the rest stands in
 * front of it; the near arm comes last and rests on the belly. Regalia follow the body part they
 * sit on.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void RatKing(Clay clay)
    {
        // The white oval spans y -1 to 5, and the clip's top of 3.5 cuts it to a level hem.
        clay.Part(Red, -.1).Blob((-8, 22), (-2, 24), (3, 10), (-2, 1), (-15, 1), (-13, 10)).Tint(White).Clip(bottom: -9, top: 3.5).Oval(-8, 2, 12, 3); // cape
        clay.Part(Pink).Tube((-9, 3, 1.5), (-18, 3, 1.3), (-21, 9, 1), (-18, 14, .7)); // tail
        clay.Part(Gray, -.3).Limb((5, 17, 2.2), (11, 15, 1.8)); // far arm
        // 23 rows run from y 27 down to 5. The shaft is the middle column, x 12, which is also the
        // centre of the hand drawn after it.
        clay.Grid(10, 27, """
            .eYe.
            eeRee
            .eee.
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            ..e..
            """, second: Gold, line: true); // sceptre
        clay.Part(Pink).Oval(12, 15, 1.8, 1.8); // hand
        clay.Part(Gray).Blob((-9, 2), (-9, 14), (-4, 21), (5, 20), (8, 12), (7, 2), (0, .5)).Tint(White, -.1).Oval(4, 9, 4.5, 7); // body and belly
        clay.Part(Pink).Limb((-4, 1.2, 1.4), (0, 1, 1.2)); // foot
        clay.Part(Pink).Limb((4, 1.2, 1.4), (9, 1, 1.2)); // foot
        clay.Part(White, .1).Blob((-8, 20), (0, 23), (7, 20), (6, 17), (0, 16), (-7, 17)); // ermine collar
        // The spots are staggered: x -5, -1 and 3 in the upper row, -3 and 1 in the lower.
        clay.Grid(-5, 20, "K...K...K/..K...K..");
        clay.Part(Gray, -.2).Oval(7, 30, 3, 3.2); // far ear
        clay.Part(Gray, .1).Blob((-4, 21), (-5, 28), (1, 31), (8, 29), (15, 24), (16, 21.5), (12, 20), (3, 19)); // head
        clay.Part(Gray, .1).Oval(-2, 30, 3.8, 4).Tint(Pink).Oval(-1.8, 29.8, 2.4, 2.5); // near ear
        clay.Patch(Pink).Oval(16, 22.5, 1.4, 1.3); // nose
        clay.Grid(6, 27, "000/RYK/.KK", Gray); // eye
        clay.Grid(11, 20, "WW/WW"); // teeth
        // Three points at y 37 to 38 with dips to 34; its base at y 30 overlaps the head, so it
        // must come later.
        clay.Part(Gold, .1).Polygon((-1, 30), (-2, 37), (1.5, 34), (4, 38), (6.5, 34), (10, 37), (8, 30)); // crown
        clay.Patch(Red).Oval(4, 32, 1.1, 1.1); // ruby
        clay.Part(Gray, .1).Join(-5, 17, 3).Limb((-5, 16, 2.5), (-2, 10, 2)); // near arm
        clay.Part(Pink).Oval(-1, 9, 1.7, 1.6); // hand
    }
}
