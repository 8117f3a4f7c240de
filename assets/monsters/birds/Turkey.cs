/*
 * Models a turkey facing right in front of its spread tail. Two loops place feathers by angle, the
 * long ones first and the short ones over them, and the body then hides the roots of both. The
 * rest are fixed shapes.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Turkey(Clay clay)
    {
        for (int i = 0; i < 9; i++)
        {
            // Nine feathers 20 degrees apart sweep from 60 to 220, from upper right over the back
            // to lower left. With i = 0 the tip is near (3.5, 25), and the gold spot sits 2
            // further out along the same angle.
            double a = (60 + i * 20) * Math.PI / 180;
            clay.Part(i % 2 == 0 ? Orange : Red).Flat(.7).Soft().Limb((-4, 11, 2), (-4 + Math.Cos(a) * 15, 12 + Math.Sin(a) * 15, 2.9)) // tail fan
                .Tint(Gold).Oval(-4 + Math.Cos(a) * 17, 12 + Math.Sin(a) * 17, 2.4, 2.4);
        }
        for (int i = 0; i < 7; i++)
        {
            // Seven feathers 24 degrees apart run from 70 to 214, 9 long against the fan's 15, so
            // the fan shows behind them.
            double a = (70 + i * 24) * Math.PI / 180;
            clay.Part(Leather).Flat(.6).Soft().Limb((-3, 10, 2), (-3 + Math.Cos(a) * 9, 11 + Math.Sin(a) * 9, 2.4)); // short feathers
        }
        clay.Part(Gold).Limb((-1, 4, 1), (-1, 1, .9)).Limb((-1, 1, .8), (2, .8, .7)); // foot
        clay.Part(Gold).Limb((3, 4, 1), (3, 1, .9)).Limb((3, 1, .8), (6, .8, .7)); // foot
        clay.Part(Fur).Blob((-8, 7), (-6, 13), (1, 15), (8, 11), (8, 6), (3, 3), (-4, 3)); // body
        clay.Part(Fur, .1).Join(6, 10, 4.5).Limb((6, 10, 3.4), (9, 17, 2.5)).Oval(9.5, 18.5, 3.6, 3.4); // neck and head
        clay.Part(Gold).Soft().Tube((12.5, 18.8, 1.4), (16, 18, .7)); // beak
        clay.Part(Red, .1).Soft().Tube((12.5, 17, 1.3), (13, 13.5, 1.3), (12, 11.5, .8)); // wattle
        clay.Grid(9, 20, "WK/WK"); // eye
        clay.Part(Leather, .1).Soft().Blob((-7, 9), (-5, 12), (1, 11), (3, 8), (-2, 5), (-7, 6)); // wing
    }
}
