namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Juggler(Clay clay)
    {
        clay.Person(new()
        {
            Top = White, Sleeve = Red, Trousers = White, Boots = Black,
            FarHand = (9, 13), NearHand = (-8, 12), Width = 4.8, Legs = 5,
            Chest = () => clay.Tint(Red).Clip(left: 0).Oval(0, 9, 8, 8).Grid(-1, 12, "Y/./Y/./Y"),
            Face = () => clay.Grid(1, 18, "KK..KK/WK..WK/....../K....K/.KKKK."),
            Hat = () => clay
                .Part(Red).Clip(bottom: 20).Tube((-3, 20, 3.4), (-6, 24, 2.2), (-9, 21, 1.2))
                .Part(White).Clip(bottom: 20).Tube((5, 20, 3.4), (8, 24, 2.2), (11, 21, 1.2))
                .Part(Gold).Soft().Limb((-5, 20.4, 1), (7.6, 20.4, 1))
                .Part(Gold, .1).Oval(-9.5, 20, 1.5, 1.5)
                .Part(Gold, .1).Oval(11.5, 20, 1.5, 1.5),
            NearItem = () =>
            {
                Ball(Green, -12, 20);
                Ball(Blue, -9, 28);
                Ball(Gold, 1, 32);
                Ball(Pink, 11, 28);
                Ball(Orange, 14, 20);
            },
        });

        void Ball(Material colour, double x, double y) => clay.Part(colour, .05).Oval(x, y, 3, 3);
    }
}
