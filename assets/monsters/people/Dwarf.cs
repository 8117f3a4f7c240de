/*
 * Describes a short, broad figure with a hammer, a winged helmet and a long beard. Person gets the
 * proportions and colours, and the lambdas supply the rest; Face needs several statements because
 * the beard lies under two grids.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Dwarf(Clay clay)
    {
        clay.Person(new()
        {
            Top = Blue, Trousers = Leather, Boots = Iron,
            Legs = 2, Torso = 6, Width = 6, Arms = 2.3, Head = 6, FarHand = (10, 7), NearHand = (-8, 5),
            FarItem = () => clay
                .Part(Wood).Limb((10.5, 2, .8), (10.5, 17, .8))
                .Part(Iron).Polygon((6, 21), (16, 21), (16, 15), (6, 15)) // hammer
                .Tint(Gold).Limb((8, 15, .7), (8, 21, .7)).Limb((14, 15, .7), (14, 21, .7))
                .Part(Skin).Oval(10.5, 7, 2.4, 2.2),
            Face = () =>
            {
                clay.Part(Orange, .05).Soft().Blob((-5, 13), (-2, 11), (4, 11), (8, 13), (8, 6), (5, 2), (2, .5), (-2, 3), (-5, 8)); // beard down to the boots
                // The strands start four columns apart and close up to meet in the last row,
                // following the beard as it narrows.
                clay.Grid(0, 9, "1...1./1...1./.1..1./.1.1../..11..", Orange);
                // The last two rows land at about y 12 and 11, where the beard's upper edge runs,
                // and so cover the join between beard and face.
                clay.Grid(1, 14, "WK..WK/WK..WK/.4444./444444", Orange);
            },
            Hat = () => clay
                .Part(Steel).Clip(bottom: 14.5).Oval(1, 13.5, 6.8, 6)
                .Part(Gold).Soft().Limb((-5, 15, .9), (7.5, 15, .9))
                .Part(White).Polygon((-4, 16), (-12, 23), (-9.5, 18), (-12, 17), (-5, 14)) // wings on the helmet
                .Part(White).Polygon((6, 17), (11, 23), (10.5, 18), (7, 15)),
        });
    }
}
