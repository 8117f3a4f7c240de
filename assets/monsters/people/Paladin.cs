/*
 * Describes a white and gold knight with a shield on the far arm and a hammer in the near hand.
 * Person takes the body values, and the lambdas draw cape, visor, plume and weapons.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Paladin(Clay clay)
    {
        // The visor's eight columns start at x -1, so their middle is 2.5, the x of the gold band
        // on the helmet. The shield's cross is at x 11, halfway between its sides at 6 and 16, and
        // the hammer head is centred on its shaft at -10. Shift each group as a whole.
        clay.Person(new()
        {
            Skin = White,
            Top = White,
            Glove = Gold,
            Trousers = White,
            Boots = Gold,
            Width = 5.6,
            Arms = 2.2,
            FarHand = (10, 7),
            NearHand = (-9, 9),
            Back = () => clay.Part(Blue).Blob((-4, 13), (3, 13), (3, 3), (-2, 1), (-7, 2), (-7, 7)),
            FarItem = () => clay.Part(White).Polygon((6, 15), (16, 15), (16, 6), (11, 0), (6, 6))
                .Tint(Gold).Limb((11, 1, .9), (11, 15, .9)).Limb((6, 10.5, .9), (16, 10.5, .9)),
            Chest = () => clay.Tint(Gold).Oval(0, 5, 7, 1).Limb((0, 6, .8), (0, 12, .8)),
            Face = () => clay
                .Tint(Gold).Limb((2.5, 10, .8), (2.5, 24, .8))
                .Grid(-1, 18, """
                    KKKKKKKK
                    KCCKKCCK
                    .K.KK.K.
                    """),
            Hat = () => clay.Part(Blue).Soft().Tube((1, 23, 1.3), (-1, 26, 1.8), (-4, 27, .8)),
            NearItem = () => clay
                .Part(Wood).Limb((-10, 3, .9), (-10, 20, .9))
                .Part(Steel).Polygon((-15, 26), (-5, 26), (-5, 19.5), (-15, 19.5)).Tint(Gold).Limb((-10, 19, 1), (-10, 26, 1)),
        });
    }
}
