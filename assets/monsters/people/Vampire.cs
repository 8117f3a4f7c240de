/*
 * Describes a pale figure in a cape for the Person rig. Collar and cape are both drawn in Back,
 * before arms, torso and head, so they show only where they reach past the body.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Vampire(Clay clay)
    {
        // The cape follows the collar and covers its lower part. The red tint must come straight
        // after the cape, since it colours the newest part; its clip at x = 3 keeps the lining to
        // the right side. The goblet's place is set separately from FarHand.
        clay.Person(new()
        {
            Skin = White, Top = Black, Trousers = Black, Boots = Black,
            Legs = 5, Torso = 9, Width = 4.8, FarHand = (10, 12), NearHand = (-6, 8),
            Back = () => clay
                .Part(Red).Polygon((-6, 13), (-11, 23), (-3, 18), (5, 18), (12, 24), (8, 13)) // high collar
                .Part(Black, .1).Blob((-5, 15), (5, 15), (8, 7), (9, 1), (0, 1.5), (-12, 0), (-9, 8)) // cape
                .Tint(Red).Clip(left: 3).Oval(6, 6, 6, 9),
            FarItem = () => clay.Grid(8, 20, """
                33333
                3RRR3
                .333.
                ..3..
                ..3..
                .333.
                """, Gold, line: true), // goblet
            Chest = () => clay.Tint(White).Polygon((-2, 14), (4, 14), (1, 8)).Grid(0, 13, "R.R/.R./R.R"),
            Face = () => clay.Grid(0, 20, """
                00...00
                KR...KR
                KR...KR
                .......
                .KKKKK.
                .W...W.
                """, Black),
            Hat = () => clay
                .Part(Black, -.3).Soft().Clip(bottom: 18).Polygon((-6, 17), (-6, 22), (-2, 26), (4, 26), (8.5, 22),
                    (8, 20), (4, 23), (2.5, 20), (0, 22.5), (-3, 20.5), (-4, 17)), // slick hair
        });
    }
}
