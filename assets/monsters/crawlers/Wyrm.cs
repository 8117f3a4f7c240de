/*
 * Draws a worm rising from the soil with a round, toothed mouth. The body and its tints come
 * first, then the nested ovals of the mouth, the teeth, and last the earth that hides the foot of
 * the body.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>Comes out of the ground, mouth first.</summary>
    [Fuses]
    public static void Wyrm(Clay clay)
    {
        // The first point has radius 9 at y = 1, so without the clip the body would reach far
        // below the ground.
        clay.Part(Tan).Clip(bottom: 0).Tube((-4, 1, 9), (-8, 11, 9), (-6, 22, 9.4), (3, 29, 10)); // body
        for (int i = 0; i < 6; i++) // rings
            clay.Tint(Leather, -.1).Tube((-18 + i * .6, 5 + i * 5, .9), (-7 + i * .8, 2.6 + i * 5.4, .9), (7 + i * .4, 4 + i * 3.8, .9));
        clay.Tint(Gold, .1).Tube((3, 2, 2.6), (0, 10, 2.8), (1, 19, 2.6));
        clay.Part(Tan, .15).Oval(9, 31, 12, 12.4); // rim of the mouth
        clay.Part(Crimson, .1).Soft().Oval(10.4, 31, 9.4, 10);
        clay.Part(Black).Flat(-.4).Soft().Oval(11.4, 31, 5.4, 6);
        foreach (var (count, radius, length, size) in new[] { (12, 9.4, 3.4, 1.5), (8, 5.8, 2.4, 1.1) }) // two rings of teeth, pointing inwards
            for (int i = 0; i < count; i++)
            {
                // The half step centres the teeth between the axes: with 12 teeth the first stands
                // at 15 degrees. The factor 1.06 follows the mouth, which is a little taller than
                // wide.
                double turn = (i + .5) * 2 * Math.PI / count, x = Math.Cos(turn), y = Math.Sin(turn) * 1.06;
                clay.Patch(White).Flat(.9).Limb((10.6 + x * radius, 31 + y * radius, size), (11 + x * (radius - length), 31 + y * (radius - length), .4));
            }
        foreach (var (x, y, size) in new[] { (-17, 1.8, 2.8), (-12, 2.2, 3.6), (-5, 1.6, 3), (0, 2, 3.4), (6, 2.4, 3.6), (11, 1.6, 2.6) }) // clods of earth
            clay.Part(Leather, x % 2 * .1).Oval(x, y, size, size * .8);
        clay.Grid(-20, 8, "cc/bc", Steel, Leather, line: true).Grid(15, 10, "cc/.b", Steel, Leather, line: true);
    }
}
