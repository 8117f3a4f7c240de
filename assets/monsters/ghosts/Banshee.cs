namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Banshee(Clay clay)
    {
        clay.Part(White, -.2).Tube((-2, 27, 3), (-9, 30, 3), (-16, 28, 2.2), (-22, 31, .7)); // hair flying back
        clay.Part(White, -.1).Tube((-2, 24, 3), (-9, 24, 2.8), (-14, 20, 2), (-20, 21, .7));
        clay.Part(Rot, -.3).Limb((3, 17, 2), (9, 21, 1.6)).Limb((9, 21, 1.5), (9, 25, 1.5)); // far hand at the cheek
        clay.Part(Rot).Polygon((-5, 19), (5, 19), (6, 10), (9, 3), (5, 5), (3, -1), (0, 4), (-4, 0), (-5, 5), (-10, 2), (-7, 10)); // ragged dress
        clay.Tint(Aqua, -.1).Clip(top: 6).Oval(0, 2, 12, 5);
        clay.Grid(-3, 14, "1...1/1..1./.1.1./.1..1/1...1", Rot);
        clay.Part(Rot, .25).Oval(2, 24.6, 6, 6.4); // face
        clay.Part(White).Soft().Clip(bottom: 27).Oval(1, 25.4, 6.8, 6.8).Clip(right: -1.6).Oval(-.6, 24, 5, 7);
        clay.Grid(1, 27, """
            KKK.KKK
            .CK..CK
            .......
            .KKKKK.
            .KMMMK.
            .KMMMK.
            .KKKKK.
            ..KKK..
            """);
        clay.Part(Rot, .1).Join(-4, 17, 2.4).Limb((-4, 17, 2), (-7, 20, 1.7)).Limb((-7, 20, 1.6), (-4.4, 23, 1.6)); // near hand at the cheek
        clay.Grid(12, 29, """
            .4...4...4.
            ..4...4...4
            ..4...4...4
            ..4...4...4
            ..4...4...4
            .4...4...4.
            """, Aqua).Glow(); // sound
        clay.Hover(4);
    }
}
