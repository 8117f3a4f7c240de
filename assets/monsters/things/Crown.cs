/*
 * Draws a walking crown from back to front: legs, velvet cap, gold band, jewels, fur trim and
 * face. The gold covers the cap's lower part, and the velvet shows between the points.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Crown(Clay clay)
    {
        clay.Part(Red, -.3).Limb((6, 7, 2.6), (8, 2.4, 2)).Limb((8, 1.5, 1.5), (11, 1.3, 1.3)); // velvet legs
        clay.Part(Red).Limb((-5, 7, 2.8), (-6, 2.4, 2.1)).Limb((-6, 1.6, 1.6), (-2, 1.4, 1.4));
        clay.Part(Red, -.1).Blob((-11, 17), (-8, 25), (0, 27), (8, 25), (11, 17)); // velvet cap
        clay.Part(Gold).Polygon((-12, 6), (-15, 25), (-8, 18), (-5, 29), (0, 19), (5, 29), (8, 18), (15, 25), (12, 6)); // crown
        // Each jewel sits one unit above a point of the gold outline, such as (-15, 26) over (-15,
        // 25), so the two lists must change together.
        foreach (var (x, y, jewel) in new[] { (-15, 26, Red), (-5, 30, Aqua), (5, 30, Aqua), (15, 26, Red) }) clay.Part(jewel, .2).Oval(x, y, 1.8, 1.8);
        clay.Part(White, .15).Soft().Limb((-12, 6.6, 1.9), (12, 6.6, 1.9)).Grid(-10, 8, "K....K....K....K...K/..K....K....K....K.."); // ermine
        clay.Part(Aqua, .15).Soft().Oval(-3.4, 15, 3, 2.6).Part(Aqua, .15).Soft().Oval(6, 15, 3, 2.6); // jewels as eyes
        clay.Grid(-7, 18, "000......000/.0000..0000./...00..00...", Gold);
        clay.Grid(-3, 16, "KK/KK").Grid(6, 16, "KK/KK").Grid(-2, 12, ".KKKKKK./K......K");
    }
}
