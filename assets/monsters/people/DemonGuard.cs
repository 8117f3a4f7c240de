/*
 * Describes a horned guard with a crescent polearm and a tall shield through one Person call. The
 * body comes from the values, and the lambdas add armour and weapons at fixed coordinates that
 * have to agree with the hand positions.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void DemonGuard(Clay clay)
    {
        // The gold chest oval would span x -8 to 8, but Clip(right: 1) cuts it off so that bare
        // Demon colour shows beside it. The empty Clip() then lifts that limit, so the black belt
        // runs the full width. On the near side the shield covers x -18 to -6 and y 1 to 19, which
        // takes in NearHand (-9, 9); its face grid starts one unit in from the left edge.
        clay.Person(new()
        {
            Skin = Demon, Top = Demon, Trousers = Black, Boots = Gold,
            Legs = 5, Torso = 10, Width = 6.4, Arms = 2.6, Head = 6.2, FarHand = (12, 11), NearHand = (-9, 9),
            FarItem = () => clay
                .Part(Iron).Limb((12.5, 1, .8), (12.5, 30, .8))
                .Grid(7, 41, """
                    .4.......4.
                    .44.....44.
                    444.....444
                    4443...3444
                    .444333444.
                    .344444443.
                    ..3444443..
                    ....333....
                    .....3.....
                    """, Steel, line: true) // crescent
                .Part(Demon).Oval(12.5, 11, 2.6, 2.4),
            Chest = () => clay
                .Tint(Gold, .05).Clip(right: 1).Oval(0, 10, 8, 7) // half of a breastplate
                .Tint(Black).Clip().Oval(0, 5.6, 8, 1),
            Face = () => clay.Grid(0, 21, "000..000/KYK..KYK/......../.KKKKKK./.W....W.", Demon),
            Hat = () => clay
                .Part(Gold).Clip(bottom: 22).Oval(1, 20.5, 6.8, 6)
                .Part(Bone).Tube((-3, 24, 1.8), (-8, 26, 1.6), (-8, 31, .6))
                .Part(Bone).Tube((5, 25, 1.8), (10, 27, 1.6), (10, 32, .6)),
            NearItem = () => clay
                .Part(Black, .1).Polygon((-18, 19), (-6, 19), (-6, 1), (-18, 1)) // wall shield
                .Tint(Gold).Limb((-18, 18.5, .8), (-6, 18.5, .8)).Limb((-18, 1.5, .8), (-6, 1.5, .8))
                .Grid(-17, 16, """
                    3........3
                    33......33
                    .33....33.
                    .333333333
                    .3YK33YK3.
                    .333333333
                    ..33KK333.
                    .3333333..
                    .3KWKWKK3.
                    ..3KKKK3..
                    ...3333...
                    """, Demon),
        });
    }
}
