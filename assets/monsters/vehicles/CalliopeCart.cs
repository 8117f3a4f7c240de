/*
 * Builds a steam organ on wheels with a face on its side. Pipes and steam come first, then the
 * cart that covers the pipes' feet, then face, roof and wheels.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void CalliopeCart(Clay clay)
    {
        // One height for each pass of the loop below, which reads seven; a shorter list would
        // throw.
        double[] h = [30, 35, 40, 44, 40, 35, 30];
        for (int i = 0; i < 7; i++)
        {
            // Pipes stand 5 apart from -15 to 15. The fourth is at x = 0, 44 high, with its mouth
            // at y = 40.
            double x = -15 + i * 5;
            clay.Part(Gold).Polygon((x - 1.9, h[i]), (x + 1.9, h[i]), (x + 1.9, 22), (x - 1.9, 22)); // organ pipe
            // Lips are 5.2 wide, more than the 5 between pipes, so neighbours of equal height
            // would overlap.
            clay.Part(Gold, .2).Soft().Limb((x - 1.6, h[i], 1), (x + 1.6, h[i], 1)); // its lip
            clay.Grid(x - 1, h[i] - 4, "KK/KK", Gold); // its mouth
        }
        // Steam rises over the first pipe, and below over the fourth; it has to follow their
        // positions and heights.
        clay.Part(White, .1).Oval(-15, 35, 2, 1.6).Oval(-17, 38, 2.6, 2); // steam
        clay.Part(White, .1).Oval(0, 50, 2.4, 2).Oval(3, 53, 3, 2.4); // steam
        clay.Part(Purple).Polygon((-21, 26), (21, 26), (21, 9), (-21, 9)) // cart
            .Tint(Gold).Limb((-21, 25, .9), (21, 25, .9)).Limb((-21, 10, .9), (21, 10, .9));
        clay.Part(Red).Soft().Blob((-13, 12), (-13, 22), (0, 24), (13, 22), (13, 12), (0, 11)); // face
        clay.Grid(-9, 21, """
            YYYY......YYYY
            YKKY......YKKY
            YKKY......YKKY
            YYYY......YYYY
            ..............
            KKKKKKKKKKKKKK
            KWKWKWKWKWKWKK
            .KWKWKWKWKWKK.
            ..KKKKKKKKKK..
            """); // eyes and teeth
        clay.Part(Red).Polygon((-24, 26), (24, 26), (21, 31), (-21, 31)) // striped roof
            .Tint(White).Polygon((-18, 31), (-14, 31), (-15, 26), (-20, 26)).Polygon((-8, 31), (-4, 31), (-4, 26), (-9, 26))
            .Polygon((4, 31), (8, 31), (9, 26), (4, 26)).Polygon((14, 31), (18, 31), (20, 26), (15, 26));
        foreach (double x in new[] { -14, 14 })
        {
            clay.Part(Gold).Oval(x, 6.5, 6.8, 6.8); // wheel
            clay.Part(Red).Soft().Oval(x, 6.5, 5, 5);
            // The spokes are as long as the red disc's radius of 5, so they end at the golden rim.
            clay.Patch(Gold).Limb((x - 5, 6.5, .7), (x + 5, 6.5, .7)).Limb((x, 1.5, .7), (x, 11.5, .7)).Oval(x, 6.5, 1.8, 1.8); // spokes
        }
    }
}
