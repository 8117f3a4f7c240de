/*
 * Describes a leaf-clad figure with floor-length hair, a flower crown and a thorn whip. One Person
 * call sets the body, and the lambdas for whip and crown use several statements, the crown looping
 * over flower positions.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Nymph(Clay clay)
    {
        clay.Person(new()
        {
            Top = Green, Sleeve = Skin, Trousers = Skin, Boots = Skin,
            FarHand = (9, 10), NearHand = (-6, 6), Width = 4.4, Arms = 1.7,
            Back = () => clay.Part(Lime, -.2).Blob((-5, 20), (-9, 10), (-12, 1), (-6, 0), (0, 3), (4, 12), (4, 20)), // hair down to the ground
            FarItem = () =>
            {
                clay.Part(Leather).Tube((9, 10, .9), (12, 19, .9), (17, 22, .8), (20, 17, .8), (17, 11, .7), (18, 4, .6), (23, 3, .5)); // thorn whip
                // The thorns are cells placed by hand along the curve and are not computed from
                // it, so reshaping the whip means moving them too.
                clay.Grid(12, 25, "...4...../........./.......4./4......../......4../........./.......4./....4....", Lime, line: true);
            },
            Chest = () => clay
                .Part(Green, .05).Polygon((-5, 6), (5, 6), (7, 2), (4, 3), (2, .8), (0, 3), (-3, .8), (-4, 3), (-7, 2)) // leaves
                .Patch(Lime).Limb((-3, 9, .6), (0, 7, .6)).Limb((3, 9, .6), (0, 7, .6)),
            Face = () => clay.Grid(1, 17, "GK..GK/GK..GK/....../..MM.."),
            Hat = () =>
            {
                // The first clip leaves hair only above y 18.5, clear of the face; the second
                // swaps that for a side limit, so the long lock can hang down at the left.
                clay.Part(Lime).Soft().Clip(bottom: 18.5).Oval(.8, 17.2, 7.2, 6.8).Clip(right: -2.5).Tube((-3, 19, 2.6), (-5.5, 13, 2.6), (-7, 6, 1.6));
                // The mixed whole and decimal numbers give the array the type (double, double).
                // Heights rise and fall with x to follow the curve of the hair.
                foreach (var (x, y) in new[] { (-4, 21), (0, 22.4), (4, 22.2), (7.5, 20.4) })
                    clay.Part(Pink, .2).Soft().Oval(x, y, 1.9, 1.7).Tint(Gold).Oval(x, y, .7, .7); // flower crown
            },
        });
    }
}
