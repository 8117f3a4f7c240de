/*
 * Builds an armed figure with spear and spotted shield from a single Person description. Plain
 * values give colours, proportions and hand positions, and the lambdas hold extra drawing that
 * goes onto the same clay.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Amazon(Clay clay)
    {
        // Item coordinates are not measured from the hand: the Tan oval at (10.5, 11) repeats
        // FarHand (10, 11) by value, so move hand, spear and oval together. In Hat, the second
        // Clip keeps the back hair to x -3.6 and below; without it that oval would reach 7.4 and
        // cover the face.
        clay.Person(new()
        {
            Skin = Tan, Top = Gold, Sleeve = Tan, Trousers = Tan, Boots = Leather,
            Legs = 5, Width = 4.8, FarHand = (10, 11), NearHand = (-6, 8),
            Back = () => clay.Part(Black, .1).Tube((-4, 22, 2.4), (-9, 17, 2), (-10, 11, 1.7), (-9, 5, 1.5), (-11, 2, .6)), // braid
            FarItem = () => clay
                .Part(Wood).Limb((10.5, 1, .7), (10.5, 30, .7))
                .Part(Steel).Polygon((8, 30), (10.5, 37), (13, 30), (10.5, 28)) // spear
                .Part(Red).Soft().Limb((10.5, 28, 1.4), (10.5, 26.5, 1.4))
                .Part(Tan).Oval(10.5, 11, 2, 1.9),
            Chest = () => clay.Grid(-3, 11, "1.....1/.11.11.", Gold).Part(Red).Polygon((-5, 7), (5, 7), (6, 3), (-6, 3)),
            Head = 7.2, Face = () => clay.Grid(1, 18, "KK..KK/WK..WK/WK..WK/....../..MM.."),
            Hat = () => clay
                .Part(Black, .15).Soft().Clip(bottom: 21).Oval(.8, 18.6, 7.8, 7.4).Clip(right: -3.6).Oval(0, 17, 7.4, 6)
                .Part(Gold, .1).Soft().Limb((-6, 21.4, .9), (8.4, 21.4, .9)) // circlet
                .Part(Red, .2).Soft().Oval(4, 21.6, 1.4, 1.4),
            NearItem = () => clay
                .Part(Orange).Oval(-7, 8, 5.2, 6.6) // leopard shield
                .Grid(-11, 12, "...K.../.K...K./...K.../K...K.K/..K..../...K.K./.K...../...K.K."),
        });
    }
}
