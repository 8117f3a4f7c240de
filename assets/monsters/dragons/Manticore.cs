namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Manticore(Clay clay)
    {
        clay.BatWing(Crimson, Demon, shoulder: (4, 17), wrist: (10, 30), tips: [(20, 29), (20, 20), (13, 14)], lighter: -.4);
        clay.Part(Black, .1).Tube((-12, 13, 1.7), (-21, 13, 2), (-26, 20, 2), (-24, 28, 2), (-18, 30, 1.9)); // scorpion's tail ...
        clay.Part(Black, .2).Oval(-17, 30, 3, 2.8).Part(Demon, .2).Tube((-15, 29, 1.5), (-12.6, 27, 1.1), (-13, 23.6, .5)); // ... with a red sting
        clay.FarLegs(Red, x: (-7, 8), top: 9, radius: (2.9, 1.7));
        clay.Part(Red).Blob((-14, 12), (-10, 17), (0, 16.4), (8, 18.4), (11, 13), (7, 7.4), (-1, 8), (-11, 7.4)); // body
        clay.NearLegs(Red, x: (-10, 5.5), top: 9, radius: (3.5, 1.9));
        clay.Grid(-9, 2, "W.W").Grid(7, 2, "W.W");
        for (int i = 0; i < 10; i++) // dark mane
        {
            double turn = i * 36 * Math.PI / 180;
            clay.Part(Crimson, i % 2 * -.2).Soft().Limb((9, 19, 5), (9 + Math.Cos(turn) * 9, 19 + Math.Sin(turn) * 9, 1.4));
        }
        clay.Patch(Crimson).Oval(9, 19, 7.4, 7.4);
        clay.Part(Red).Oval(5, 25, 2, 2.2);
        clay.Part(Red, .15).Oval(11.5, 19, 5.8, 5.6); // face of a man
        clay.Grid(10, 22, "000.000/.YK..YK/......./..KKKK./.KWKWKK/..KKKK.", Crimson);
        clay.BatWing(Crimson, Orange, shoulder: (0, 17), wrist: (-1, 34), tips: [(-11, 39), (-12, 28), (-8, 18)]);
    }
}
