/*
 * Draws a snail facing right, from the foot through the eyes to the shell.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Snail(Clay clay)
    {
        clay.Part(Tan, .1).Blob((-15, .5), (-10, 4), (6, 5), (9, 12), (14, 13), (15, 8), (12, 1.5), (4, 0)); // foot and neck
        clay.Part(Tan).Limb((11, 12, 1), (10, 18, .8)); // eye stalk
        clay.Part(Tan).Limb((14, 12, 1), (16, 17, .8)); // eye stalk
        // Sits on the end of the first stalk, (10, 18), so stalk, eye and pupil have to move
        // together.
        clay.Part(White, .2).Oval(10, 18.5, 1.9, 1.9); // eye
        clay.Part(White, .2).Oval(16, 17.5, 1.9, 1.9); // eye
        clay.Grid(10, 19, "K/K"); // pupil
        clay.Grid(16, 18, "K/K"); // pupil
        clay.Grid(11, 8, "KKK"); // mouth
        clay.Part(Orange).Oval(-2, 11.5, 9, 8.8); // shell
        // Three ovals of shrinking width, 6.4, 3.9 and 1.5, change in brightness to suggest the
        // winding.
        clay.Part(Orange).Soft().Oval(-2.5, 11, 6.4, 6.2);
        clay.Part(Orange, .1).Soft().Oval(-3, 11.5, 3.9, 3.8); // its spiral
        clay.Part(Orange, -.2).Soft().Oval(-3, 11.5, 1.5, 1.5);
    }
}
