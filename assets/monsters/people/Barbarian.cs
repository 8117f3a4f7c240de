/*
 * Assembles a bare-chested axe fighter as one Person description, with lambdas for the axe,
 * straps, beard and horned helmet. Filling in the object draws nothing by itself: the lambdas only
 * keep hold of the clay parameter until they are called.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Barbarian(Clay clay)
    {
        // The Skin in Top = Skin is the Material member, not a property of the object being built,
        // so giving this person another Skin would leave Top and the chest grid as they are. Axe
        // rows are ten characters with the shaft in the fifth and sixth, and an extra character on
        // the left would kink it. The horns mirror each other about x 1, the centre of the helmet
        // oval: -5 pairs with 7, and -10 with 12. Move the helmet and both horns together.
        clay.Person(new()
        {
            Top = Skin,
            Trousers = Fur,
            Boots = Fur,
            Legs = 5,
            Torso = 9,
            Width = 6,
            Arms = 2.5,
            FarHand = (10, 12),
            NearHand = (-9, 8),
            FarItem = () => clay.Grid(8, 31, """
                ....ed....
                .44.ed.44.
                445.ed.544
                4455ed5544
                4445ed5444
                4455ed5544
                445.ed.544
                .44.ed.44.
                ....ed....
                ....ed....
                ....ed....
                ....ed....
                ....ed....
                ....ed....
                ....ed....
                ....ed....
                ....ed....
                ....dc....
                ....dc....
                ....dc....
                ....dc....
                ....dc....
                """, Steel, Wood, line: true),
            Chest = () => clay
                .Tint(Leather).Limb((-6, 12, 1), (5, 6, 1))
                .Grid(-1, 11, """
                    1...1
                    .111.
                    ..1..
                    """, Skin)
                .Part(Fur).Soft().Polygon((-6, 7), (6, 7), (5, 2), (2, 4), (0, 2), (-3, 4), (-6, 2)),
            Face = () => clay
                .Grid(1, 19, """
                    000000
                    WK..WK
                    WK..WK
                    ......
                    .DDDD.
                    """, Orange)
                .Grid(1, 15, """
                    3333333
                    .33333.
                    ..333..
                    """, Orange),
            Hat = () => clay
                .Part(Orange).Soft().Tube((-4, 22, 2.8), (-6, 17, 2.6), (-7, 12, 1.3))
                .Part(Iron).Clip(bottom: 21).Oval(1, 19.8, 7.4, 6.6)
                .Part(Gold).Soft().Limb((-5.5, 21.3, 1), (8, 21.3, 1))
                .Part(Bone).Tube((-5, 23, 1.8), (-10, 25, 1.6), (-10, 30, .6))
                .Part(Bone).Tube((7, 23, 1.8), (12, 25, 1.6), (12, 30, .6)),
            NearItem = () => clay.Patch(Leather).Limb((-10.5, 11, 1.2), (-6, 11.5, 1.2)),
        });
    }
}
