/*
 * Draws a wizard by handing clay.Person one set of values: numbers and colours for the figure, and
 * small functions for staff, chest, face and hat. Those functions draw nothing while the set is
 * built; they run on the same clay when they are called, so what Chest tints depends on which part
 * is newest by then.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Wizard(Clay clay)
    {
        // Inside Hat the order counts. Grid, Patch and Part begin a new part and so end the clip
        // before them: the cone is cut at 22, the gold band keeps only 22.5 to 24.5, and the brim
        // comes last, unclipped, over the band's lower edge.
        clay.Person(new()
        {
            Top = Blue,
            Robe = true,
            Legs = 5,
            Width = 5.4,
            FarHand = (9, 9),
            NearHand = (-5, 7),
            FarItem = () => clay.Grid(8, 29, """
                .ee..
                e.4e.
                e454.
                .e4..
                ..e..
                ..d..
                ..d..
                ..d..
                ..d..
                ..c..
                ..d..
                ..d..
                ..d..
                ..c..
                ..d..
                ..d..
                ..d..
                ..c..
                ..d..
                ..d..
                ..d..
                ..c..
                ..d..
                ..d..
                ..c..
                ..c..
                """, Fire, Wood, line: true),
            Chest = () => clay.Tint(Gold).Oval(0, .5, 9, 1),
            Face = () => clay
                .Part(White, .1).Soft().Blob((-5, 18), (-2, 16), (2, 15), (5, 15.5), (8, 16), (7, 8), (4, 3), (1, 7), (-4, 11))
                .Grid(1, 20, """
                    44..44
                    WK..WK
                    WK..WK
                    ......
                    .3333.
                    3....3
                    """, White),
            Hat = () => clay
                .Part(Blue).Clip(bottom: 22).Tube((1, 24, 6.2), (1, 29, 4), (-1, 34, 2), (-4, 37, .7))
                .Grid(-1, 29, """
                    .e..
                    eee.
                    .e..
                    ...e
                    """, second: Gold)
                .Patch(Gold).Clip(bottom: 22.5, top: 24.5).Oval(1, 22, 6.5, 4)
                .Part(Blue, .1).Oval(1, 22.3, 10.5, 1.7, 4),
        });
    }
}
