/*
 * Shapes a manticore on the clay it is handed, working from the far side to the near one so that
 * nearer parts overlap farther ones. The result is left in the clay. The mane is computed in a
 * loop, and the face is laid over its roots last.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Manticore(Clay clay)
    {
        clay.BatWing(Crimson, Orange, shoulder: (2, 17), wrist: (5, 35), tips: [(17, 37), (19, 27), (13, 18)], lighter: -.35);
        clay.Part(Iron, .1).Tube((-12, 13, 2), (-22, 12, 2.4), (-27, 20, 2.4), (-24, 28, 2.4), (-17, 30, 2.2)); // scorpion's tail ...
        clay.Grid(-28, 26, "111.../...11./..../......", Iron);
        clay.Part(Iron, .2).Oval(-15, 30, 3.6, 3.4).Part(Purple, .2).Tube((-13, 29, 1.8), (-10, 27, 1.3), (-10, 23, .5)); // ... with a poisoned sting
        clay.FarLegs(Red, x: (-7, 8), top: 9, radius: (3, 1.9));
        clay.Part(Red).Blob((-14, 12), (-10, 17), (0, 16.4), (8, 18.4), (11, 13), (7, 7.4), (-1, 8), (-11, 7.4)); // body
        clay.Tint(Orange, .05).Blob((-9, 6), (-6, 9), (2, 9.4), (8, 10), (8, 6));
        clay.BatWing(Crimson, Orange, shoulder: (-2, 17), wrist: (-4, 35), tips: [(-16, 39), (-17, 28), (-9, 19)]);
        clay.NearLegs(Red, x: (-10, 5.5), top: 9, radius: (3.6, 2.1));
        clay.Grid(-9, 2, "W.W").Grid(7, 2, "W.W");
        // Eleven tufts at 32.7 degrees make 359.7, so the ring closes almost exactly; changing the
        // count means changing the step.
        for (int i = 0; i < 11; i++) // dark mane
        {
            double turn = (i * 32.7 + 10) * Math.PI / 180;
            // Odd tufts get -.15 and even ones 0, so neighbours differ in shade, except the last
            // and first, which are both even.
            clay.Part(Leather, i % 2 * -.15).Soft().Limb((10, 20, 6), (10 + Math.Cos(turn) * 11, 20 + Math.Sin(turn) * 10.4, 1.6));
        }
        clay.Patch(Leather).Oval(10, 20, 8, 8);
        clay.Part(Tan, .2).Oval(12, 20, 6.6, 6.6); // face of an old man
        clay.Grid(8, 24, "00...00./.000.000/.YKK.YKK/.YKK.YKK/....0.../.KKKKKKK/.KWKWKWK/..KKKKK.", Leather);
    }
}
