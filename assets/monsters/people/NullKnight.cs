/*
 * Describes a hollow suit of purple armour with one glowing eye and a curved blade. Person is
 * given no Face; the Hat lambda builds the helmet, its dark inside and the eye.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void NullKnight(Clay clay)
    {
        // The black shape stays within the purple one, whose edge is left as the helmet's rim: its
        // points run from x -2 to 8.5 against -7 to 9. The Demon iris is centred at x 4.8 on a
        // white oval centred at 4, so the eye looks to the right; the pupil grid has to move with
        // it.
        clay.Person(new()
        {
            Skin = Purple, Top = Purple, Glove = Shadow, Trousers = Shadow, Boots = Purple,
            Legs = 5, Torso = 9, Width = 5.8, Arms = 2.4, Head = 7, FarHand = (11, 10), NearHand = (-8, 8),
            FarItem = () => clay
                .Part(Shadow).Blob((11, 13), (14, 19), (13, 26), (7, 33), (17, 29), (19, 20), (15, 13)) // curved blade
                .Tint(Purple, .4).Tube((12.5, 14, .6), (15.5, 20, .6), (14, 27, .6), (9, 32, .5))
                .Part(Gold).Soft().Limb((9, 12.6, 1), (16, 12.6, 1))
                .Part(Shadow, .1).Oval(11.5, 10, 2.6, 2.4),
            Chest = () => clay.Tint(Shadow).Limb((0, 6, .6), (0, 14, .6)).Tint(Gold).Oval(0, 5.8, 8, .9),
            Hat = () => clay
                .Part(Purple, .1).Blob((-6, 12), (-7, 20), (-3, 26), (4, 27), (9, 23), (9, 13), (2, 11))
                .Part(Black).Flat(-.5).Soft().Blob((-1, 14), (-2, 20), (1, 23), (6, 23), (8.5, 19), (8, 14), (4, 12)) // nothing inside ...
                .Part(White, .4).Glow().Oval(4, 18.4, 3.2, 3).Tint(Demon).Oval(4.8, 18.4, 1.9, 1.9) // ... but an eye
                .Grid(5, 19, "K/K")
                .Part(Shadow, .1).Soft().Polygon((0, 25), (-7, 32), (-3, 26)),
            NearItem = () => clay.Part(Purple, .1).Oval(-6.5, 12.5, 4.2, 3.4).Part(Gold).Soft().Oval(-7, 12.5, 1.3, 1.2),
        });
    }
}
