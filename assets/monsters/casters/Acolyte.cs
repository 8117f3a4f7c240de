/*
 * Dresses the clay.Person figure as a hooded cultist with a book hovering over one hand. The
 * initialiser sets colours and hand positions and stores lambdas for book, sash and hood. Those
 * lambdas capture the clay parameter and draw only when invoked.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Acolyte(Clay clay)
    {
        // Glove = Skin reads the Skin material from the static using, not the Skin property set to
        // White beside it, so the gloves do not turn white.
        clay.Person(new()
        {
            Skin = White, Top = White, Robe = true, Glove = Skin,
            FarHand = (9, 9), NearHand = (-6, 8),
            FarItem = () =>
            {
                clay.Grid(9, 19, """
                    444.444
                    4244424
                    4444444
                    4242424
                    4444444
                    bbbbbbb
                    """, Bone, Blue, line: true); // floating book
                // The three rows start at y = 23, four above the book's top row, and so end clear
                // of its pages.
                clay.Grid(9, 23, "Y..Y..Y/......./...Y...").Glow();
            },
            Chest = () => clay.Tint(Red).Limb((-4, 11, 1), (4, 5, 1)).Oval(0, 5, 8, .9).Tint(Gold).Oval(0, .4, 9, .9)
                .Part(Red).Soft().Polygon((2, 5), (4.5, 5), (5, 0), (2.5, 0)), // sash
            Hat = () => clay
                .Part(White, .1).Blob((-6, 11), (-8, 18), (-5, 24), (0, 28), (4, 25), (9, 20), (8.5, 13), (2, 10)) // hood
                .Part(Black).Flat(-.4).Soft().Blob((-1, 13), (-2, 18), (2, 22), (7, 19), (7, 14), (3, 11.5)) // without a face
                .Patch(Red).Tube((-7, 15, .6), (-5, 22, .6), (0, 26, .6)),
        });
    }
}
