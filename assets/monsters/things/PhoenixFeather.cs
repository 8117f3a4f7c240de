/*
 * Builds a flaming feather that grows out of a cog and bears an eye; the barbs come first, so that
 * quill and eye can lie over their roots.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void PhoenixFeather(Clay clay)
    {
        clay.Part(Gold, .1).Oval(0, 5, 5, 4.6); // cog at the foot
        for (int i = 0; i < 8; i++)
        {
            // Eight teeth, 45 degrees apart. For i = 2 the tooth runs from (0, 9) to (0, 10.2),
            // starting inside the cog, whose top is at 9.6.
            double turn = i * Math.PI / 4;
            clay.Part(Gold).Join(0, 5, 4.6).Limb((Math.Cos(turn) * 4.4, 5 + Math.Sin(turn) * 4, 1.3), (Math.Cos(turn) * 6, 5 + Math.Sin(turn) * 5.2, 1.1));
        }
        clay.Part(Black).Flat(.1).Soft().Oval(0, 5, 1.8, 1.7);
        for (int i = 0; i < 6; i++) // barbs, each a flame
        {
            // The sine makes the feather widest in the middle: reach is about 7.2 at i = 0, 9.4 at
            // i = 2 and 4.9 at i = 5.
            double y = 11 + i * 4.4, reach = 6 + 3.4 * Math.Sin((i + .6) * .62);
            clay.Part(i < 2 ? Red : Fire, -.15).Soft().Tube((0, y, 2.4), (-reach * .7, y + 3, 2.6), (-reach, y + 8, .5));
            // Goes a little farther out and less high than the left barb, so the sides are no
            // mirror images.
            clay.Part(i < 2 ? Red : Fire, .05).Soft().Tube((0, y, 2.4), (reach * .75, y + 2.6, 2.6), (reach * 1.1, y + 7.4, .5));
        }
        clay.Part(Fire, .2).Soft().Tube((0, 30, 3), (1, 38, 2.6), (6, 44, .5));
        clay.Part(Bone).Soft().Tube((0, 7, 1.1), (-.4, 16, 1), (0, 26, .8), (1, 36, .5)); // quill
        clay.Part(Aqua).Oval(1, 25, 7, 6.6).Part(White, .3).Soft().Oval(1, 25, 5, 4.8).Part(Blue, .1).Soft().Oval(2, 25, 3, 3.4); // the pattern is an eye
        clay.Grid(1, 27, "KKW/KKK/KKK/KKK").Grid(-2, 16, "D....D/.DDDD.");
        clay.Grid(-12, 38, "Y./.O").Glow().Grid(12, 33, "O/./Y").Glow();
    }
}
