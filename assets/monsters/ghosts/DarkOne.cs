/*
 * Builds a hooded, horned and winged figure as a chain of shapes on the given Clay, which holds
 * the whole result. Statements run from back to front, far wing first and near claws last, so
 * their order decides what overlaps what. X is centred near 0 and y grows upward, from a hem near
 * 0 to horn tips at 65.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void DarkOne(Clay clay)
    {
        clay.BatWing(Shadow, Crimson, shoulder: (8, 32), wrist: (20, 54), tips: [(36, 50), (34, 38), (26, 26)], lighter: -.3); // far wing
        clay.BatWing(Shadow, Crimson, shoulder: (-7, 32), wrist: (-18, 54), tips: [(-36, 50), (-34, 38), (-25, 26)], lighter: -.05); // near wing
        clay.Part(Black, -.1).Limb((10, 33, 5), (20, 26, 4)); // far arm
        clay.Part(Crimson).Limb((22, 25, 1.6), (27, 27, .6)).Limb((22, 25, 1.6), (28, 23, .6)).Limb((22, 25, 1.6), (26, 19.5, .6)); // far claws
        clay.Part(Black) // cloak
            .Polygon((-14, 34), (14, 34), (15, 20), (19, 6), (14, 9), (11, 0), (6, 6), (1, -1), (-4, 6), (-10, 0), (-12, 8), (-18, 5), (-14, 20));
        // The closing quotes' indentation is stripped from each row, so the block may be
        // re-indented as a whole; (-6, 24) is its top left cell.
        clay.Grid(-6, 24, """
            1.....1....1
            1.....1....1
            1....1....1.
            .1...1....1.
            .1...1...1..
            .1..1....1..
            ..1.1...1...
            ..1.....1...
            """, Black); // folds
        clay.Part(Black, .1).Blob((-15, 36), (-9, 41), (9, 41), (15, 36), (10, 30), (0, 28), (-10, 30)); // shoulders
        clay.Part(Demon, .2).Soft().Oval(0, 31.5, 3, 3.2); // brooch
        clay.Grid(-1, 33, "WY/YK/YK/.K"); // its eye
        clay.Part(Bone).Tube((-5, 50, 3), (-13, 52, 2.8), (-16, 60, 1.8), (-12, 65, .6)); // far horn
        clay.Part(Bone).Tube((9, 50, 3), (16, 52, 2.8), (19, 60, 1.8), (15, 65, .6)); // near horn
        clay.Part(Black, .15).Blob((-8, 40), (-9, 50), (-3, 56), (7, 56), (12, 50), (11, 41), (6, 36), (-3, 36)); // hood
        // Lies within the hood's outline, x -4 to 10 against -9 to 12, which leaves a rim of hood
        // showing.
        clay.Part(Black).Flat(-.5).Soft().Blob((-4, 40), (-4, 49), (3, 52), (10, 49), (10, 41), (3, 37)); // hollow face
        clay.Grid(-3, 48, """
            RR.....RR
            RYR...RYR
            .RYR.RYR.
            ..RR.RR..
            .........
            .........
            R.R.R.R.R
            RRRRRRRRR
            .R.R.R.R.
            """); // eyes and grin
        clay.Part(Black, .1).Join(-12, 34, 6).Limb((-12, 33, 5.4), (-19, 22, 4)); // near arm
        clay.Part(Crimson).Limb((-20, 19, 1.7), (-25, 14, .6)).Limb((-19, 18, 1.7), (-20, 11, .6)).Limb((-18, 19, 1.7), (-14, 13, .6)); // near claws
        clay.Hover(3);
    }
}
