namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Yogi(Clay clay)
    {
        clay.Part(Tan, -.2).Limb((4, 12, 1.9), (9, 8, 1.7)).Oval(10, 6.5, 1.8, 1.7); // far arm
        clay.Part(Orange, -.15).Limb((3, 3.5, 2.8), (11, 2.5, 2.4)); // far leg
        clay.Part(Orange).Limb((-3, 3.5, 3), (-11, 2.5, 2.6)); // near leg
        clay.Part(Tan).Blob((-5, 15), (4, 15), (5, 9), (4, 3), (-4, 3), (-5.5, 9)); // body
        clay.Part(Orange).Soft().Blob((-5, 15), (-1, 15), (5, 5), (6, 1), (0, 0), (-6, 1), (-5.5, 5), (0, 7)); // cloth
        clay.Part(Tan, .1).Limb((-4, 1.6, 1.5), (2, 1.4, 1.6)).Limb((2, 2, 1.2), (5, 1.6, 1.2)); // feet
        clay.Part(Tan, .26).Oval(1, 20, 6, 5.6); // head
        clay.Grid(1, 21, "KK..KK", Tan);
        clay.Part(White, .1).Soft().Blob((-4.5, 19.5), (-2, 17.5), (1, 18), (5, 17.5), (7, 19), (6.5, 13), (3, 8), (-1, 12)); // beard
        clay.Grid(2, 17, ".KK.");
        clay.Part(Orange, .1).Clip(bottom: 22).Blob((-6, 22), (-5, 27), (1, 29), (7, 27), (8, 22), (1, 21)); // turban
        clay.Tint(Red, .1).Limb((-5, 23, .6), (5, 28, .6));
        clay.Part(Tan, .1).Join(-4, 13, 2.6).Limb((-4, 13, 2), (-9, 8, 1.8)).Oval(-10, 6.5, 1.9, 1.8); // near arm
        foreach (var (letter, y) in new[] { ("R", 7), ("O", 10), ("Y", 13), ("C", 25), ("V", 33) }) // chakras up the body
            clay.Grid(0, y, letter + letter + "/" + letter + letter);
        clay.Grid(-5, 34, "V..........V/............/.V........V.").Glow();
        clay.Hover(6);
    }
}
