namespace Assets;

using static Material;

public static partial class Monsters
{
    /// <summary>So calm that he forgot to come down.</summary>
    [Fuses]
    public static void Yogi(Clay clay)
    {
        clay.Part(Tan, -.2).Limb((4, 12, 2), (11, 8, 1.8)).Oval(12, 6.6, 2, 1.9); // far arm
        clay.Part(Orange, -.15).Limb((3, 3.5, 3), (12, 2.6, 2.6)); // far leg
        clay.Part(Orange).Limb((-3, 3.5, 3.2), (-12, 2.6, 2.8)); // near leg
        clay.Part(Tan).Blob((-5, 15), (4, 15), (5, 9), (4, 3), (-4, 3), (-5.5, 9)); // body
        clay.Part(Orange).Soft().Blob((-6, 15), (-1, 15), (5, 5), (6, 1), (0, 0), (-6, 1), (-6, 5), (-1, 7)); // cloth
        clay.Part(Tan, .1).Limb((-5, 1.8, 1.6), (2, 1.5, 1.7)).Limb((2, 2, 1.3), (6, 1.7, 1.3)); // feet
        clay.Part(Tan, .05).Soft().Oval(-6, 21, 1.8, 2.6).Oval(8, 21, 1.4, 2.4); // long ears
        clay.Part(Tan, .28).Oval(1, 22, 7.4, 7); // head
        clay.Grid(-2, 24, ".KK...KK./K..K.K..K"); // eyes closed in bliss
        clay.Part(White, .1).Soft().Blob((-6, 20), (-3, 18), (1, 19), (5, 18), (8, 20), (8, 13), (4, 6), (1, 5), (-3, 9)); // beard
        clay.Grid(0, 19, "K..K/.KK.");
        clay.Part(White, .15).Soft().Oval(1, 29.6, 3, 2.6).Part(Gold).Soft().Limb((-1, 28, .9), (3, 28, .9)); // knot of hair
        clay.Part(Tan, .1).Join(-4, 13, 2.6).Limb((-4, 13, 2.2), (-11, 8, 1.9)).Oval(-12, 6.6, 2.1, 2); // near arm
        foreach (var (letter, y, x) in new[] { ("R", 35, -9), ("O", 39, -6), ("Y", 41, -1), ("G", 41, 4), ("C", 39, 9), ("V", 35, 12) }) // the chakras float above him
            clay.Grid(x - 1, y, $"{letter}{letter}/{letter}{letter}").Glow();
        clay.Hover(6);
    }
}
