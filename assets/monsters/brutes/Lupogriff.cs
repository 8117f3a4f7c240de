/*
 * Paints a winged wolf standing on its hind legs, with taloned forelegs. The far wing goes first
 * and the near wing after the head, so the body stands between them. The local Claw draws both
 * forelegs, one before the body and one at the very end.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Lupogriff(Clay clay)
    {
        // The wrist at x 8 takes this wing to the right; the near one has its wrist at x -9 and
        // spreads to the left.
        clay.FeatherWing(Leather, shoulder: (3, 23), wrist: (8, 33), length: (14, 8), angle: (80, -5), radius: 1.9, lighter: -.3);
        clay.Part(Gray, -.15).Tube((-5, 9, 2), (-11, 8, 2.8), (-15, 12, 2.4), (-15, 18, .7)); // tail
        clay.Tint(White).Oval(-15, 17, 2, 3);
        clay.Part(Gray, -.4).Limb((3, 10, 3), (7, 6.6, 2.1)).Limb((7, 6.6, 1.9), (5, 2, 1.6)).Limb((5, 1.5, 1.5), (9, 1.3, 1.2)); // far leg
        Claw(5, 19, 14, 16, -.2);
        clay.Part(Gray).Blob((-6, 9), (-6, 18), (-3, 25), (5, 26), (9, 21), (7, 13), (3, 7), (-3, 6)); // standing body
        clay.Tint(White, .05).Blob((2, 7), (2, 16), (4, 26), (12, 24), (10, 12));
        clay.Grid(4, 20, "2..2/.22./..../2..2/.22.", White);
        clay.Part(Gray).Join(-2, 10, 4.5).Limb((-2, 9, 3.8), (1, 6, 2.4)).Limb((1, 6, 2.1), (-2, 2, 1.8)).Limb((-2, 1.6, 1.6), (3, 1.4, 1.3)); // near leg
        clay.Grid(3, 2, "W.W");
        clay.Part(Gray, -.1).Polygon((4, 33), (7, 41), (10, 33)); // far ear
        clay.Part(Gray, .05).Join(2, 25, 4).Blob((-2, 25), (-2, 32), (3, 36), (9, 35), (13, 32), (20, 30), (20, 27.4), (13, 25), (5, 23)); // wolf's head
        clay.Tint(White, .05).Blob((8, 29), (14, 29.4), (21, 29.4), (21, 25), (6, 22));
        clay.Part(Gray, .1).Polygon((-2, 32), (-3, 41), (4, 35)).Tint(Pink, -.1).Polygon((-1, 33.6), (-1.8, 38), (1.6, 35)); // near ear
        clay.Grid(7, 34, "000../.WYK./.WYK.", Gray).Grid(19, 31, "KK/KK").Grid(10, 28, "KKKKKKKKK/.W..W.W..");
        clay.FeatherWing(Leather, shoulder: (-2, 22), wrist: (-9, 32), length: (16, 9), angle: (110, 210), feathers: 9, radius: 1.9, cover: Fur);
        Claw(2, 18, 9, 12, .1);

        // Where a wolf has paws, this one has talons.
        void Claw(double x, double y, double footX, double footY, double lighter)
        {
            clay.Part(Gray, lighter).Join(x, y, 3).Limb((x, y, 2.5), ((x + footX) / 2, (y + footY) / 2, 1.9));
            clay.Part(Gold, lighter).Limb(((x + footX) / 2, (y + footY) / 2, 1.5), (footX, footY, 1.3))
                .Limb((footX, footY, 1), (footX + 3, footY - 1, .6)).Limb((footX, footY, 1), (footX + 1.4, footY - 3.4, .6)).Limb((footX, footY, 1), (footX - 1.6, footY - 3, .6));
        }
    }
}
