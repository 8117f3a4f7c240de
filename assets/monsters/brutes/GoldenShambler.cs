/*
 * Paints a heap of golden leaves with arms and sunken eyes. The plain heap goes down first, loops
 * then cover it with leaves, a tuft and coins, and the eyes and near arm go on top.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void GoldenShambler(Clay clay)
    {
        clay.Part(Gold, -.35).Limb((10, 20, 4), (16, 10, 3.4)).Oval(16.5, 6, 3.6, 3.4); // far arm
        clay.Part(Gold, -.2).Blob((-13, 8), (-13, 20), (-7, 31), (1, 35), (8, 31), (14, 20), (14, 8), (8, 0), (-8, 0)); // heap
        for (int row = 0; row < 5; row++) // leaves, from the hem upwards
            for (int i = 0; i < 7 - row / 2; i++)
            {
                // The half of the last index centres the row, and 2.0 keeps the fraction for even
                // counts. Row 0 has 7 leaves from x -13.2 to 13.2; row 4 has 5 from -6.8 to 6.8.
                // Odd rows shift by 1.
                double x = (i - (6 - row / 2) / 2.0) * (4.4 - row * .25) + row % 2, y = 2.4 + row * 5.4;
                clay.Part(row % 3 == 1 ? Orange : Gold, (i + row) % 2 * .2 - .1).Soft().Limb((x, y + 3, 2.5), (x - .8, y - 1, 1.2));
            }
        // Leaning strands end lower: the tips are (-8.8, 34), (11.4, 33) and (0, 37), with the
        // upright one drawn last.
        foreach (var (x, lean) in new[] { (-4, -3), (5, 4), (0, 0) }) // tuft
            clay.Part(Gold, .1).Soft().Tube((x, 29, 3), (x + lean, 33, 2.6), (x + lean * 1.6, 37 - Math.Abs(lean), .7));
        foreach (var (x, y) in new[] { (-9, 12), (7, 25), (9, 9), (-2, 6) }) // coins
            clay.Part(Gold, .3).Soft().Oval(x, y, 2.2, 2.2).Tint(Orange).Oval(x, y, .9, .9);
        clay.Part(Black).Flat(-.4).Soft().Blob((-3, 20), (-2, 25), (4, 26.5), (10, 24), (10, 20), (4, 18.6)); // eyes deep inside
        clay.Grid(-1, 24, "YY....YY/YK....YK");
        clay.Part(Gold).Join(-10, 20, 4).Limb((-11, 21, 4.6), (-16, 11, 3.8)).Oval(-16, 6.6, 4, 3.8); // near arm
        clay.Part(Orange).Soft().Limb((-13, 20, 2.2), (-14, 16, 1.2));
        clay.Part(Gold, .2).Soft().Limb((-16, 14, 2.2), (-16.6, 9.6, 1.1));
        clay.Grid(-18, 5, "1..1/1..1", Gold);
    }
}
