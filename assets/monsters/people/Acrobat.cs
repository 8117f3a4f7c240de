/*
 * Builds an upside-down figure on the given Clay, so heights are reversed: the supporting hand is
 * near y 1, the head at 9 and the feet near 41. Far arm, hoop and far leg come before the body.
 * Head, hair and supporting arm come after it and lie in front.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Stands on one hand.</summary>
    [Fuses]
    public static void Acrobat(Clay clay)
    {
        clay.Part(Skin, -.2).Limb((4, 15, 1.7), (15, 13, 1.5)); // far arm
        clay.Part(Orange, .3).Glow().Soft().Oval(21, 12, 6, 6.5).Cut(21, 12, 4.2, 4.7); // hoop
        // The hand comes after the hoop so that it closes over the rim, which runs from x 15 to
        // 16.8 on this side.
        clay.Part(Skin).Oval(15.5, 13, 1.9, 1.8);
        clay.Part(Blue, -.3).Limb((2, 23, 2.4), (8, 28, 2)).Limb((8, 28, 1.9), (5, 33, 1.5)); // far leg, bent
        clay.Part(Gold, -.2).Limb((5, 34, 1.5), (3.5, 36, 1.2));
        clay.Part(Blue).Limb((-2, 23, 2.7), (-6, 32, 2.2)).Limb((-6, 32, 2), (-10, 38, 1.6)); // near leg, stretched
        clay.Part(Gold).Limb((-10.5, 39, 1.6), (-13, 41, 1.2));
        clay.Part(Blue).Blob((-4.5, 24), (3.5, 24), (4.5, 18), (4, 14), (-3, 14), (-4.5, 18)); // body
        clay.Tint(Red).Oval(0, 19, 6, 1.4);
        clay.Grid(-3, 24, """
            .Y.....
            YYY..Y.
            .Y..YYY
            .....Y.
            """);
        clay.Grid(-7, 33, ".Y./YYY/.Y.");
        clay.Part(Skin, .26).Oval(6, 9.4, 7, 6.2); // head, upside down
        clay.Grid(3, 13, ".KKKK./K....K/....../KK..KK/WK..WK/WK..WK");
        // The clip at 6.4 keeps the hair at the crown, here the head's lower end, and off the
        // face, whose six rows end at y 8.
        clay.Part(Red).Soft().Clip(top: 6.4).Oval(5.6, 8, 7.4, 6.4).Tube((3, 4, 2), (5, 1.8, 1.6), (10, 1.8, .8)); // hair falls
        clay.Part(Skin, .1).Join(-2, 15, 3).Limb((-2, 14.5, 2.2), (-3, 3, 1.8)).Limb((-3, 1.5, 1.5), (-.5, 1.2, 1.3)); // arm that carries all
        clay.Part(Gold).Soft().Limb((-5, 4.5, .9), (-1, 4.5, .9));
    }
}
