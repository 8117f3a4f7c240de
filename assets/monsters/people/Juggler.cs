/*
 * Describes a jester with five balls in the air around him. Person receives the body and costume,
 * and the NearItem lambda calls the local function Ball, which draws on the same captured clay.
 */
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
            FarHand = (11, 13), NearHand = (-10, 13), Width = 4.8, Legs = 5, Head = 7.4,
            Chest = () => clay.Tint(Red).Clip(left: 0).Oval(0, 9, 8, 8).Grid(-1, 11, "Y/./Y"),
            Face = () => clay.Grid(-1, 20, "KKK..KKK/KWK..KWK/KKK..KKK/...RR.../K..RR..K/.KKKKKK./..WWWW.."),
            Hat = () => clay
                .Part(Red).Clip(bottom: 21.6).Tube((-2, 22, 4), (-6, 27, 2.6), (-10, 25, 1.4))
                .Part(White).Clip(bottom: 21.6).Tube((4, 22, 4), (8, 27, 2.6), (12, 25, 1.4))
                .Part(Gold).Soft().Limb((-5.6, 22, 1.1), (7.8, 22, 1.1))
                .Part(Gold, .1).Oval(-11, 24, 1.7, 1.7)
                .Part(Gold, .1).Oval(13, 24, 1.7, 1.7),
            NearItem = () =>
            {
                // The balls form an arch, lowest at the sides (y 19) and highest over the head at
                // (1, 39).
                Ball(Green, -14, 19);
                Ball(Blue, -13, 33);
                Ball(Gold, 1, 39);
                Ball(Pink, 15, 33);
                Ball(Orange, 17, 19);
            },
        });

        // The highlight is placed relative to the ball, up and to the left: the blue one at (-13,
        // 33) gets its white spot at (-14, 34.2).
        void Ball(Material colour, double x, double y) => clay.Part(colour, .05).Oval(x, y, 3.4, 3.4).Tint(White, .2).Oval(x - 1, y + 1.2, .9, .8);
    }
}
