/*
 * Puts together a white-faced figure carrying a pie, using one Person description. Values cover
 * the body and its colours, and the lambdas paint the grin, collar, hair and shoes over it.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Clown(Clay clay)
    {
        // The lambdas' names don't limit what they draw: the nose and side hair are in Hat, and
        // the shoes are in NearItem. The shoes name Red themselves, so a change to Boots must be
        // repeated there. Each shoe thickens towards the toe, from 2.1 to 2.4 on the near foot and
        // from 1.9 to 2.4 on the far one.
        clay.Person(new()
        {
            Skin = White, Top = Gold, Sleeve = Purple, Trousers = Purple, Boots = Red, Glove = White,
            FarHand = (11, 11), NearHand = (-7, 7), Width = 5.8, Legs = 5, Head = 7, Arms = 2.1,
            FarItem = () => clay
                .Part(Orange).Polygon((8, 13.5), (17, 13.5), (15.5, 11), (9.5, 11)) // pie
                .Part(White, .2).Blob((7.5, 14), (10, 17), (13, 18.5), (16, 16.5), (17.5, 14), (12.5, 13))
                .Part(Red).Soft().Oval(12.6, 18.6, 1.3, 1.3),
            Chest = () => clay.Grid(0, 11, "MM/MM/../MM/MM").Part(White).Soft().Polygon((-6, 13), (-4, 10.5), (-2, 12), (0, 10), (2, 12), (4, 10.5), (6, 13)),
            Face = () => clay.Grid(-1, 21, """
                .BB...BB.
                .WK...WK.
                .WK...WK.
                .........
                K.......K
                KWWWWWWWK
                KWKWKWKWK
                .KWWWWWK.
                """),
            Hat = () => clay
                .Part(Red, .2).Soft().Oval(3.6, 18.4, 1.6, 1.5) // nose
                .Part(Green).Oval(-6, 20, 3.4, 3).Oval(-7.5, 17, 3, 2.8).Oval(-5, 23, 2.6, 2) // hair at the sides
                .Part(Green, -.1).Oval(8.5, 21, 2.6, 2.6).Oval(9.5, 18.4, 2, 2),
            NearItem = () => clay
                .Part(Red).Limb((-4, 1.8, 2.1), (1, 1.8, 2.4)) // huge shoes
                .Part(Red, -.15).Limb((5, 1.8, 1.9), (9, 1.8, 2.4)),
        });
    }
}
