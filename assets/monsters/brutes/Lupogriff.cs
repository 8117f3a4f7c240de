namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Lupogriff(Clay clay)
    {
        clay.FeatherWing(Leather, shoulder: (4, 22), wrist: (11, 31), length: (14, 8), angle: (72, -10), radius: 1.9, lighter: -.3);
        clay.Part(Gray, -.15).Tube((-5, 9, 2), (-11, 8, 2.6), (-15, 12, 2.1), (-15, 17, .7)); // tail
        clay.Part(Gray, -.4).Limb((3, 10, 3), (7, 6.6, 2.1)).Limb((7, 6.6, 1.9), (5, 2, 1.6)).Limb((5, 1.5, 1.5), (9, 1.3, 1.2)); // far leg
        clay.Part(Gray).Blob((-6, 9), (-6, 18), (-3, 25), (5, 26), (9, 21), (7, 13), (3, 7), (-3, 6)); // standing body
        clay.Tint(White, -.1).Blob((3, 8), (3, 18), (4, 26), (11, 24), (10, 14));
        clay.Part(Gold, -.1).Limb((6, 20, 1.7), (12, 19, 1.4)); // bird's front feet
        clay.Part(Gold).Limb((12, 19, 1), (15, 21, .6)).Limb((12, 19, 1), (15.6, 18, .6)).Limb((12, 19, 1), (14, 15.6, .6));
        clay.Part(Gray).Join(-2, 10, 4.5).Limb((-2, 9, 3.8), (1, 6, 2.4)).Limb((1, 6, 2.1), (-2, 2, 1.8)).Limb((-2, 1.6, 1.6), (3, 1.4, 1.3)); // near leg
        clay.Grid(3, 2, "W.W");
        clay.Part(Gray, .05).Join(3, 24, 4).Blob((-1, 24), (-1, 32), (4, 35), (9, 33.5), (13, 30), (18, 28.4), (17.6, 25.8), (11, 25), (5, 23)); // wolf's head
        clay.Part(Gray, -.1).Polygon((-1, 32), (-3, 39), (3, 34.6)).Polygon((3, 34), (4, 40), (8, 33.6)); // ears
        clay.Grid(7, 33, "000./.WYK/.WYK", Gray).Grid(17, 29, "KK/K.").Grid(10, 27, "KKKKKKK/.W..W..");
        clay.FeatherWing(Leather, shoulder: (-1, 22), wrist: (-8, 32), length: (16, 9), angle: (110, 210), feathers: 9, radius: 1.9, cover: Fur);
        clay.Part(Gold).Join(4, 19, 2).Limb((4, 19, 2), (9, 15, 1.5)); // near front foot
        clay.Part(Gold, .1).Limb((9, 15, 1), (12, 16, .6)).Limb((9, 15, 1), (12, 13, .6)).Limb((9, 15, 1), (9.6, 11.6, .6));
    }
}
