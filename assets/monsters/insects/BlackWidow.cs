/*
 * Hangs a black spider from a thread, as shapes on the given Clay. The local function Leg adds one
 * leg per call, three darker ones before the round body and three lighter ones after it. Head,
 * mask and rose follow, so they lie over the near legs.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void BlackWidow(Clay clay)
    {
        clay.Patch(White).Flat(.9).Glow().Limb((-3.5, 31, .5), (-3.5, 46, .5)); // thread
        Leg(3, 13, 30, 18, -.35);
        Leg(4, 18, 24, 23, -.35);
        Leg(-8, -17, 30, -21, -.35);
        clay.Part(Black, -.05).Oval(-4, 21, 10.4, 10); // shiny ball
        clay.Tint(Black, .35).Oval(-8, 27, 3, 2);
        clay.Grid(-9, 26, """
            RRRRRRR
            .RRRRR.
            ..RRR..
            ...R...
            ..RRR..
            .RRRRR.
            RRRRRRR
            """); // hourglass
        Leg(-5, -16, 20, -20, .1);
        Leg(-1, -8, 13, -11, .1);
        Leg(9, 17, 13, 16, .1);
        clay.Part(Black, .1).Oval(6, 14, 7, 6.6); // head behind a lady's mask
        clay.Part(White, .25).Soft().Blob((2, 17), (4, 20), (9, 20), (12, 17), (11, 11), (7.6, 8), (4, 10.6));
        clay.Grid(4, 17, "KK..KK./.KK..KK/.KW..KW/......./P.....P/..RRR../...R...");
        clay.Part(Crimson, .1).Soft().Oval(1, 20, 3, 2.4).Oval(-1, 18, 2.2, 2.6); // a rose in her hair
        clay.Hover(2);

        // Legs start at y 15 and end at y 1, and the caller picks the rest: Leg(3, 13, 30, 18,
        // -.35) climbs from (3, 15) to a knee at (13, 30) and drops to (18, 1).
        void Leg(double x, double kneeX, double kneeY, double foot, double lighter) =>
            clay.Part(Black, lighter).Limb((x, 15, 1.3), (kneeX, kneeY, 1.1)).Limb((kneeX, kneeY, 1), (foot, 1, .6)).Tint(Red).Oval(kneeX, kneeY, 1.5, 1.4);
    }
}
