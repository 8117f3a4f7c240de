/*
 * Puts a huge painted mask on clay.Person, along with a grass skirt and a staff bearing a shrunken
 * head. Loops spread out the skirt and the feathers, while the mask is built from literal points.
 * Hat draws the feathers first and then the mask that covers their lower ends.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void WitchDoctor(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Leather, Top = Leather, Trousers = Leather, Boots = Leather, Width = 4.6, FarHand = (13, 9), NearHand = (-10, 7),
            FarItem = () => clay
                .Part(Wood).Limb((14, 1, .8), (14, 22, .8))
                .Part(Olive).Oval(14, 25, 3, 3.2).Part(Black).Soft().Clip(bottom: 26).Oval(14, 25.4, 3.4, 3.6) // shrunken head
                .Grid(13, 26, "K.K/.../KKK")
                .Part(Leather).Oval(14, 9, 2, 1.9),
            Chest = () =>
            {
                // The hem step of 2.6 is wider than the waist step of 1.6, so the blades flare:
                // tops run from x = -5 to 4.6, hems from -8 to 7.6. Odd blades get -.2 as second
                // argument, which sets neighbours apart.
                for (int i = 0; i < 7; i++) clay.Part(Gold, i % 2 * -.2).Soft().Limb((-5 + i * 1.6, 7, 1.1), (-8 + i * 2.6, 1.6, 1)); // grass skirt
            },
            Hat = () =>
            {
                // The fan is symmetric about x = 1, the mask's middle. Roots lie halfway between 1
                // and x, and tips lose half a unit of height per unit of distance: x = 1 reaches y
                // = 38, while -9 and 11 reach y = 33.
                foreach (var (x, colour) in new[] { (-9, Red), (-4, Green), (1, Gold), (6, Green), (11, Red) }) // feathers
                    clay.Part(colour).Flat(.6).Soft().Limb((x * .5 + .5, 30, 1.2), (x, 38 - Math.Abs(x - 1) * .5, 1.9));
                clay.Part(Wood, .1).Blob((-8, 30), (1, 33), (10, 30), (11, 21), (7, 12), (1, 8.5), (-5, 12), (-9, 21)); // huge mask
                clay.Tint(Red).Polygon((-1, 33), (3, 33), (2, 25), (0, 25)).Tint(Aqua).Limb((-9, 17, 1), (-4, 15, .8)).Limb((11, 17, 1), (6, 15, .8));
                // The grid reads down from y = 27 over twelve rows, which keeps eyes, nose and
                // teeth within the mask's outline of y 8.5 to 33.
                clay.Grid(-6, 27, """
                    WWWWW...WWWWW
                    WKKKW...WKKKW
                    WKYKW...WKYKW
                    WWWWW...WWWWW
                    ......1......
                    .....111.....
                    .....111.....
                    .............
                    ..WWWWWWWWW..
                    ..WKWKWKWKW..
                    ..WKWKWKWKW..
                    ..WWWWWWWWW..
                    """, Wood);
            },
        });
    }
}
