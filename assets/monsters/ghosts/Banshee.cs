/*
 * Shapes a screaming ghost with streaming hair, a ragged dress and hands at her cheeks. The far
 * hand goes on before the face and the near one after it, so the head sits between them. The sound
 * comes last, as glowing lines in front of her.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Banshee(Clay clay)
    {
        clay.Part(White, -.25).Tube((-1, 32, 3.4), (-8, 36, 3.2), (-15, 34, 2.4), (-21, 38, .7)); // hair flying back
        clay.Part(White, -.1).Tube((-2, 29, 3.4), (-10, 30, 3.2), (-17, 27, 2.4), (-24, 30, .7));
        clay.Part(White, -.2).Tube((-2, 25, 3), (-9, 24, 2.8), (-14, 20, 2), (-20, 21, .7));
        clay.Part(Ice, -.2).Limb((3, 17, 2), (11, 19, 1.7)).Limb((11, 19, 1.6), (10, 25, 1.5)).Oval(9.6, 26, 1.9, 2); // far hand at the cheek
        clay.Part(Aqua).Polygon((-5, 19), (5, 19), (6, 10), (10, 3), (5, 5), (3, -1), (0, 4), (-4, 0), (-5, 5), (-10, 2), (-7, 10)); // ragged dress
        // The oval would reach up to 7 but is clipped at 6, so the darker colour keeps to the
        // ragged hem.
        clay.Tint(Blue, -.1).Clip(top: 6).Oval(0, 2, 12, 5);
        clay.Part(Ice, .2).Blob((-5, 30), (-2, 35), (5, 35), (9, 30), (8, 22), (3, 18.6), (-2, 21)); // a face that is mostly mouth
        clay.Grid(-1, 32, "KKK..KKK/KCK..KCK/KKK..KKK");
        // The crimson oval is smaller and set 2.2 lower than the black one, so it reads as a
        // tongue inside the mouth.
        clay.Part(Black).Flat(-.4).Soft().Oval(3.4, 24, 3.6, 4.4).Part(Crimson, .2).Soft().Oval(3.4, 21.8, 2, 1.6);
        // One oval is kept above 31.6 and the other left of -3, which frames the face without
        // covering eyes or mouth.
        clay.Part(White, .05).Soft().Clip(bottom: 31.6).Oval(1, 30, 8, 7.6).Clip(right: -3).Oval(-2, 28, 5, 8);
        clay.Part(Ice, .1).Join(-4, 17, 2.4).Limb((-4, 17, 2.2), (-8, 19, 1.8)).Limb((-8, 19, 1.7), (-4, 24, 1.6)).Oval(-3.6, 25, 1.9, 2); // near hand at the cheek
        clay.Grid(14, 31, """
            .4....4...
            ..4....4..
            ...4....4.
            ...4....4.
            ...4....4.
            ...4....4.
            ..4....4..
            .4....4...
            """, Aqua).Glow(); // sound
        clay.Hover(4);
    }
}
