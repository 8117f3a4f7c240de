/*
 * Models a small white dog with a pink bow in front of a black, horned-looking shadow that towers
 * over it. The shadow, its tail and its red face come first, so that the dog covers them where
 * they meet.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>A lapdog. Look at its shadow.</summary>
    [Fuses]
    public static void Poochie(Clay clay)
    {
        clay.Part(Black).Flat(.1).Blob((2, 1), (-1, 10), (-2, 20), (-1, 28), (-5, 36), (-8, 30), (-13, 30), (-17, 36), (-19, 27), (-20, 15), (-19, 1)); // its shadow
        clay.Part(Black).Flat(.1).Join(-18, 16, 4).Tube((-17, 17, 2.4), (-24, 19, 2), (-25, 26, 1.3)).Limb((-25, 24, 1), (-28, 29, .6)).Limb((-25, 24, 1), (-23, 30, .6));
        // Nine columns from x -17 end at x -9, which keeps the shadow's face clear of the dog,
        // whose head starts at x 1.
        clay.Grid(-17, 26, "RR.....RR/RRR...RRR/.RR...RR./........./R.R.R.R.R/RRRRRRRRR/.R.R.R.R.");
        clay.Part(White, -.1).Oval(-3, 7, 3, 3); // tail
        clay.Part(White, -.3).Limb((9, 4, 2.2), (10, 1.8, 1.9));
        clay.Part(White).Oval(4, 6, 7, 5.6).Limb((0, 3, 2.6), (0, 2, 2.1)).Limb((6, 3, 2.4), (6.6, 2, 2.1)); // fluffy body
        clay.Grid(-1, 9, "2..2../.22..2/...2..", White);
        clay.Part(White, .2).Oval(8, 14.4, 7, 6); // head
        clay.Part(White, -.05).Blob((2, 18), (-1, 15), (-1, 9), (2, 8), (4, 12)).Part(White, -.05).Blob((13.6, 18), (17, 15), (17, 9), (14.4, 8), (13, 12)); // ears
        clay.Grid(6, 17, "KK...KK/KW...KW/KK...KK/...KK../..P..P./...PP..");
        // Both loops share the point (8, 20.6) and reach 7 to either side. The knot comes
        // afterwards to hide the joint.
        clay.Part(Pink).Polygon((8, 20.6), (1, 25), (1, 17.6)).Polygon((8, 20.6), (15, 25), (15, 17.6)); // big bow
        clay.Part(Pink, .2).Soft().Oval(8, 21.2, 2.2, 2.2);
    }
}
