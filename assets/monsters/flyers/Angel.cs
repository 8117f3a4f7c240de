/*
 * Shapes a hovering angel by putting two wings down first and then handing a description of the
 * figure to Person. The wings therefore lie behind whatever Person draws.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Angel(Clay clay)
    {
        clay.FeatherWing(White, shoulder: (-3, 12), wrist: (-11, 23), length: (10, 7), angle: (140, 235));
        clay.FeatherWing(White, shoulder: (5, 12), wrist: (13, 23), length: (10, 7), angle: (40, -55), lighter: -.1);
        // Back, Chest and Hat are callbacks that draw on the captured clay when Person runs them,
        // not here. The hair is three clipped ovals: a cap above 18.5 and locks left of -3 and
        // right of 7, which leaves the face free.
        clay.Person(new()
        {
            Top = White,
            Robe = true,
            Width = 4.4,
            FarHand = (6, 8),
            NearHand = (-3, 8),
            Back = () => clay.Part(Gold, -.2).Blob((-6, 19), (-6.5, 10), (-3, 8), (5, 8), (8, 11), (8, 18)),
            Chest = () => clay.Tint(Gold).Oval(0, 6.5, 8, 1).Limb((-4, 12, .8), (3, 7, .8)),
            Hat = () => clay
                .Part(Gold).Soft().Clip(bottom: 18.5).Oval(1, 17.6, 7.1, 6.3).Clip(bottom: 13, right: -3).Oval(0, 17, 6.8, 6)
                    .Clip(bottom: 15, left: 7).Oval(1.5, 17, 6.8, 6)
                .Grid(1, 17, """
                    WB..WB
                    WB..WB
                    ......
                    ..MM..
                    """)
                .Part(Gold, .3).Glow()
                .Grid(-4, 30, """
                    ..555555..
                    55......55
                    44......44
                    ..444444..
                    """, Gold).Glow(),
        });
        clay.Hover(5);
    }
}
