/*
 * Builds a jester on a spring that leaps out of a box, listing the parts roughly from back to
 * front: lid, spring and body come before the box that hides the spring's foot.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void JackInTheBox(Clay clay)
    {
        clay.Part(Purple, -.1).Polygon((-11, 15), (-19, 22), (-19, 24), (-11, 17)); // lid
        // Coils rise by 2.4 but are 2.8 thick, so they touch. The first starts at y = 15, below
        // the box's top of 16, and the last at 24.6, inside the coat.
        for (int i = 0; i < 5; i++)
            clay.Part(Steel, .1).Limb((-3, 15 + i * 2.4, 1.4), (5, 16 + i * 2.4, 1.4)); // spring
        clay.Part(Red).Polygon((-7, 24), (9, 24), (7, 30), (-5, 30)); // coat
        clay.Part(Gold, .1).Soft().Polygon((-9, 26), (-6, 30), (-3, 27), (1, 31), (4, 27), (7, 30), (11, 26), (1, 28)); // collar
        clay.Part(White, .25).Oval(1, 35, 7, 6.6); // head
        clay.Grid(0, 38, """
            BB...BB
            YK...YK
            YK...YK
            .......
            K.....K
            KWKWKWK
            .KKKKK.
            """); // face
        clay.Part(Red).Oval(5.5, 34.5, 1.6, 1.5); // nose
        clay.Part(Red).Tube((-3, 40, 3.6), (-8, 44, 2.6), (-13, 40, 1.4)); // cap, left
        clay.Part(Green).Tube((5, 40, 3.6), (10, 44, 2.6), (14, 40, 1.4)); // cap, right
        // The bells hang from the tips of the cap at (-13, 40) and (14, 40) and must move with
        // them.
        clay.Part(Gold).Oval(-13.5, 38.5, 1.8, 1.8); // bell
        clay.Part(Gold).Oval(14.5, 38.5, 1.8, 1.8); // bell
        clay.Part(Red, -.1).Limb((7, 26, 2), (14, 23, 1.8)); // arm
        clay.Part(White, .1).Oval(15.5, 23, 2.2, 2); // glove
        // Each gold band reaches .9 to either side and sits 1 inside the edge: the upper one
        // covers 14.1 to 15.9.
        clay.Part(Blue).Polygon((-12, 16), (12, 16), (12, 0), (-12, 0)) // box
            .Tint(Gold).Limb((-12, 15, .9), (12, 15, .9)).Limb((-12, 1, .9), (12, 1, .9)).Limb((-11, 0, .9), (-11, 16, .9))
            .Limb((11, 0, .9), (11, 16, .9));
        clay.Grid(-3, 12, """
            ..ee..
            .eeee.
            eeeeee
            .eeee.
            .e..e.
            """, second: Gold); // star
        clay.Part(Gold).Limb((12, 8, .9), (16, 8, .9)).Limb((16, 8, .9), (16, 12, .9)); // crank
        clay.Part(Red).Oval(16, 13, 1.5, 1.5); // its knob
    }
}
