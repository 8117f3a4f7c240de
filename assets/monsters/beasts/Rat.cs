namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Rat(Clay clay)
    {
        clay.Part(Pink).Tube((-9, 4, 1.5), (-15, 2.4, 1.3), (-19, 5, 1.1), (-18, 10, .9), (-21, 13, .6)); // tail
        clay.Part(Gray, -.4).Limb((-3, 3, 2), (-2, 1, 1)).Limb((7, 3, 1.5), (8, 1, 1)); // far legs
        clay.Part(Gray).Blob((-12, 3), (-11, 10), (-5, 14.5), (3, 11), (7, 6), (4, 1), (-7, 1)); // body
        clay.Grid(-10, 15, "..3.3./.3.3.3", Gray); // tufts of fur
        clay.Part(Gray, -.2).Oval(9, 13, 2.4, 2.7); // far ear
        clay.Part(Gray).Join(4, 6, 4).Blob((3, 6), (4, 11), (9, 12.5), (13, 9.5), (18, 7), (17, 5), (12, 3.6), (9, 3), (5, 4)); // head
        clay.Part(Gray).Oval(5, 14, 3.5, 3.8).Tint(Pink).Oval(5.2, 13.7, 2.2, 2.5); // near ear
        clay.Patch(Pink).Oval(18, 7, 1.3, 1.3); // nose
        clay.Grid(8, 11, """
            000.
            .RY0
            .KK.
            """, Gray); // eye
        clay.Grid(12, 5, """
            KKKKK
            .WW..
            .WW..
            """); // mouth
        clay.Part(Pink).Limb((-6, 1, 1.1), (-3, 1, 1.1)).Limb((5, 1, 1), (8, 1, 1)); // paws
        clay.Part(Gray, .1).Join(-6, 6, 9).Oval(-6, 5, 4.2, 4); // haunch
    }
}
