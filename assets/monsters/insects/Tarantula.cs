namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Tarantula(Clay clay)
    {
        void Leg(double x, double kx, double ky, double fx, double lighter)
        {
            clay.Part(Black, lighter).Limb((x, 8, 1.5), (kx, ky, 1.2)).Limb((kx, ky, 1.1), (fx, .8, .7)).Tint(Orange).Oval(kx, ky, 1.7, 1.5);
        }
        Leg(5, 16, 17, 22, -.35);
        Leg(4, 12, 19, 15, -.35);
        Leg(-3, -16, 8, -21, -.35);
        clay.Part(Black, .1).Blob((-19, 13), (-16, 20), (-8, 21), (-2, 16), (-2, 10), (-8, 6), (-16, 8)) // striped back
            .Tint(Orange, .1).Oval(-11, 18, 4, 1.3).Oval(-12, 14, 3.4, 1.2).Oval(-12, 10.5, 2.4, 1);
        clay.Part(Black, .15).Oval(4, 9.5, 6.4, 5); // head
        clay.Grid(5, 13, """
            RR..RR
            RR..RR
            ......
            .R..R.
            """); // eyes
        clay.Part(Bone).Soft().Tube((6, 6, 1.4), (7, 3, 1), (6, 1.5, .5)); // fang
        clay.Part(Bone).Soft().Tube((10, 6, 1.4), (11, 3, 1), (10, 1.5, .5)); // fang
        Leg(1, -3, 11, -4, .1);
        Leg(-1, -9, 10, -12, .1);
        Leg(9, 15, 12, 18, .1);
    }
}
