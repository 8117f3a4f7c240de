namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void CryptLurker(Clay clay)
    {
        clay.Part(Rot, -.4).Limb((8, 14, 2.4), (14, 8, 2)).Limb((14, 8, 1.8), (14, 1.8, 1.6)).Limb((14, 1.4, 1.3), (18, 1.2, 1)); // far arm
        clay.Part(Rot, -.4).Limb((-6, 12, 2.8), (-2, 6, 2)).Limb((-2, 6, 1.8), (-4, 1.6, 1.4)); // far leg
        clay.Part(Rot).Blob((-14, 12), (-10, 18), (2, 19), (10, 16), (10, 11), (2, 9), (-8, 8)); // body
        clay.Grid(-3, 14, "1..1..1/1..1..1/.1..1..", Rot);
        clay.Part(Rot).Join(-11, 12, 4).Limb((-11, 12, 3.4), (-7, 6, 2.3)).Limb((-7, 6, 2), (-11, 1.8, 1.6)).Limb((-11, 1.4, 1.4), (-6, 1.2, 1.1)); // near leg
        clay.Part(Rot, .1).Blob((8, 14), (8, 20), (12, 23), (18, 21), (20, 17), (17, 13), (12, 12)); // head
        clay.Part(Gold, .35).Glow().Oval(16, 18, 3, 2.8).Tint(White, .3).Oval(16.4, 18, 1.3, 1.3); // lantern eye
        clay.Grid(10, 20, "KK/KK", Rot).Grid(13, 14, "KKKKKK/.W.W..");
        clay.Grid(22, 20, "Y...Y/...../Y..Y.").Glow();
        clay.Part(Wood).Polygon((-18, 15), (-17, 22), (-8, 29), (5, 28), (9, 21), (-3, 17)); // coffin lid on the back
        clay.Tint(Leather).Limb((-17, 18, .7), (7, 25, .7)).Limb((-8, 29, .7), (-4, 17, .7));
        clay.Part(Gold).Soft().Limb((-9, 24, .9), (0, 25.4, .9)).Limb((-3.6, 21.4, .9), (-5, 27.4, .9)); // cross
        clay.Part(Rot, .1).Join(5, 13, 3).Limb((5, 13, 2.6), (9, 7, 2.1)).Limb((9, 7, 1.9), (6, 1.8, 1.7)).Limb((6, 1.4, 1.4), (10, 1.2, 1)); // near arm
        clay.Grid(9, 2, "W.W").Grid(-6, 2, "W.W");
    }
}
