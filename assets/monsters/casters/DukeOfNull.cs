namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void DukeOfNull(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Purple, Top = Shadow, Trousers = Black, Boots = Black, Glove = White, Legs = 6, Torso = 9, Width = 4.8,
            FarHand = (10, 9), NearHand = (-6, 9), Head = 7,
            Back = () => clay
                .Part(Black, -.1).Blob((-6, 16), (5, 16), (7, 6), (6, 1), (-4, 0), (-14, 1), (-11, 9)) // cape of stars
                .Grid(-11, 8, "W......./....W.../......../.W....../.....W../........"),
            FarItem = () => clay
                .Part(Gold).Limb((11, 1, .7), (11, 11, .7)).Part(Gold, .2).Oval(11, 12, 1.9, 1.8) // cane
                .Part(White).Oval(10.5, 9.6, 1.9, 1.8),
            Chest = () => clay.Tint(Gold).Oval(0, 6.4, 7, .8).Grid(0, 13, "Y/./Y/./Y"),
            Face = () => clay
                .Part(White, .35).Soft().Oval(2.6, 20.6, 5.2, 4.8).Tint(Gold).Oval(4.2, 20.6, 3, 3) // the head is an eye
                .Grid(4, 23, "KK/KK/KK/KK")
                .Part(Purple, .1).Soft().Clip(bottom: 22.6).Oval(1.6, 20.6, 6.8, 6),
            Hat = () => clay
                .Part(White, .1).Blob((-7, 15), (-5, 17), (-2, 16), (1, 17.4), (4, 16), (7, 17), (9, 15), (6, 12.6), (1, 13.4), (-5, 12.6)) // ruff
                .Grid(-4, 16, "1..1..1..1/.1..1..1..", White)
                .Part(Gold, .1).Soft().Polygon((-4, 25), (-5, 30), (-1.5, 27.6), (1, 31.5), (3.5, 27.6), (7, 30), (6, 25), (1, 26.4)), // crown
        });
    }
}
