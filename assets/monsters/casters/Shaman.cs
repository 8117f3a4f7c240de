/*
 * Turns clay.Person into a masked tribal caster with a rattle staff, fur skirt and necklace.
 * Setting Skin, Top, Trousers and Boots to the same Demon material makes the body look bare. Hat
 * fans out the feathers before it places the skull mask over their roots.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Shaman(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Demon, Top = Demon, Trousers = Demon, Boots = Demon,
            FarHand = (10, 9), NearHand = (-7, 7), Legs = 5,
            FarItem = () => clay
                .Part(Wood).Limb((10.5, 1, .8), (10.5, 22, .8))
                .Part(Gold).Oval(10.5, 25, 3.4, 3.6).Tint(Red).Limb((7, 25, .7), (14, 25, .7)) // rattle
                .Part(Aqua).Soft().Tube((8, 22, .9), (6, 19, .9), (6.5, 16, .5))
                .Part(Demon).Oval(10.5, 9, 2, 1.9),
            Chest = () => clay
                .Part(Fur).Polygon((-6, 8), (6, 8), (7, 2), (4, 4), (2, 1.5), (0, 4), (-3, 1.5), (-4, 4), (-7, 2)) // fur skirt
                .Grid(-3, 13, "4.4.4.4/.4.4.4.", Bone), // necklace
            Hat = () =>
            {
                // Each feather runs from the shared root (1, 22) through its midpoint, where it is
                // widest, to the tip (x, y). For (-8, 24) the midpoint is (-3.5, 23). The tuples
                // hold integers, so dividing by 2.0 keeps the halves that integer division would
                // drop.
                foreach (var (x, y, colour) in new[] { (-8, 24, Aqua), (-4, 31, Gold), (2, 33, Aqua), (8, 31, Gold) }) // feathers
                    clay.Part(colour).Flat(.6).Soft().Tube((1, 22, 1.2), ((x + 1) / 2.0, (y + 22) / 2.0, 2), (x, y, 1));
                clay.Part(Bone, .1).Blob((-6, 15), (-6, 21), (-2, 25), (4, 25), (8, 21), (8.5, 15), (5, 11), (0, 11)); // skull mask
                clay.Grid(-1, 20, """
                    KKK..KKK
                    KKY..KKY
                    KKK..KKK
                    ...KK...
                    ........
                    .K.K.K.K
                    """);
                clay.Patch(Red).Limb((-4, 22, .6), (-4, 15, .6));
            },
        });
    }
}
