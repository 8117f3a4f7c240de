namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void BlackWidow(Clay clay)
    {
        clay.Patch(White).Flat(.9).Glow().Limb((-3.5, 29, .5), (-3.5, 46, .5)); // thread
        Leg(3, 13, 27, 16, -.35);
        Leg(4, 16, 20, 20, -.35);
        Leg(-6, -16, 28, -19, -.35);
        clay.Part(Black, -.05).Oval(-4, 20, 9, 9); // shiny ball
        clay.Tint(Black, .35).Oval(-7, 24, 2.4, 1.8);
        clay.Grid(-7, 22, """
            RRRRR
            .RRR.
            ..R..
            .RRR.
            RRRRR
            """); // hourglass
        clay.Part(Black, .1).Oval(5, 14, 4.8, 4.6); // head behind a lady's mask
        clay.Part(White, .2).Soft().Blob((3, 17), (7, 18), (10.4, 16), (10, 11), (7, 8.6), (4, 10.6));
        clay.Grid(5, 16, "KK.KK/.K..K/...../..RR.");
        Leg(1, -5, 10, -8, .1);
        Leg(-3, -14, 18, -18, .1);
        Leg(6, 13, 13, 12, .1);
        clay.Hover(2);

        void Leg(double x, double kneeX, double kneeY, double foot, double lighter) =>
            clay.Part(Black, lighter).Limb((x, 15, 1.1), (kneeX, kneeY, .9)).Limb((kneeX, kneeY, .8), (foot, 1, .5));
    }
}
