/*
 * Draws a hovering fish with an open mouth. Tail and back fin precede the body that covers their
 * roots; the red mouth precedes the jaws that frame it, and the teeth go on last.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Piranha(Clay clay)
    {
        clay.Part(Aqua, -.1).Polygon((-9, 10), (-17, 17), (-15, 10), (-18, 3)); // tail
        clay.Part(Aqua, -.1).Soft().Polygon((-5, 15), (0, 22), (6, 17)); // fin on the back
        // The red belly shape reaches down to y = -2, past the body's lowest point, so the colour
        // runs to its edge.
        clay.Part(Aqua).Blob((-10, 10), (-6, 16), (2, 18.5), (10, 16), (15, 11), (12, 5), (4, 2), (-5, 4)) // body
            .Tint(Red).Blob((-9, 7), (0, 8), (8, 6), (14, 2), (2, -2), (-8, 2));
        clay.Part(Crimson).Soft().Polygon((8, 11.5), (17, 12), (15, 5), (8, 7.5)); // mouth
        clay.Part(Aqua, .05).Soft().Blob((4, 13), (8, 17), (14, 15.5), (17.5, 12), (12, 11), (7, 10.5)); // upper jaw
        clay.Part(Red).Soft().Blob((4, 8), (10, 7), (16, 6), (15, 3.5), (9, 2), (4, 3.5)); // lower jaw
        clay.Grid(9, 11, "W.W.W.W.W/W...W...W"); // upper teeth
        clay.Grid(9, 8, ".W...W.../W.W.W.W."); // lower teeth
        clay.Grid(5, 17, "KKKKK/KWWWK/KWKKK/KWKKK/.KKK."); // eye
        clay.Part(Aqua, .1).Polygon((-1, 9), (-7, 5), (-1, 4)); // side fin
        clay.Hover(3);
    }
}
