/*
 * Gives clay.Person a robe in four colours, burning hair, and fire and ice in opposite hands. The
 * initialiser stores a lambda for each piece, and these draw on the captured clay when invoked.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Elementalist(Clay clay)
    {
        // Three tints and the Blue of Top make the four colours. The clips meet at x = 0 and y =
        // 6: red takes the upper right, green the lower right and gold the lower left, so the
        // upper left stays blue.
        clay.Person(new()
        {
            Top = Blue, Robe = true, Sleeve = White,
            FarHand = (10, 10), NearHand = (-8, 10),
            FarItem = () => clay
                .Part(Fire, .1).Glow().Tube((11, 13, 2.6), (12, 17, 2), (10.5, 20, 1.2), (12, 23, .5)), // fire in one hand ...
            Chest = () => clay
                .Tint(Red).Clip(left: 0, bottom: 6).Oval(0, 9, 12, 9)
                .Tint(Green).Clip(left: 0, top: 6).Oval(0, 4, 12, 9)
                .Tint(Gold).Clip(right: 0, top: 6).Oval(0, 4, 12, 9), // robe of four colours
            Face = () => clay.Grid(1, 17, "WO..WO/WO..WO/....../..DD.."),
            Hat = () =>
            {
                clay.Part(Fire, -.1).Soft().Tube((-4, 19, 3), (-8, 22, 2.2), (-7, 27, 1.2), (-10, 30, .5)); // burning hair
                // The clip at y = 18.5 stops the hair's oval from covering the face, whose grid
                // starts at y = 17.
                clay.Part(Fire, .1).Soft().Clip(bottom: 18.5).Oval(1, 18, 7, 6).Tube((0, 22, 4), (-1, 27, 2.6), (2, 31, 1.4), (0, 35, .5));
                clay.Part(Fire, .2).Soft().Tube((5, 21, 2.6), (7, 25, 1.8), (5, 28, .6));
            },
            NearItem = () => clay
                .Part(Ice).Polygon((-12, 14), (-8, 24), (-5, 14), (-8.5, 12)) // ... and ice in the other
                .Part(Ice, .2).Soft().Polygon((-13, 13), (-14, 20), (-9.5, 14)),
        });
    }
}
