namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Cannonball(Clay clay)
    {
        clay.Part(Steel, -.2).Limb((6, 4, 2), (7, 1.9, 1.9)).Limb((7, 1.7, 1.7), (11, 1.5, 1.5)); // steel boots
        clay.Part(Steel).Limb((-4, 4, 2.2), (-4, 2, 2)).Limb((-4, 1.8, 1.8), (1, 1.6, 1.6));
        clay.Part(Black).Oval(0, 14.6, 11.6, 11.2); // ball
        clay.Tint(Black, .4).Oval(-5, 20, 2.6, 1.8, 30);
        clay.Part(Iron, .1).Polygon((-2, 25), (5, 25), (4.4, 28.6), (-1.4, 28.6));
        clay.Part(Tan).Tube((1.6, 28.6, .9), (2, 32, .9), (6, 33, .9), (9, 31, .8)); // fuse
        clay.Part(Fire, .3).Glow().Oval(10, 30.6, 2, 2).Grid(8, 35, "..Y..Y/...Y../Y.....").Glow();
        clay.Grid(-3, 20, """
            RR.....RR
            .RYR.RYR.
            ..RR.RR..
            .........
            W.......W
            WWWWWWWWW
            WKWKWKWKW
            .WWWWWWW.
            """); // grin
    }
}
