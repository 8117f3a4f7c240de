/*
 * Describes an armoured figure for the Person rig, with a long blade in the far hand and plates
 * over chest, hips and near shoulder. Build runs Chest right after the torso, Hat after the face
 * and NearItem after the near arm, and the armour relies on that order to lie on top of the body.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void SamuraiKing(Clay clay)
    {
        // Legs 5, Torso 10 and Head 6.8 put the shoulder at 14 and the head centre at 15 + .72 *
        // 6.8, about 19.9. Chest does its grid and gold belt first, while the torso is still the
        // newest part; the two hip plates then start parts of their own. The helmet horns mirror
        // each other around x = 3 (2.5 and 3.5, -3 and 9, -4 and 10), and the red disc at x = 3
        // follows them to cover their roots.
        clay.Person(new()
        {
            Skin = Bone,
            Top = Red,
            Glove = Bone,
            Trousers = Black,
            Boots = Black,
            Legs = 5,
            Torso = 10,
            Width = 6,
            Arms = 2.4,
            Head = 6.8,
            FarHand = (11, 11),
            NearHand = (-8, 9),
            FarItem = () => clay.Grid(11, 32, """
                ........4.
                .......454
                .......453
                ......453.
                ......453.
                .....453..
                .....453..
                ....453...
                ....453...
                ...453....
                ...453....
                ..453.....
                ..453.....
                .453......
                .453......
                eeee......
                .cd.......
                .cd.......
                cd........
                cd........
                """, Steel, Gold, line: true),
            Chest = () => clay
                .Grid(-5, 13, """
                    1111111111
                    ...........
                    1111111111
                    ...........
                    1111111111
                    """, Red).Tint(Gold).Oval(0, 6.2, 8, 1)
                .Part(Red, -.1).Soft().Polygon((-7, 6), (-1, 6), (-1, 1), (-9, 2))
                .Part(Red).Soft().Polygon((0, 6), (6, 6), (8, 2), (1, 1)),
            Face = () => clay.Grid(-1, 20, """
                .KKK.KKK
                .KRK.KRK
                .KKK.KKK
                ...K.K..
                ........
                .KWKWKWK
                """, Bone),
            Hat = () => clay
                .Part(Black, .1).Polygon((-9, 16), (-6, 22), (1, 23), (0, 18), (-5, 14))
                .Part(Black, .2).Clip(bottom: 21).Oval(1, 20, 7.8, 7)
                .Part(Gold).Soft().Limb((-6, 21.3, 1), (8.5, 21.3, 1))
                .Part(Gold, .2).Tube((2.5, 23, 1.6), (-3, 27, 1.5), (-4, 33, .6))
                .Part(Gold, .2).Tube((3.5, 23, 1.6), (9, 27, 1.5), (10, 33, .6))
                .Part(Red, .2).Soft().Oval(3, 23.5, 1.7, 1.7),
            NearItem = () => clay
                .Part(Red, .1).Polygon((-12, 15), (-4, 16), (-3, 10), (-12, 8))
                .Grid(-11, 13, """
                    11111111
                    ........
                    11111111
                    """, Red),
        });
    }
}
