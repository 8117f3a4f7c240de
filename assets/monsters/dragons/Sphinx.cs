/*
 * Shapes a lying sphinx, back to front: tail, far paw, lion body, near limbs, then head cloth,
 * face and ornaments. The head goes on after the body because the cloth hangs down over its
 * shoulder.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Sphinx(Clay clay)
    {
        clay.Part(Gold, -.1).Tube((-17, 4, 1.4), (-22, 4, 1.3), (-24, 9, 1.2), (-21, 12, 1)).Part(Fur).Oval(-20, 13, 2.2, 1.9); // tail
        clay.Part(Gold, -.35).Limb((4, 4, 2.6), (21, 2.4, 2.1)); // far paw
        clay.Part(Gold).Blob((-18, 2), (-19, 10), (-12, 14.6), (-2, 14), (7, 18), (11, 12), (9, 2), (-4, .4)); // lying lion
        // The number after Gold climbs from -.35 on the far paw to .05 here and .1 on the near
        // paw, which keeps limbs of one material apart.
        clay.Part(Gold, .05).Join(-12, 7, 5).Oval(-12, 6, 6, 5.4).Limb((-9, 1.8, 1.9), (-3, 1.7, 1.7)); // haunch
        clay.Part(Gold, .1).Join(5, 8, 5).Limb((5, 6, 3.4), (8, 2.6, 2.4)).Limb((8, 2.4, 2.3), (18, 2.2, 2.2)); // near paw
        clay.Grid(18, 3, "1.1/1.1", Gold);
        clay.Part(Blue).Polygon((-3, 27), (1, 32), (9, 32), (14, 27), (17, 13), (11, 12), (11, 22), (1, 22), (0, 11), (-7, 12)); // head cloth
        // The cloth is notched between x 1 and 11 below y 22, so the lower three stripes come in
        // left and right halves, while those at 24 and 28 run straight across.
        clay.Tint(Gold).Limb((-6, 13, .9), (0, 13, .9)).Limb((-6, 16.6, .9), (0, 16.6, .9)).Limb((-5, 20, .9), (1, 20, .9))
            .Limb((11, 13, .9), (17, 13, .9)).Limb((11, 16.6, .9), (17, 16.6, .9)).Limb((11, 20, .9), (16, 20, .9))
            .Limb((-3, 24, .9), (14, 24, .9)).Limb((-2, 28, .9), (13, 28, .9));
        // Spans x 0 to 12, one unit wider than the notch on each side, so no gap shows between
        // face and cloth.
        clay.Part(Tan, .26).Blob((0, 25), (1, 28.6), (11, 28.6), (12, 25), (11, 18.4), (6, 16), (1.6, 18.4)); // human face
        clay.Grid(2, 26, """
            KKKK.KKKK
            .WK...WK.
            KKK..KKK.
            ....1....
            ....1....
            ..MMMM...
            """, Tan);
        clay.Part(Gold, .1).Soft().Limb((-1, 29, 1), (12.6, 29, 1)).Part(Gold, .2).Soft().Tube((6, 30, 1.2), (6, 33, 1.2), (8, 34, .7)); // snake on the brow
        clay.Part(Blue).Soft().Limb((6, 15.6, 1.2), (6.4, 12.4, .9)); // beard
    }
}
