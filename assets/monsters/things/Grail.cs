/*
 * Builds a golden goblet with a face, working up from foot to cup and then adding wine, face and
 * ornaments.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Grail(Clay clay)
    {
        clay.Part(Gold).Blob((-8, 0), (-6, 3), (0, 4), (6, 3), (8, 0), (0, -.5)); // foot
        // Both ends run into their neighbours, the foot up to y = 4 and the cup from 8.5, so no
        // gap shows.
        clay.Part(Gold).Limb((0, 3, 1.7), (0, 9, 1.7)); // stem
        clay.Part(Gold).Oval(0, 7, 2.8, 1.6); // knob
        clay.Part(Gold, -.1).Tube((-8, 22, 1.2), (-14, 21, 1.2), (-13, 14, 1.2), (-7, 12, 1.2)); // handle
        clay.Part(Gold, -.2).Tube((8, 22, 1.2), (14, 21, 1.2), (13, 14, 1.2), (7, 12, 1.2)); // handle
        clay.Part(Gold).Blob((-10, 24), (-9.5, 15), (-5, 10), (0, 8.5), (5, 10), (9.5, 15), (10, 24)); // cup
        // Centred on the rim at y = 24 and 9 wide to the cup's 10, which leaves a gold edge.
        clay.Part(Crimson).Soft().Oval(0, 24, 9, 2.2); // wine
        clay.Patch(Red, .3).Oval(1, 24.2, 5, 1); // its surface
        clay.Grid(-1, 20, """
            KK...KK
            WK...WK
            KK...KK
            .......
            .KKKKK.
            ..WKW..
            """); // face
        clay.Part(Red, .2).Soft().Oval(0, 11.5, 1.6, 1.4); // ruby
        clay.Part(Red).Soft().Limb((-7, 23, 1.2), (-7, 17, 1.3)); // shine
    }
}
