namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Flay(Clay clay)
    {
        clay.Part(Demon, -.35).Limb((8, 23, 3.2), (14, 16, 2.6)).Limb((14, 16, 2.4), (17, 21, 2.2)).Oval(17.4, 23, 2.6, 2.4); // far arm
        clay.Part(Demon, -.35).Limb((3, 11, 3.2), (5, 2.4, 2.3)).Limb((5, 1.7, 1.7), (9, 1.5, 1.4)); // far leg
        clay.Part(Demon).Limb((-4, 11, 3.6), (-5, 2.4, 2.5)).Limb((-5, 1.8, 1.8), (0, 1.6, 1.5)); // near leg
        clay.Part(Demon).Blob((-10, 25), (-5, 29), (6, 29), (11, 25), (8, 17), (4, 9), (-4, 9), (-7, 17)); // muscles
        clay.Grid(-6, 27, """
            .1111..1111.
            1....11....1
            1....11....1
            .1111..1111.
            ...1.11.1...
            ...111111...
            ...1.11.1...
            ...111111...
            ....1111....
            """, Demon);
        clay.Grid(-5, 9, "1/1/1/1/1", Demon).Grid(5, 9, "1/1/1/1/1", Demon);
        clay.Part(Demon, .15).Oval(2, 33, 6, 5.8); // head
        clay.Grid(-1, 36, """
            .WWW.WWW
            .WKW.WKW
            1.......
            .1KKKKKK
            ..WWWWWW
            ..KKKKKK
            ..WWWWWW
            """, Demon);
        clay.Part(Demon, .05).Join(-8, 24, 4).Limb((-9, 24, 3.8), (-14, 17, 3)).Limb((-14, 17, 2.8), (-9, 13, 2.4)).Oval(-7.6, 13, 2.6, 2.4); // near arm
        clay.Part(Skin).Blob((-17, 18), (-12, 17), (-10, 14), (-11, 5), (-13, 7), (-14, 2), (-16, 6), (-18, 3), (-18, 11)); // his own skin as a cloak
        clay.Grid(-16, 13, "K.K/.../KKK").Grid(-16, 8, "1/1/1", Skin);
    }
}
