/*
 * Draws an apple with a bitten mouth from back to front: stalk and leaf, body, eyes, teeth, then
 * the worm that hangs out as a tongue.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Apple(Clay clay)
    {
        clay.Part(Leather).Tube((0, 20, .9), (1, 24, .9), (3.6, 26.6, 1.1)).Part(Green, .1).Oval(-3.6, 24.6, 4, 2, -20).Grid(-6, 25, "1.../.11./...1", Green); // stalk and leaf
        clay.Part(Red).Blob((-12, 12), (-10, 19), (-4, 21.6), (0, 19.6), (4, 21.6), (10.6, 19), (12, 12), (8, 3), (3, .6), (0, 1.6), (-4, .6), (-9, 4)); // apple
        clay.Grid(-9, 18, "..44/.45./44../4...", Red);
        clay.Grid(-4, 17, "00....00/.00..00./.YK..YK./.YK..YK.", Red);
        clay.Part(Bone, .2).Soft().Blob((1, 10), (5, 12), (10, 12), (13.6, 9), (12, 4), (7, 2.6), (2, 5)); // bite shows teeth
        // Lies inside the bone shape, x 3 to 12 against 1 to 13.6, so a pale rim stays visible
        // around the mouth.
        clay.Part(Crimson).Flat(.1).Soft().Blob((3, 9), (7, 10), (12, 9.6), (11, 5), (7, 4), (4, 5.6));
        clay.Grid(4, 10, "W.W.W.W/W.W.W.W/......./.W.W.W.").Cut(14, 8, 1.6, 2.4);
        clay.Part(Lime).Tube((8, 6, 1.4), (12, 5, 1.4), (15, 8, 1.4), (18, 6, 1.5)).Grid(18, 8, "K.K"); // worm as a tongue
    }
}
