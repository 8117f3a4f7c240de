/*
 * Draws ten training dummies that share one body. Each public method calls Dummy first, with a
 * target colour and either cloth or iron, and most then add gear on top. That gear is placed by
 * absolute coordinates around the shared head at (0, 24) and the hands near x = 15 and -15, so a
 * change to Dummy's proportions affects all of them.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void LesserDummyCommon(Clay clay) => Dummy(clay, target: Gray);

    public static void LesserDummyRare(Clay clay)
    {
        Dummy(clay, target: Blue);
        // The crown of the hat is cut off at 26.5, and the brim drawn after it at 27 hides the
        // cut.
        clay.Part(Gold, -.1).Clip(bottom: 26.5).Oval(0, 27, 5, 5).Part(Gold).Oval(0, 27, 10, 1.7); // straw hat
        clay.Patch(Red).Limb((-4.4, 28.6, .8), (4.4, 28.6, .8));
    }

    public static void LesserDummyEpic(Clay clay)
    {
        Dummy(clay, target: Purple);
        clay.Part(Steel).Polygon((-6.5, 26.5), (6.5, 26.5), (6, 32), (-6, 32)).Part(Steel, .1).Soft().Limb((-7.4, 26.8, .9), (7.4, 26.8, .9)); // pot
        clay.Part(Steel, -.1).Limb((7, 30, .9), (12, 31, .9));
    }

    public static void LesserDummyLegendary(Clay clay)
    {
        Dummy(clay, target: Gold);
        clay.Part(Wood, .1).Limb((15.5, 17, .9), (15.5, 32, 1.2)).Part(Leather).Limb((13, 18.4, .9), (18, 18.4, .9)); // wooden sword
        // Draws the right hand again, over the hilt at x = 15.5, so that it seems to hold the
        // sword.
        clay.Part(Gold, -.2).Limb((13, 15, 2), (15.6, 15, 1.6));
    }

    public static void LesserDummyMaster(Clay clay)
    {
        Dummy(clay, target: Red);
        clay.Part(White).Polygon((-5, 27.4), (-6, 34), (-3, 30.6), (0, 35), (3, 30.6), (6, 34), (5, 27.4)); // paper crown
        clay.Grid(-3, 30, "P..B..Y");
    }

    public static void GreaterDummyCommon(Clay clay) => Dummy(clay, target: Gray, iron: true);

    public static void GreaterDummyRare(Clay clay)
    {
        Dummy(clay, target: Blue, iron: true);
        // Covers the stitched face that Dummy has drawn, so the next grid gives the visor its own
        // slits.
        clay.Part(Steel).Blob((-6.6, 23), (-6, 28.6), (0, 31), (6, 28.6), (6.6, 23), (0, 21)); // visor
        clay.Grid(-4, 27, "KKKKKKKKK/........./.K.K.K.K.").Part(Blue).Soft().Tube((0, 30, 1.2), (-4, 34, 1.7), (-9, 32, .7));
    }

    public static void GreaterDummyEpic(Clay clay)
    {
        Dummy(clay, target: Purple, iron: true);
        // The sign mirrors the x values: 1 puts the spike's tip at x = 10, -1 at x = -10.
        foreach (int side in (int[])[-1, 1]) // shoulder plates
            clay.Part(Steel).Oval(side * 8, 17, 4.2, 3.6).Part(Steel).Polygon((side * 6, 19), (side * 10, 25), (side * 11, 18));
    }

    public static void GreaterDummyLegendary(Clay clay)
    {
        Dummy(clay, target: Gold, iron: true);
        // Centred on x = -15, where it hides the left hand.
        clay.Part(Steel, .1).Polygon((-20, 21), (-10, 21), (-10, 12), (-15, 6), (-20, 12)).Tint(Gold).Limb((-15, 6, 1), (-15, 21, 1)).Limb((-20, 16, 1), (-10, 16, 1)); // shield
    }

    public static void GreaterDummyMaster(Clay clay)
    {
        Dummy(clay, target: Red, iron: true);
        clay.Part(Gold, .1).Polygon((-5.5, 27), (-7, 35), (-3.4, 31), (0, 36), (3.4, 31), (7, 35), (5.5, 27)); // crown
        clay.Grid(-4, 30, "RR..CC..RR");
    }

    /// <summary>Cloth and straw on a wooden post, or the same in metal on stone.</summary>
    private static void Dummy(Clay clay, Material target, bool iron = false)
    {
        // One flag picks the three materials together, so cloth never stands on stone.
        var (cloth, post, hand) = iron ? (Iron, Slate, Steel) : (Tan, Wood, Gold);
        clay.Part(post).Limb((0, 1, 1.6), (0, 12, 1.6));
        clay.Part(post).Limb((-7, 1.1, 1.2), (7, 1.1, 1.2)); // foot
        // The stone base spans y 0 to 3 and hides the foot bar drawn just before it.
        if (iron) clay.Part(post, .1).Polygon((-9, 3), (9, 3), (10, 0), (-10, 0));
        clay.Part(post).Limb((-12, 15, 1.2), (12, 15, 1.2)); // arms
        clay.Part(hand, -.2).Limb((-12, 15, 2), (-15, 15, 1.5));
        clay.Part(hand, -.2).Limb((12, 15, 2), (15, 15, 1.5));
        clay.Part(cloth, .1).Blob((-6.5, 7), (-7.5, 13), (-5, 18.5), (5, 18.5), (7.5, 13), (6.5, 7), (0, 5.5)); // body
        // The three rings shrink by 1.6 each, from 4.6 to 3 to 1.4, and must go from large to
        // small or the inner ones would vanish.
        clay.Part(target).Flat(.6).Soft().Oval(0, 12, 4.6, 4.6);
        clay.Patch(White).Flat(.9).Oval(0, 12, 3, 3);
        clay.Patch(target).Flat(.6).Oval(0, 12, 1.4, 1.4);
        clay.Part(cloth, .2).Oval(0, 24, 6, 5.6); // head
        clay.Grid(-2, 26, """
            K.K.K.K
            .K...K.
            K.K.K.K
            .......
            .KDKDK.
            """); // stitched face
        // Drawn after head and body to cover the place where they meet: the body ends at 18.5 and
        // the head begins at 24 - 5.6 = 18.4.
        clay.Part(Leather).Soft().Limb((-4, 18.8, 1), (4, 18.8, 1)); // neck rope
    }
}
