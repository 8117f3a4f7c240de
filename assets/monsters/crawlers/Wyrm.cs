namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Wyrm(Clay clay)
    {
        clay.Part(Tan).Clip(bottom: 0).Tube((-2, 1, 8), (-6, 10, 8), (-5, 20, 8.4), (4, 27, 9)); // body
        for (int i = 0; i < 5; i++) // rings
            clay.Tint(Leather, -.15).Tube((-16 + i, 5 + i * 4.6, .8), (-6 + i * .8, 2.6 + i * 5, .8), (7 + i * .4, 4 + i * 3.4, .8));
        clay.Tint(Gold, .1).Tube((4, 2, 2.4), (1, 10, 2.4), (2, 18, 2.2));
        clay.Part(Tan, .1).Oval(9, 30, 9.6, 10.6, -25); // rim of the mouth
        clay.Part(Pink, -.2).Soft().Oval(10.6, 30.6, 7.6, 8.8, -25);
        clay.Part(Crimson).Flat(.3).Soft().Oval(11.4, 31, 5.4, 6.6, -25);
        clay.Part(Black).Flat(-.4).Soft().Oval(12, 31.4, 3, 4, -25);
        foreach (var (count, radiusX, radiusY, size) in new[] { (11, 7.2, 8.4, 1.2), (8, 4.9, 5.9, .9), (5, 2.7, 3.5, .7) }) // three rings of teeth
            for (int i = 0; i < count; i++)
            {
                double turn = i * 2 * Math.PI / count;
                clay.Patch(White).Flat(.9).Oval(11.2 + Math.Cos(turn) * radiusX, 31 + Math.Sin(turn) * radiusY, size, size);
            }
        foreach (var (x, y, size) in new[] { (-15, 1.6, 2.6), (-10, 2, 3.4), (-4, 1.4, 2.8), (1, 1.8, 3.2), (6, 2.2, 3.4), (11, 1.4, 2.4) }) // clods of earth
            clay.Part(Leather, x % 2 * .1).Oval(x, y, size, size * .8);
        clay.Grid(-18, 7, "cc/bc", Steel, Leather, line: true).Grid(15, 9, "cc/.b", Steel, Leather, line: true);
    }
}
