/*
 * Describes a white and gold suited figure with a visor, a staff and a flaming back pack. Colours
 * and sizes go to Person as values, and the lambdas add the equipment in the same coordinates as
 * the body.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void AncientAstronaut(Clay clay)
    {
        // The visor is two ovals of different size and centre: gold runs from x -3.2 to 8 and
        // black from -1.8 to 7.4, which leaves a gold rim 1.4 wide on the left and .6 on the
        // right. Resize them together to keep it. In the raw strings the indentation of the
        // closing quotes is stripped from each row, so keep rows level with those quotes; dots
        // after that point are part of the picture and hold the spacing.
        clay.Person(new()
        {
            Skin = White,
            Top = White,
            Glove = Gold,
            Trousers = White,
            Boots = Gold,
            Legs = 5,
            Torso = 9,
            Width = 5.6,
            Arms = 2.4,
            Head = 7.4,
            FarHand = (10, 11),
            NearHand = (-8, 7),
            Back = () => clay
                .Part(Gold, -.2).Polygon((-11, 16), (-5, 16), (-5, 5), (-11, 5))
                .Part(Fire).Tube((-9, 4, 1.6), (-10, 1, 1.1), (-9, -1, .5)),
            FarItem = () => clay.Grid(8, 24, """
                ..CCC..
                .CWWWC.
                ..CCC..
                ...e...
                ..eee..
                ...e...
                ...e...
                ...e...
                ...e...
                ...e...
                ...e...
                ...e...
                ...d...
                ...d...
                ...d...
                ...d...
                ...d...
                """, second: Gold, line: true),
            Chest = () => clay
                .Tint(Gold).Oval(0, 6, 7, 1)
                .Grid(-2, 11, """
                    eeeee
                    eCeRe
                    eeeee
                    """, second: Gold),
            Face = () => clay
                .Part(Gold, .1).Soft().Oval(2.4, 19.4, 5.6, 5)
                .Part(Black).Flat(-.2).Soft().Oval(2.8, 19.4, 4.6, 4)
                .Grid(0, 22, """
                    4.......
                    .........
                    GG...GG.
                    GGG.GGG.
                    .GG.GG..
                    """, White),
            Hat = () => clay
                .Part(Gold).Limb((-3, 25, .8), (-5, 30, .7))
                .Part(Red, .2).Oval(-5, 31, 1.4, 1.4),
        });
    }
}
