/*
 * Piles up three lumps and covers them with ears, mouths and hands made by local functions. Two
 * darker hands are drawn before the lumps to reach out from behind; two lighter ones come after.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Mouths, hands and ears. No eyes at all.</summary>
    [Fuses]
    public static void UnknownHorror(Clay clay)
    {
        Hand(7, 30, 14, 38, -.2);
        Hand(9, 15, 17, 19, -.2);
        clay.Part(Pink, -.15).Blob((-12, 1), (-12, 9), (-6, 13), (7, 13), (13, 9), (12, 1), (0, -.3)); // lowest lump
        clay.Part(Pink, -.05).Blob((-10, 12), (-9, 22), (-3, 26), (5, 25), (10, 20), (10, 12), (0, 10)); // middle lump
        clay.Part(Pink, .05).Blob((-7, 25), (-6, 33), (0, 38), (6, 35), (8, 28), (5, 23), (-3, 22.6)); // upper lump
        Ear(-11, 17, -1);
        Ear(9, 33, 1);
        Ear(-8, 31, -1);
        Mouth(-2, 32, 9);
        Mouth(-5, 20, 13);
        Mouth(-6, 9, 15);
        Hand(-8, 24, -16, 30, .1);
        Hand(-10, 8, -18, 14, .1);
        clay.Part(Crimson).Tube((4, 5, 1.8), (8, 2, 1.7), (14, 1.8, 1.3), (16, 4, .7)); // tongue

        void Mouth(double x, double y, int width)
        {
            clay.Part(Black).Flat(-.4).Soft().Oval(x + width / 2.0, y - 2, width / 2.0, 2.9);
            // Integer division sets the number of teeth: width 9 gives three, width 13 five. A
            // width below 2 would make the count negative, and Enumerable.Repeat throws on that.
            string teeth = string.Concat(Enumerable.Repeat("W.", width / 2 - 1));
            // Two upper rows, an empty row, then lower teeth shifted by one cell to fit the gaps.
            clay.Grid(x + 1, y, teeth + "/" + teeth + "/./." + teeth);
        }

        void Ear(double x, double y, int side) =>
            clay.Part(Pink, .15).Oval(x, y, 2.4, 3.4, side * -15).Tint(Crimson).Oval(x - side * .4, y, 1, 1.9, side * -15);

        void Hand(double x, double y, double toX, double toY, double lighter)
        {
            clay.Part(Pink, lighter).Limb((x, y, 2), (toX, toY, 1.5)).Oval(toX, toY, 2.2, 2);
            // Fingers point up whichever way the arm goes; the middle one ends one unit higher.
            for (int i = -1; i <= 1; i++) clay.Part(Pink, lighter).Soft().Limb((toX + i * 1.4, toY + 1, .9), (toX + i * 2.4, toY + 5 - Math.Abs(i), .7));
        }
    }
}
