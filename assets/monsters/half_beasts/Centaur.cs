/*
 * Builds a centaur archer on the given Clay. FarLegs goes in before the horse and NearLegs after
 * it, so the trunk passes between the two pairs. The human half then rises from the front end, and
 * the near arm and arrow come last to lie over it.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Centaur(Clay clay)
    {
        clay.Part(Black, .1).Tube((-13, 13, 1.5), (-18, 12, 2.4), (-19, 6, 1.6), (-18, 3, .4)); // tail
        clay.FarLegs(Wood, x: (-8, 8), top: 8, radius: (2.3, 1.3), hoof: Black);
        clay.Part(Wood).Blob((-13, 13), (-8, 15.5), (2, 14), (8, 16), (10, 11), (7, 7), (-2, 8), (-9, 7), (-14, 9)) // horse
            .Tint(White).Oval(-7, 12, 2.6, 2).Oval(-2, 13, 1.4, 1.2);
        // This pair stands at x -11 and 5.5 against -8 and 8 for the far one, so the near legs do
        // not hide the far ones.
        clay.NearLegs(Wood, x: (-11, 5.5), top: 9, radius: (3, 1.4), hoof: White);
        clay.Part(Skin, -.2).Limb((9, 20, 1.8), (15, 19, 1.6)); // far arm
        clay.Part(Gold).Soft().Tube((13, 30, .8), (18, 26, 1), (19, 19, 1.1), (18, 12, 1), (13, 8, .8)); // bow
        clay.Patch(White).Limb((13, 30, .3), (13, 8, .3)); // string
        clay.Part(Green).Blob((2, 12), (1, 20), (3, 23), (9, 23), (11, 20), (9, 12)).Tint(Leather).Limb((3, 22, 1.1), (9, 14, 1.1)); // vest, quiver belt
        clay.Part(Orange, -.1).Tube((2, 30, 3), (-2, 26, 2.6), (-3, 20, 1.8), (-6, 17, .7)); // mane down the back
        clay.Part(Skin, .2).Oval(7, 28, 6.6, 6.2); // head
        clay.Part(Skin).Soft().Oval(2.4, 27, 1.5, 2.2); // ear
        clay.Grid(6, 30, "KK..KK/WK..WK/WK..WK/....../..DDD."); // face
        clay.Part(Orange, .05).Soft().Blob((0, 29), (1, 35), (7, 37), (13, 34), (13.6, 31), (9, 32), (5, 31.6), (3, 29)); // hair
        clay.Part(Skin, .1).Join(3, 21, 3).Limb((3, 21, 2.2), (7, 18, 1.7)).Oval(8, 18.5, 1.8, 1.8); // near arm
        // One row of eleven cells, from x 8 at the near hand to x 18, just short of the bow's
        // middle at 19.
        clay.Grid(8, 19, "eeeeeeeed45", Steel, Wood); // arrow
    }
}
