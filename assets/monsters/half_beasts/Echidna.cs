/*
 * Builds a woman with a snake's lower body on the given Clay. Tail, two rings and a rising tube
 * form the coils from the bottom up, and the torso, head and face go on top. Hair is added twice,
 * behind the torso and again over the brow, because the head has to lie between the two.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Echidna(Clay clay)
    {
        clay.Part(Green, -.2).Tube((-8, 3, 3), (-15, 3, 2), (-20, 6, 1.3), (-19, 10, .6)); // tail
        clay.Part(Green).Limb((-7, 3.4, 3.4), (9, 3.4, 3.4)); // lowest ring
        clay.Part(Green).Limb((-4, 8, 3.1), (6, 8, 3.1)); // second ring
        clay.Part(Green).Tube((2, 9, 3.4), (-2, 14, 3.4), (1, 19, 3.5)).Tint(Gold, .1).Tube((4, 9, 1.2), (.6, 14, 1.2), (3, 20, 1.4)); // rising body
        clay.Part(Black, .1).Blob((-5, 35), (-8, 26), (-6, 17), (-1, 17), (4, 24), (5, 34)); // hair
        clay.Part(Skin, -.1).Limb((4, 25, 1.7), (11, 26, 1.5)); // far arm
        clay.Part(Skin).Oval(12, 26, 1.8, 1.8); // far hand
        clay.Part(Lime, .1).Tube((12, 27, 1.3), (15, 30, 1.1), (13, 34, 1.1), (17, 36, 1.2)); // snake on it
        // The grid's corner, (17, 38), is set by the end of the snake's tube at (17, 36), so the
        // two have to move together.
        clay.Grid(17, 38, """
            ....
            .KK.
            ..RR
            """); // its head
        clay.Part(Skin).Blob((-3, 18), (-3.4, 27), (3.5, 28), (4.5, 18)).Tint(Purple).Oval(.5, 25, 5, 2); // body
        clay.Part(Skin, .25).Oval(2, 33, 6.8, 6.4); // head
        // The clip at 35.4 keeps the oval's hair above the face, whose grid starts at y 35. The
        // tube hangs down to y 23 and so needs a lower limit of its own.
        clay.Part(Black, .1).Soft().Clip(bottom: 35.4).Oval(1.4, 33.4, 7.6, 7.4).Clip(bottom: 22, right: -2.6) // hair over the brow
            .Tube((-4, 37, 3), (-7, 30, 2.6), (-6, 23, 1.5));
        clay.Grid(1, 35, """
            KKK..KKK
            .YK..YK.
            .YK..YK.
            ........
            ..MMM...
            .W...W..
            """); // face, with two small fangs
        clay.Part(Gold).Soft().Limb((-5, 37, 1), (8.4, 37, 1)); // circlet
        clay.Part(Skin, .1).Join(-3, 26, 2.6).Limb((-3, 26, 1.8), (-6, 20, 1.6)); // near arm
    }
}
