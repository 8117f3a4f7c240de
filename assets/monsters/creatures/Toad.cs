/*
 * Draws a sitting toad, from the far foot through body and face to the near legs. Eyelids come
 * before the eyes set into them.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Toad(Clay clay)
    {
        clay.Part(Green, -.4).Oval(6, 2, 3, 2); // far foot
        // The gold throat is a tint chained to the body, so it has to stay directly behind it.
        clay.Part(Green).Blob((-11, 2), (-11, 8), (-5, 14), (3, 14.5), (10, 13), (13, 9), (11, 4), (6, 1), (-7, .5)) // body and throat
            .Tint(Gold, .25).Blob((3, 2), (6, 7), (13, 7.5), (14, 4), (8, 0));
        clay.Part(Green).Oval(3, 15, 3.4, 3.2); // eyelid
        clay.Part(Green).Oval(10, 14.5, 3, 3); // eyelid
        clay.Grid(2, 17, "YYY/YKK/YKK/.YY"); // eye
        clay.Grid(9, 16, "YYY/YKK/YKK"); // eye
        clay.Grid(3, 9, "0........0/.00000000.", Green); // mouth
        clay.Grid(11, 11, "0", Green); // nostril
        clay.Part(Green).Join(-6, 6, 4.4).Oval(-7, 4.5, 5, 4.6); // haunch
        clay.Part(Green).Limb((-9, 1.2, 1.4), (-3, 1, 1.2)); // hind foot
        clay.Part(Green, .1).Join(2, 6, 2.4).Limb((3, 5, 2), (4, 1.5, 1.5)).Limb((3, 1.2, 1.2), (7, 1, 1)); // front leg
        // Comes after the haunch, since the wart at (-6, 6) lies on it.
        clay.Patch(Purple, .1).Oval(-5, 11, 1.5, 1.3).Oval(-9, 7.5, 1.2, 1.2).Oval(-1, 12.5, 1.2, 1).Oval(-6, 6, 1.2, 1.2); // warts
    }
}
