/*
 * Fills in the shared Person rig for one figure: sizes, materials and hand positions as plain
 * values, details as callbacks that draw on the same clay. No callback runs while the initialiser
 * is evaluated. Person.Build calls them at fixed points in its own drawing order, so the order of
 * the properties here does not decide what covers what.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Pirate(Clay clay)
    {
        // Legs 5 and Torso 9 put the shoulder at 5 + 9 - 1 = 13 and the head centre at 14 + .72 *
        // 6.5 = 18.68. The callbacks draw at absolute coordinates, so a change to either size
        // moves the body but leaves face, hat and chest details behind.
        clay.Person(new()
        {
            Skin = Bone,
            Top = Crimson,
            Glove = Bone,
            Trousers = Leather,
            Boots = Black,
            Legs = 5,
            Torso = 9,
            Width = 5.2,
            FarHand = (9, 8),
            NearHand = (-7, 7),
            Back = () => clay.Part(Crimson, -.2).Polygon((-5, 12), (4, 12), (4, 2), (0, 4), (-4, 1), (-8, 3)),
            FarItem = () => clay.Grid(8, 22, """
                ......44..
                .......44.
                .......454
                .......453
                ......4533
                .....4533.
                ....4533..
                ...4533...
                .e4533....
                .ede......
                ee.de.....
                ...
                """, Steel, Gold, line: true),
            Chest = () => clay.Tint(White).Polygon((-1, 13), (4, 13), (2, 8)).Tint(Gold).Oval(0, 6, 7, 1),
            Face = () => clay.Grid(0, 19, """
                .KKK.KKK
                .KKK.KRK
                .KKK.KKK
                ...K.K..
                ........
                .K.K.K.K
                .K.K.K.K
                """, Bone),
            Hat = () => clay
                .Part(Black, .1).Blob((-8, 21), (-9, 25), (-3, 26), (1, 30), (6, 26), (11, 26), (10, 21), (1, 22.5))
                    .Tint(Gold).Clip(top: 23.5).Oval(1, 20.5, 10, 2.4)
                .Grid(0, 27, """
                    .WWW
                    .KWK
                    .WWW
                    """)
                .Part(Red).Soft().Tube((-5, 25, 1.4), (-9, 29, 1.6), (-13, 27, .7)),
            NearItem = () => clay.Part(Steel).Tube((-7, 6, .9), (-9, 3, .9), (-6, 1.5, .8), (-4.5, 3.5, .5)),
        });
    }
}
