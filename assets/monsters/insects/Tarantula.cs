namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Tarantula(Clay clay)
    {
        Leg(6, 14, 15, 18, -.35);
        Leg(2, 7, 16, 9, -.35);
        Leg(-3, -9, 17, -13, -.35);
        clay.Part(Black, .1).Blob((-20, 14), (-17, 21.6), (-9, 23), (-3, 18), (-2, 11), (-8, 6.6), (-17, 8)); // round hairy back
        clay.Tint(Orange, .1).Oval(-11, 19.6, 4.6, 1.4).Oval(-12, 15, 4, 1.4).Oval(-12.4, 11, 2.8, 1.1);
        clay.Grid(-19, 23, "...0..0..0...../............../0............./............../0............./", Black);
        clay.Part(Black, .15).Oval(4.6, 11, 6.4, 5.4); // head
        clay.Grid(4, 15, """
            .RR..RR
            .RR..RR
            R..RR..
            """); // eyes
        clay.Part(Bone).Soft().Tube((6, 8, 1.5), (7.6, 4.6, 1.1), (6.6, 2.6, .5)); // fang
        clay.Part(Bone).Soft().Tube((10, 8, 1.5), (11.6, 4.6, 1.1), (10.6, 2.6, .5));
        Leg(-5, -15, 13, -20, .1);
        Leg(-1, -6, 11, -8, .1);
        Leg(10, 17, 9, 21, .1);

        void Leg(double x, double kneeX, double kneeY, double foot, double lighter) => clay
            .Part(Black, lighter).Limb((x, 8, 1.6), (kneeX, kneeY, 1.3)).Limb((kneeX, kneeY, 1.2), (foot, .8, .8))
            .Tint(Orange).Oval(kneeX, kneeY, 1.8, 1.6);
    }
}
