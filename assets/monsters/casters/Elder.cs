namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Elder(Clay clay)
    {
        clay.Part(Slate).Polygon((-11, 7), (11, 7), (8, 1), (2, -3), (-4, -1), (-9, 3)); // floating rock
        clay.Part(Green, .1).Soft().Blob((-12, 6), (-9, 9), (0, 9.5), (9, 9), (12, 6), (4, 5), (-4, 6));
        clay.Part(Wood).Tube((11, 9, 1), (12, 16, 1.2), (10.5, 22, 1), (13, 27, 1.3), (9, 30, 1.2), (8, 27, .8)); // root staff
        clay.Part(Green).Soft().Oval(15, 25, 1.8, 1.2, 30);
        clay.Part(Leather, -.1).Limb((2, 17, 2.4), (10, 15, 1.9)); // far sleeve
        clay.Part(Tan).Oval(11, 15, 1.9, 1.8);
        clay.Part(Leather).Blob((-8, 9), (-8, 16), (-3, 21), (4, 20), (7, 14), (9, 8.5), (0, 8)); // bent body
        clay.Tint(Gold).Limb((-9, 9, 1), (9, 9, 1));
        clay.Part(Tan, .26).Oval(5, 22, 6, 5.4); // bald head
        clay.Part(Tan, .1).Soft().Oval(-.6, 21.5, 1.6, 2.2); // ear
        clay.Grid(4, 22, "KK..KK/....../..11..", Tan);
        clay.Part(White, .1).Soft().Blob((2, 18), (9, 18.5), (9, 13), (7, 8), (4, 12)); // beard
        clay.Part(White, .2).Soft().Tube((4, 23.6, 1.2), (.5, 22.5, 1.2), (-1, 17, 1), (-.5, 12, .5)); // eyebrows down to the chest
        clay.Part(White, .2).Soft().Tube((9, 23.6, 1.2), (12, 22, 1.1), (12.6, 17, .9), (12, 13, .5));
        clay.Part(Leather, .1).Join(-5, 16, 3).Limb((-5, 16, 2.6), (-1, 11, 2.2)); // near sleeve
        clay.Part(Tan, .1).Oval(0, 11, 1.9, 1.8);
        clay.Hover(6);
    }
}
