namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void PhoenixFeather(Clay clay)
    {
        clay.Part(Gold, .1).Oval(0, 4, 4.2, 4); // cog at the foot
        for (int i = 0; i < 8; i++)
        {
            double turn = i * Math.PI / 4;
            clay.Part(Gold).Join(0, 4, 4).Limb((Math.Cos(turn) * 4, 4 + Math.Sin(turn) * 4, 1.1), (Math.Cos(turn) * 5.4, 4 + Math.Sin(turn) * 5.4, .9));
        }
        clay.Part(Black).Flat(.1).Soft().Oval(0, 4, 1.6, 1.5);
        clay.Part(Red, -.1).Tube((0, 6, 1), (1, 14, 3.6), (3, 24, 7), (1, 33, 5.4), (-5, 40, .8)); // burning feather
        clay.Part(Fire, .05).Soft().Tube((0, 9, .8), (1, 16, 2.8), (3, 24, 5), (1.4, 32, 3.4), (-3, 37, .6));
        clay.Part(Fire, .1).Tube((9, 22, 1.6), (12, 27, 1.5), (10, 32, .5)).Part(Fire, .1).Tube((-3, 20, 1.5), (-7, 24, 1.4), (-6, 29, .5)); // flames
        clay.Part(Bone).Soft().Tube((0, 5, .9), (1, 14, .8), (3, 24, .6), (1, 34, .5)); // quill
        clay.Part(Blue).Soft().Oval(3, 26, 4.2, 4.4).Part(White, .3).Soft().Oval(3, 26, 2.8, 3).Grid(3, 28, "KK/KK/KK"); // the pattern is an eye
        clay.Grid(8, 16, "O./.O").Glow().Grid(-8, 35, "O/./Y").Glow();
    }
}
