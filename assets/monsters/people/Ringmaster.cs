/*
 * Describes a figure with coat tails, whip and top hat for the Person rig. The tails go into Back
 * and so lie behind the body, while the whip goes into FarItem, which Build runs after the far
 * hand but before the torso.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Ringmaster(Clay clay)
    {
        // FarItem ends with a white oval close to FarHand (10, 13). The whip handle starts there
        // and covers the hand that Build has already drawn, so this second oval brings the glove
        // back in front of the grip.
        clay.Person(new()
        {
            Top = Red, Trousers = White, Boots = Black, Glove = White,
            FarHand = (10, 13), NearHand = (-6, 7), Legs = 5, Torso = 9, Width = 5,
            Back = () => clay.Part(Red, -.2).Polygon((-5, 10), (3, 10), (0, 2), (-2, 5), (-6, 1), (-8, 6)), // tails of the coat
            FarItem = () => clay
                .Part(Leather).Limb((10, 13, .9), (12, 19, .8))
                .Part(Wood).Tube((12, 19, .7), (15, 28, .7), (22, 29, .7), (22, 22, .6), (18, 18, .6), (21, 12, .6), (26, 13, .5)) // whip
                .Part(White).Oval(10.4, 13, 2, 1.9),
            Chest = () => clay.Tint(White).Polygon((-1, 14), (4, 14), (2, 6), (0, 6)).Tint(Gold).Oval(0, 5.6, 8, .8).Grid(-3, 12, "Y....Y/....../Y....Y"),
            Face = () => clay.Grid(-1, 19, """
                ..WK..WK..
                ..WK..WK..
                K........K
                KK.KKKK.KK
                .KKK..KKK.
                """),
            Hat = () => clay
                .Part(Black).Soft().Clip(bottom: 16, top: 22, right: -2.5).Oval(0, 18, 6.6, 6)
                .Part(Black, .1).Polygon((-4, 21.5), (6.5, 21.5), (8, 32), (-5, 32)) // top hat
                .Tint(Red).Clip(bottom: 21, top: 24.5).Oval(1, 23, 9, 4)
                .Part(Black, .15).Limb((-6.5, 21.8, 1.1), (9, 21.8, 1.1)),
        });
    }
}
