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
        clay.NearLegs(Wood, x: (-11, 5.5), top: 9, radius: (3, 1.4), hoof: White);
        clay.Part(Skin, -.2).Limb((9, 20, 1.8), (15, 19, 1.6)); // far arm
        clay.Part(Gold).Soft().Tube((13, 30, .8), (18, 26, 1), (19, 19, 1.1), (18, 12, 1), (13, 8, .8)); // bow
        clay.Patch(White).Limb((13, 30, .3), (13, 8, .3)); // string
        clay.Part(Green).Blob((2, 12), (1, 20), (3, 23), (9, 23), (11, 20), (9, 12)).Tint(Leather).Limb((3, 22, 1.1), (9, 14, 1.1)); // vest, quiver belt
        clay.Part(Skin).Oval(7, 27.5, 5.4, 5); // head
        clay.Part(Orange).Clip(bottom: 27).Tube((1, 27, 1), (3, 31, 2.6), (8, 32.5, 2), (12, 30, .9)); // hair
        clay.Part(Orange).Soft().Tube((2, 29, 2), (.5, 25, 2), (1, 21, 1)); // hair down the back
        clay.Grid(8, 28, """
            WK.WK
            WK.WK
            .....
            .DD..
            """); // face
        clay.Part(Skin, .1).Join(3, 21, 3).Limb((3, 21, 2.2), (7, 18, 1.7)).Oval(8, 18.5, 1.8, 1.8); // near arm
        clay.Grid(8, 19, "eeeeeeeed45", Steel, Wood); // arrow
    }
}
