/*
 * Paints a shark in street clothes spraying paint. Far limbs and can come first, then legs,
 * clothes, hood, fin and head, and the near arm last. The clothes overlap downwards: the jacket
 * ends at about y 10 and covers the top of the shorts at 13.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Signs every wall with a shell.</summary>
    [Fuses]
    public static void StreetShark(Clay clay)
    {
        clay.Part(Slate, -.1).Tube((-4, 9, 2.8), (-11, 7, 2.2), (-15, 9, 1.4)).Polygon((-13, 9), (-21, 18), (-17, 8), (-20, 2)); // tail
        clay.Part(Purple, -.3).Limb((8, 19, 3), (16, 15, 2.6)); // far arm
        clay.Part(Gold).Polygon((15, 22), (20, 22), (20, 14), (15, 14)).Part(White).Soft().Polygon((16, 24.4), (19, 24.4), (19, 22), (16, 22)); // spray can
        // The hand follows the can, which spans x 15 to 20, so that it grips the lower part.
        clay.Part(Slate).Oval(17, 15, 3, 2.8);
        clay.Part(Aqua, .2).Glow().Oval(24, 25, 1.6, 1.4).Oval(27, 28, 2.2, 1.9).Oval(27, 23, 1.4, 1.2);
        clay.Part(Slate, -.4).Limb((4, 8, 3), (5, 3, 2.6)).Part(Gold, -.2).Limb((5, 2, 2.1), (10, 1.8, 1.8)); // far leg
        clay.Part(Slate).Limb((-4, 8, 3.2), (-4, 3, 2.8)).Part(Gold).Limb((-4, 2.1, 2.2), (1, 1.9, 1.9)); // near leg, in trainers
        clay.Part(Black).Blob((-8, 13), (8, 13), (8, 6), (2, 5.4), (0, 8), (-2, 5.4), (-8, 6)); // shorts
        clay.Part(Purple).Blob((-9, 20), (-5, 25), (6, 25), (10, 20), (9, 11), (0, 9.6), (-9, 11)); // jacket
        clay.Tint(White).Limb((1.4, 9, .8), (2, 24, .8));
        clay.Part(Purple, .1).Blob((-9, 21), (-9, 30), (-4, 36), (3, 36), (6, 28), (4, 22)); // hood ...
        // Comes after the hood, so the fin shows in front of it, and before the head, which covers
        // part of the fin's base.
        clay.Part(Slate).Polygon((-4, 34), (-9, 45), (4, 37)); // ... with a fin through it
        clay.Part(Slate, .12).Blob((-3, 24), (-3, 32), (3, 36), (11, 35), (18, 32), (22, 28.6), (16, 27), (12, 22), (3, 21)); // shark's head
        clay.Tint(White, .1).Blob((-1, 19), (4, 27), (12, 28), (23, 28), (16, 23), (9, 19));
        clay.Part(Black).Flat(-.4).Soft().Blob((4, 26.4), (12, 27.6), (19, 28), (13, 23), (6, 22.6));
        // The upper teeth alternate between two rows, y 27 and 26, so the gaps in one are filled
        // by the other. They need the dark mouth beneath them.
        clay.Grid(5, 27, "W.W.W.W.W.W/.W.W.W.W.W.").Grid(6, 24, "W.W.W.W/.......");
        clay.Grid(6, 33, "KKKK./KWWKK/.KWWK/..KKK").Grid(-1, 29, "1..1/1..1/1..1", Slate); // eye, gills
        clay.Part(Purple, .1).Join(-7, 19, 4).Limb((-8, 19, 3.6), (-13, 13, 3)).Part(Slate, .1).Oval(-13, 10.6, 3.1, 2.9);
    }
}
