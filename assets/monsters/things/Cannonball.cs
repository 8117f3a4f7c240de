/*
 * Draws a ball with a face on a wheeled carriage, without the Person rig. Order does the layering:
 * the bandana's knot comes before the ball, the cloth after it, and the carriage covers the ball's
 * lower edge.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Left the pirates, but kept the bandana.</summary>
    [Fuses]
    public static void Cannonball(Clay clay)
    {
        clay.Part(Red, -.1).Polygon((-12, 22), (-21, 27), (-18, 21), (-22, 17)); // knot
        clay.Part(Iron).Oval(0, 17, 12, 11.6);
        clay.Tint(Iron, .3).Oval(-6, 19, 2.4, 2);
        foreach (var (x, y) in new[] { (-9, 12), (-7, 7), (10, 9) }) clay.Patch(Black).Flat(.2).Oval(x, y, 1.3, 1.3); // scars from the sea
        // Slightly larger than the ball, 12.4 by 12 against 12 by 11.6, so the cloth stands out
        // past its edge; the clip at 21 keeps the face free.
        clay.Part(Red).Soft().Clip(bottom: 21).Oval(0, 17.2, 12.4, 12); // bandana
        clay.Tint(White, .1).Oval(-7, 23, 1.3, 1.2).Oval(0, 25.6, 1.4, 1.2).Oval(7, 23, 1.3, 1.2).Oval(-1, 21.4, 1.2, 1);
        clay.Part(White, .3).Soft().Oval(1, 17.4, 3, 2.8).Part(White, .3).Soft().Oval(8, 17.4, 2.6, 2.8);
        clay.Grid(1, 19, "KK....KK/KK....KK/KK....KK").Grid(-2, 21, "KKK...../..KKK.../.......K/......KK");
        clay.Grid(-2, 13, "K..........K/KKKKKKKKKKKK/.KWWKWWKWWK.");
        clay.Part(Wood).Polygon((-13, 9), (12, 9), (14, 4), (-14, 4)).Tint(Leather).Limb((-13, 5, .6), (13, 5, .6)); // rides on a gun carriage
        foreach (double x in (double[])[-9, 9]) clay.Part(Leather, .1).Oval(x, 3.6, 4.2, 4.2).Tint(Gold).Oval(x, 3.6, 1.6, 1.6);
        // Ends at (12, 31), and the flame below is centred near that point, so move them together.
        clay.Part(Wood).Tube((2, 27, 1.6), (4, 32, 1.2), (9, 34, 1), (12, 31, .9)); // fuse
        clay.Part(Fire, .3).Glow().Oval(12.6, 30, 2.2, 2.2).Grid(11, 36, "Y...O/...../O...Y").Glow();
    }
}
