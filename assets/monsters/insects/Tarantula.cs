/*
 * Builds a hairy spider on the given Clay. The local function Leg adds one leg per call, two
 * darker ones before the round back and three lighter ones after the head, face and fangs. The
 * hair grid is 21 cells wide from x -20, which spans the back from side to side.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Tarantula(Clay clay)
    {
        Leg(5, 17, 16, 22, -.35);
        Leg(-4, -17, 22, -22, -.35);
        clay.Part(Leather).Oval(-9, 15, 10, 9.4); // round back ...
        clay.Tint(Orange, .1).Oval(-8, 21.4, 6, 1.3).Oval(-9.4, 17, 8, 1.4).Oval(-9.8, 12.6, 7, 1.3);
        clay.Grid(-20, 24, """
            ........2..2..2......
            ....2............2...
            .2...................
            ....................2
            2....................
            .....................
            2....................
            .....................
            .2...................
            """, Leather); // ... full of hair
        clay.Part(Leather, .15).Oval(6, 11.4, 8, 7); // head
        clay.Part(Black).Flat(-.4).Soft().Oval(3, 13, 2.5, 2.8).Oval(9.4, 13, 2.5, 2.8);
        clay.Grid(2, 15, "RW....RW/RR....RR/RR....RR").Grid(4, 18, "RR.RR/RR.RR"); // four eyes
        clay.Part(Bone).Soft().Limb((4, 7, 1.4), (4.4, 3, .7)).Limb((9, 7, 1.4), (8.6, 3, .7)); // fangs
        Leg(-5, -17, 16, -23, .1);
        Leg(-2, -8, 11, -11, .1);
        Leg(11, 19, 12, 17, .1);

        // Hips are fixed at y 8 and feet at y 1: Leg(5, 17, 16, 22, -.35) rises from (5, 8) to the
        // knee at (17, 16) and drops to (22, 1).
        void Leg(double x, double kneeX, double kneeY, double foot, double lighter) => clay
            .Part(Leather, lighter).Limb((x, 8, 2), (kneeX, kneeY, 1.7)).Limb((kneeX, kneeY, 1.6), (foot, 1, 1))
            .Tint(Orange, .1).Oval(kneeX, kneeY, 2.3, 2);
    }
}
