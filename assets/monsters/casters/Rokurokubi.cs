namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Rokurokubi(Clay clay)
    {
        clay.Part(Red, -.2).Limb((-5, 13, 2.6), (1, 9, 3)); // far arm
        clay.Part(Skin).Oval(2, 8, 1.7, 1.6); // hand
        clay.Part(Red).Blob((-14, 16), (-7, 16), (-4, 9), (1, 3), (3, 0), (-19, 0), (-17, 6)) // kimono
            .Tint(Pink).Oval(-14, 4, 1.6, 1.5).Oval(-3, 3, 1.6, 1.5).Oval(-9, 2, 1.3, 1.2);
        clay.Part(Gold).Soft().Polygon((-16, 11), (-5, 11), (-4, 7), (-17, 7)); // sash
        clay.Part(White, .2).Soft().Polygon((-13, 16.5), (-7, 16.5), (-10, 11)); // collar
        clay.Part(White, .15).Tube((-10, 16, 2), (-10, 23, 2), (-16, 30, 2), (-14, 38, 2), (-5, 39, 2), (-2, 32, 2), (1, 26, 2), (7, 26, 2)); // neck
        clay.Part(Black, .1).Oval(7, 39, 4.4, 3); // bun
        clay.Part(White, .3).Oval(10.5, 31, 6.6, 6.3); // head
        clay.Part(Black, .1).Soft().Clip(bottom: 33.5).Oval(10, 31.5, 7.3, 7).Clip(bottom: 24, right: 5.5).Oval(10, 30, 7, 6.6); // hair
        clay.Grid(10, 31, """
            KK..KK
            RK..RK
            ......
            ..MM..
            """); // face
        clay.Patch(Pink).Oval(9.5, 28, 1.2, .9); // cheek
        clay.Patch(Gold).Limb((1, 42, .7), (12, 39, .7)); // hairpin
        clay.Patch(Red).Oval(1, 42, 1.4, 1.4);
        clay.Part(Red, .1).Join(-13, 14, 3).Limb((-13, 13, 2.8), (-17, 8, 3.2)); // near arm
    }
}
