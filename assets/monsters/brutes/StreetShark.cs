namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void StreetShark(Clay clay)
    {
        clay.Part(Slate, -.1).Tube((-4, 9, 2.6), (-10, 7, 2), (-14, 9, 1.2)).Polygon((-12, 9), (-19, 16), (-16, 8), (-18, 3)); // tail
        clay.Part(Purple, -.3).Limb((8, 20, 3), (14, 17, 2.6)); // far arm
        clay.Part(Pink).Polygon((14, 24), (18, 24), (18, 17), (14, 17)).Part(White).Soft().Polygon((14.6, 26), (17.4, 26), (17.4, 24), (14.6, 24)); // spray can
        clay.Part(Pink, .2).Glow().Oval(21, 26, 1.4, 1.2).Oval(24, 28, 1.9, 1.6).Oval(23.6, 24.4, 1.3, 1.2);
        clay.Part(Slate).Oval(15, 17.6, 2.8, 2.6);
        clay.Part(Slate, -.4).Limb((4, 8, 3), (5, 3, 2.6)); // far leg
        clay.Part(Gold, -.2).Limb((5, 1.9, 1.9), (9, 1.7, 1.7));
        clay.Part(Slate).Limb((-4, 8, 3.2), (-4, 3, 2.8)); // near leg
        clay.Part(Gold).Limb((-4, 2, 2), (0, 1.8, 1.8)); // trainers
        clay.Part(Black).Blob((-8, 13), (8, 13), (8, 6), (2, 5.4), (0, 8), (-2, 5.4), (-8, 6)); // shorts
        clay.Part(Purple).Blob((-9, 20), (-5, 26), (6, 26), (10, 20), (9, 11), (0, 9.6), (-9, 11)); // jacket
        clay.Tint(White).Limb((1.4, 9, .7), (2, 26, .7));
        clay.Part(Slate, .1).Blob((-5, 25), (-3, 32), (3, 36), (11, 34), (19, 30), (18, 28), (11, 26), (9, 22), (1, 21)); // shark's head
        clay.Tint(White, .1).Blob((2, 20), (7, 27), (12, 28.6), (20, 29), (13, 23), (9, 20));
        clay.Part(Slate).Polygon((-2, 33), (-6, 42), (5, 35)); // fin through the hood
        clay.Part(Crimson).Flat(.1).Soft().Blob((6, 26.6), (13, 28), (17, 28), (12, 24), (7, 23.6));
        clay.Grid(6, 28, "W.W.W.W.W/.W.W.W.W./.......W./.W.W.W...");
        clay.Grid(8, 33, "000/WK./.K.", Slate).Grid(1, 30, "1.1/1.1/1.1", Slate); // eye, gills
        clay.Part(Purple, .1).Soft().Blob((-8, 20), (-8, 29), (-5, 34), (-1, 34), (-3, 28), (-1, 22), (4, 20), (-2, 18)); // hood
        clay.Grid(-1, 21, "e.......e/.e.....e./..e...e../...eee.../...eYe.../....e....", Gold, Gold); // chain
        clay.Part(Purple, .1).Join(-7, 20, 4).Limb((-8, 20, 3.4), (-13, 14, 2.9)); // near arm
        clay.Part(Slate, .1).Oval(-13, 11, 2.9, 2.7);
    }
}
