/*
 * Paints a gorilla with broken chains, layering from the far arm to the near one. Each cuff is
 * drawn after its arm and before its chain, so the three steps belong together.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void GiantGorilla(Clay clay)
    {
        clay.Part(Black, -.3).Limb((12, 24, 5), (19, 13, 4.4)).Oval(20, 5, 4.6, 4.4); // far arm, fist on the ground
        clay.Part(Steel, -.2).Soft().Limb((15.5, 11, 1.5), (23, 12, 1.5));
        clay.Grid(23, 11, "33./3.3/33./.33", Steel, line: true); // broken chain
        clay.Part(Black, -.3).Limb((1, 10, 4.4), (3, 3, 3)).Limb((3, 2, 1.9), (7, 1.8, 1.7)); // far leg
        clay.Part(Black).Limb((-10, 10, 5), (-10, 3.4, 3.4)).Limb((-10, 2, 2), (-5, 1.8, 1.8)); // near leg
        clay.Part(Black).Blob((-15, 11), (-15, 21), (-8, 30), (3, 34), (13, 30), (15, 22), (8, 14), (-2, 9), (-10, 7)); // trunk
        // The outline runs 1 past the trunk on the left and at the top (-16 against -15, 35
        // against 34), so the grey reaches the edge of the back. The head follows and covers the
        // part near the neck.
        clay.Tint(Gray, .1).Blob((-16, 12), (-16, 22), (-8, 31), (2, 35), (-2, 28), (-8, 19), (-10, 10)); // silver back
        clay.Part(Black).Blob((4, 30), (5, 38), (10, 42), (16, 40), (18, 34), (16, 28), (9, 26)); // head
        clay.Part(Leather, .1).Soft().Blob((9, 36), (13, 37.6), (18, 36.6), (19.4, 31), (17, 27.4), (11, 28), (9, 32)); // face
        clay.Grid(10, 36, """
            000000000
            .YK...YK.
            .........
            ...KK.KK.
            .........
            .KKKKKKK.
            .KW.K.WK.
            """, Leather);
        clay.Part(Leather, -.1).Soft().Oval(5.6, 34, 1.7, 2.2); // ear
        clay.Part(Black, .08).Join(-2, 26, 7).Limb((-2, 25, 6.4), (2, 13, 5)).Oval(3, 5.4, 5.2, 5); // near arm
        clay.Grid(1, 4, "1..1..1/1..1..1", Black);
        clay.Part(Steel).Soft().Limb((-2.6, 11.4, 1.7), (6.6, 12, 1.7));
        // Six columns from x -9 end at -4, where the cuff's rounded left end (-2.6 less 1.7)
        // begins.
        clay.Grid(-9, 11, ".33.33/3..3.3/.33.33", Steel, line: true);
    }
}
