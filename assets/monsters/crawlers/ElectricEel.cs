/*
 * Draws an eel on the clay passed in, working from body to mouth. The zigzag is a tint that
 * follows straight after the body tube, so it colours that tube; fin, head and sparks are laid
 * afterwards.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void ElectricEel(Clay clay)
    {
        clay.Part(Blue, -.15).Tube((-14, 3, 1), (-8, 2.6, 2.4), (0, 3, 3), (7, 6, 3.4), (6, 13, 3.8), (-1, 18, 4), (-2, 25, 4), (4, 29, 4)); // body
        clay.Tint(Gold, .2).Tube((-8, 2.6, .6), (-3, 1.6, .7), (2, 4.6, .8), (8, 4, .8), (5, 9, .9), (8, 13, .9), (1, 14.6, .9), (0, 20, .9), (-4, 21, .9), (-1, 26, .9)); // zigzag
        clay.Part(Aqua, -.1).Soft().Tube((-5.6, 17, .7), (-8.6, 22, 1.7), (-7, 29, 1.5), (-1, 33, .7)); // fin
        clay.Part(Blue).Blob((-1, 28), (0, 33), (6, 35), (13, 32.4), (15, 29), (12, 26), (4, 25)); // head
        clay.Tint(Aqua, .1).Blob((5, 24), (6, 28), (16, 29), (14, 24));
        clay.Grid(6, 33, "000./.YYK/.YYK", Blue).Grid(8, 28, "KKKKKKK/.W..W..");
        // The pairs place one five-row pattern at four spots around the eel.
        foreach (var (x, y) in new[] { (13, 22), (-14, 11), (13, 9), (-12, 27) }) clay.Grid(x, y, "..Y/.Y./YYY/.Y./Y..").Glow(); // sparks
    }
}
