/*
 * Builds a flying wasp on the given Clay, with far wing and legs first, then abdomen, thorax and
 * head, each overlapping the one behind it, and the near leg and wing last.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Wasp(Clay clay)
    {
        clay.Part(Ice, -.2).Oval(1, 21, 3.2, 8, -18); // far wing
        clay.Part(Black, -.2).Limb((2, 8, .9), (1, 2, .7)).Limb((5, 8, .9), (7, 2, .7)); // far legs
        // Each stripe is longer than the tube is thick, the first running from y 4 to 15, so it
        // crosses the abdomen from edge to edge.
        clay.Part(Gold).Tube((-1, 11, 4), (-7, 9, 5), (-12, 5, 3.6), (-16, 1, .8)) // striped abdomen
            .Tint(Black).Limb((-3, 4, 1.1), (-6, 15, 1.1)).Limb((-7, 1, 1.1), (-11, 13, 1.1)).Limb((-13, -1, 1.1), (-15.4, 8, 1.1));
        clay.Part(Black, .1).Oval(1.6, 12.4, 4.4, 4.4).Tint(Gold).Oval(2, 15.6, 4, 2.4); // thorax, in a fur collar
        clay.Part(Black).Soft().Tube((6, 17, .9), (6, 21, .7), (9, 23, .9)).Tube((10, 17, .9), (12, 20, .7), (15, 21, .9)); // feelers
        clay.Part(Gold, .05).Oval(8, 12.6, 6, 5.6); // head
        clay.Grid(6, 17, "KKK..KK/.KKK.KK/.WKK.WK/.WKK.WK/......./.K...K./..KKK..");
        clay.Part(Black).Limb((1, 9, 1), (3, 5, .9)).Limb((3, 5, .8), (1.6, 1.8, .6)); // near leg
        clay.Part(Ice, .25).Oval(-5, 21, 3.8, 9.4, 28).Tint(White, .2).Oval(-6, 23, 1.3, 5.4, 28); // near wing
        clay.Hover(7);
    }
}
