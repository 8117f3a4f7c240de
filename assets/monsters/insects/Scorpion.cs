/*
 * Builds a scorpion with its tail arched over its head, on the given Clay. The local function Claw
 * adds an arm with its pincer, darker near the start for the far side and lighter at the end for
 * the near side. The tail goes in before the body, which overlaps its root.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Scorpion(Clay clay)
    {
        foreach (double x in (double[])[-8, -3, 2]) clay.Part(Leather, -.3).Limb((x, 6, 1.4), (x + 5, 10, 1.1)).Limb((x + 5, 10, 1), (x + 7, 1, .7)); // far legs
        Claw(9, 9, 17, 15, -.25);
        // The array needs an entry with two doubles, here (-10.0, 28.0), as the tuple type that
        // the others can convert to; written as (-10, 28) it would not compile.
        foreach (var (x, y) in new[] { (-15, 9), (-19.6, 14), (-20, 20), (-16, 25.4), (-10.0, 28.0) }) clay.Part(Tan, .05).Oval(x, y, 3.8, 3.6); // tail over the head ...
        clay.Part(Leather, .1).Oval(-4, 28, 3.8, 3.4).Tube((-2, 27, 1.8), (1.4, 25, 1.2), (1.6, 21.6, .5)); // ... with its sting ...
        clay.Grid(1, 21, "R/R").Glow(); // ... and a drop
        clay.Part(Tan).Blob((-15, 5), (-15, 11), (-7, 14), (3, 13.4), (8, 9), (4, 4), (-6, 3)); // body in rings
        clay.Grid(-11, 14, ".1...1...1/1...1...1./1...1...1./1...1...1./1...1...1./1...1...1./.1...1...1", Tan);
        clay.Part(Tan, .2).Oval(6, 9, 6, 5.6); // head
        clay.Grid(3, 13, "KK...KK/WKK.KKW/WWK.KWW/......./.KKKKK./..W.W..");
        foreach (double x in (double[])[-10, -5, 0]) clay.Part(Leather).Limb((x, 5, 1.5), (x - 4, 8, 1.2)).Limb((x - 4, 8, 1.1), (x - 6, 1, .8)); // near legs
        Claw(7, 4, 16, 4, .1);

        // The pincer is placed from handX and handY alone: with 17 and 15 the arm ends at (16, 15)
        // and the tips lie at (26, 20) and (26, 15).
        void Claw(double x, double y, double handX, double handY, double lighter) => clay
            .Part(Tan, lighter).Limb((x, y, 2), (handX - 1, handY, 1.9))
            .Part(Tan, lighter).Blob((handX - 1, handY - 3), (handX - 1, handY + 4), (handX + 5, handY + 7), (handX + 9, handY + 5), (handX + 4, handY + 2.4), (handX + 9, handY), (handX + 5, handY - 3.6));
    }
}
