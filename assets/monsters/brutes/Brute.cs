/*
 * Models a lopsided brute with a tiny head, one small far arm and one giant near arm. The torso
 * goes over the tops of the legs, the trousers over both, and the giant arm over the torso.
 * Shackle, chain and ball come last.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Brute(Clay clay)
    {
        clay.Part(Tan, -.25).Limb((8, 20, 2.8), (12, 14, 2.3)).Oval(12.5, 12, 2.4, 2.3); // small far arm
        clay.Part(Leather, -.3).Limb((4, 8, 3.8), (5, 3, 3)).Limb((5, 2, 2), (8.5, 1.8, 1.8)); // far leg
        clay.Part(Leather).Limb((-4, 8, 4), (-5, 3, 3.2)).Limb((-5, 2, 2.1), (-1, 1.8, 1.8)); // near leg
        clay.Part(Tan).Blob((-10, 22), (-5, 28), (5, 28), (10, 23), (10, 13), (6, 7), (-5, 7), (-9, 13)); // torso
        // The strap is a Tint on the torso, so it has to come before the trousers start a new
        // part.
        clay.Tint(Leather).Limb((-9, 26, 1.2), (9, 12, 1.2));
        clay.Part(Purple).Soft().Blob((-10, 11), (0, 9), (10, 11), (8, 5), (0, 3.4), (-8, 5)); // trousers
        clay.Part(Gold, .1).Soft().Oval(1, 10, 1.9, 1.6);
        clay.Part(Tan, .15).Oval(4, 28.4, 4.6, 4.2); // tiny bald head without a neck
        clay.Grid(2, 30, """
            000000
            .WK.WK
            ......
            KKKKKK
            .W..W.
            """, Tan);
        clay.Part(Tan, .05).Join(-9, 23, 6).Limb((-10, 23, 6.4), (-16, 13, 6)).Oval(-16, 7, 6.2, 5.6); // giant arm
        clay.Grid(-19, 7, "1..1..1/1..1..1/1..1..1", Tan);
        clay.Part(Iron).Soft().Limb((-22, 12.5, 1.5), (-10, 11, 1.5));
        clay.Grid(-21, 13, "4..4..4..4", Iron);
        // Eight columns from x -13 end at x -6, which is the ball's left edge: centre -2 less
        // radius 4. Move the chain and the ball together.
        clay.Grid(-13, 4, "33..33../3.33..33/33..33..", Steel, line: true); // chain
        clay.Part(Iron, .1).Oval(-2, 3.6, 4, 3.8); // and ball
    }
}
