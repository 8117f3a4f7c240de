/*
 * Shapes a stone gargoyle crouching on a block. It works from the block up and from the far wing
 * to the near one, with the folded near wing laid over the finished body. It does not call Hover,
 * since the feet rest on the ledge.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Gargoyle(Clay clay)
    {
        clay.Part(Slate, -.15).Polygon((-12, 6), (12, 6), (12, 0), (-12, 0)); // block
        // A ledge 1.5 wider than the block on each side; its top at 7.5 sets the height of the
        // feet and of the hand above it.
        clay.Part(Slate, .1).Soft().Polygon((-13.5, 7.5), (13.5, 7.5), (13.5, 5), (-13.5, 5));
        clay.Grid(-8, 4, "1...../.11.../...1.1/....1.", Slate);
        clay.Part(Gray, -.35).Blob((2, 24), (6, 32), (13, 33), (14, 22), (9, 12), (4, 14)); // far wing, folded
        clay.Part(Gray, -.3).Limb((5, 14, 2.6), (8, 9, 2)).Limb((8, 8.6, 1.5), (11, 8.6, 1.3)); // far leg
        clay.Part(Gray).Blob((-7, 8), (-8, 16), (-4, 23), (4, 23), (7, 17), (5, 9)); // body
        clay.Part(Gray).Join(-4, 14, 4).Limb((-4, 13, 4), (-1, 10, 2.4)).Limb((-3, 8.8, 1.7), (2, 8.6, 1.5)); // near leg
        clay.Part(Gray, -.1).Limb((3, 19, 2), (6, 13, 1.7)).Limb((6, 12, 1.7), (6.6, 8.6, 1.5)); // arm on the block
        clay.Part(Gray, .15).Blob((0, 23), (0, 29), (5, 31), (10, 29), (13, 25), (11, 21.5), (4, 21)); // head
        clay.Part(Slate).Tube((2, 29, 1.6), (-2, 33, 1.3), (0, 37, .5)); // horns
        clay.Part(Slate).Tube((7, 30, 1.5), (8, 34, 1.2), (11, 36, .5));
        clay.Grid(5, 28, "000.00/.YY.YY", Gray);
        clay.Grid(6, 24, "0000000/.W...W.", Gray);
        clay.Part(Gray, .05).Blob((-4, 22), (-7, 33), (-13, 35), (-16, 24), (-13, 12), (-7, 10), (-6, 17)); // near wing, folded
        // The two lines start four cells apart and end two apart, so the folds draw together as
        // they run down the wing.
        clay.Grid(-13, 31, """
            .1...1.
            .1...1.
            1...1..
            1...1..
            1...1..
            1..1...
            1..1...
            .1.1...
            .1.1...
            """, Gray);
        clay.Grid(1, 19, "0../.0./00./..0", Gray);
    }
}
