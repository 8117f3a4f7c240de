/*
 * Builds a mud heap on the given Clay, adding reeds, boot and far arm first so that the heap
 * covers their inner ends, then the eyes, mouth and near arm on top.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void MudWraith(Clay clay)
    {
        clay.Part(Green, -.1).Limb((-7, 22, .8), (-9, 37, .6)).Limb((-4, 24, .8), (-3, 34, .6)).Part(Leather).Limb((-9, 36, 1.3), (-9.4, 32, 1.3)); // reeds
        clay.Part(Leather).Polygon((6, 24), (10, 31), (14, 28), (11, 22)).Part(Leather, .1).Limb((11, 31, 1.7), (15, 33, 1.5)); // a boot stuck in it
        clay.Part(Wood, -.3).Tube((8, 16, 3), (15, 14, 2.6), (18, 8, 2)).Limb((18, 8, 1), (18, 4, .6)); // far arm
        clay.Part(Wood, -.15).Blob((-13, 3), (-11, 14), (-8, 23), (0, 27.6), (8, 25), (12, 15), (14, 3), (9, 0), (4, 2), (0, -.3), (-5, 1.6), (-9, 0)); // heap
        clay.Tint(Wood, .35).Tube((-6, 22, 1), (-7, 15, 1), (-10, 8, .8));
        clay.Grid(-6, 8, "1....1....1/1....1....1/1....1...../.....1...../.....1.....", Wood); // drops running down
        clay.Part(Slate, .15).Soft().Oval(1, 19, 2.5, 2.2).Part(Slate, .15).Soft().Oval(7.4, 18.6, 2.3, 2.1); // two stones as eyes
        // Each mark belongs to a stone, (1, 19) to the one centred there and (8, 19) to the one at
        // (7.4, 18.6), so move them in pairs.
        clay.Grid(1, 19, "K").Grid(8, 19, "K");
        clay.Part(Black).Flat(-.3).Soft().Blob((0, 13), (4, 14), (9, 12.6), (8, 7), (4, 5.4), (1, 7.6));
        clay.Grid(2, 13, "3...3./3...3./3...../", Wood);
        // The two thin limbs start at (-16, 6) and (-15, 6), inside the tube's last point with its
        // radius of 2.2, so they stay attached.
        clay.Part(Wood, -.1).Join(-8, 16, 3.4).Tube((-8, 16, 3.4), (-15, 13, 3), (-16, 6, 2.2)).Limb((-16, 6, 1.1), (-18, 1.6, .6)).Limb((-15, 6, 1), (-14, 1.8, .6)); // near arm
    }
}
