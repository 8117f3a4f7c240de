namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Wasp(Clay clay)
    {
        clay.Part(Ice, -.2).Oval(-1, 19, 2.8, 7.5, -15); // far wing
        clay.Part(Black, -.2).Limb((1, 8, .8), (0, 3, .7)).Limb((4, 8, .8), (5, 3, .7)); // far legs
        clay.Part(Gold).Tube((-1, 11, 3.4), (-7, 8.5, 4.3), (-12, 4.5, 3), (-15, 1.5, .8)) // striped abdomen
            .Tint(Black).Limb((-3, 5, .9), (-5.5, 14, .9)).Limb((-7, 2, .9), (-10.5, 12, .9)).Limb((-12, 0, .9), (-14, 8, .9));
        clay.Part(Black, .1).Oval(2, 12, 4.2, 4).Tint(Gold).Oval(4, 15, 3, 2); // thorax
        clay.Part(Gold).Oval(8.5, 12, 3.8, 3.7); // head
        clay.Part(Black).Soft().Tube((9, 15, .7), (11, 18, .6), (14, 18, .6)); // feelers
        clay.Grid(9, 14, "DM/MR/MR/DM"); // eye
        clay.Grid(11, 10, "K./.K"); // mouth
        clay.Part(Black).Limb((2, 9, .9), (4, 5, .8)).Limb((4, 5, .7), (3, 2, .6)); // near leg
        clay.Part(Ice, .25).Oval(-5, 19, 3.2, 8.6, 28).Tint(White, .2).Oval(-6, 21, 1.2, 5, 28); // near wing
        clay.Hover(7);
    }
}
