/*
 * Makes a druid with a deer skull for a head out of clay.Person. Loops compute the leaf cloak and
 * the antlers, while the other pieces sit at literal coordinates. FarItem repeats the hand at
 * (13.2, 11) so that it grips the branch, and that oval has to move along with FarHand.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void BoneDruid(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Bone, Top = Green, Robe = true, Legs = 5, Torso = 9, Width = 5.4, FarHand = (13, 11), NearHand = (-7, 8), Sleeve = Leather,
            FarItem = () => clay
                .Part(Wood).Tube((13.4, 1, 1), (14, 12, 1.1), (13.6, 21, 1.1), (16, 28, .9)).Limb((13.8, 21, .9), (10.6, 26, .7)) // living branch
                .Part(Lime).Oval(17, 29, 2.8, 2, 30).Oval(10, 27.4, 2.2, 1.7, -30).Oval(16.4, 22, 2, 1.4, 20)
                .Part(Bone).Oval(13.2, 11, 2, 1.9),
            Chest = () =>
            {
                // Odd rows shift two units right so that the leaves interlock: row 0 has x = -7,
                // -3, 1, 5 and row 1 has -5, -1, 3, 7. The second argument of Part falls from .12
                // in the bottom row to -.12 in the top one.
                for (int row = 0; row < 4; row++) // a cloak of leaves
                    for (double x = -7 + row % 2 * 2; x <= 7; x += 4) clay.Part(row % 2 == 0 ? Green : Lime, .12 - row * .08).Soft().Oval(x, 2.6 + row * 3, 2.6, 2.4);
                clay.Grid(-5, 11, "4.......4/.4.4.4.4./..4.5.4..", Bone, line: true); // and a necklace of bones
            },
            Hat = () =>
            {
                // Multiplying each x by side mirrors the pair about x = 0, with tips at (-9, 38)
                // and (9, 38). The moss is placed by hand and does not follow.
                foreach (int side in (int[])[-1, 1]) // antlers
                    clay.Part(Wood, .1).Tube((side * 3, 25, 1.6), (side * 8, 29, 1.5), (side * 9, 38, .8))
                        .Limb((side * 8.6, 31, 1.1), (side * 14, 35, .7)).Limb((side * 6, 27, 1), (side * 13, 28, .7));
                clay.Part(Lime, -.15).Soft().Oval(-8, 31, 2.2, 1.6).Oval(8, 33, 1.8, 1.4).Oval(-5, 27, 2, 1.4); // moss
                clay.Part(Bone, .12).Blob((-7, 20), (-6, 26), (0, 28), (7, 26), (10, 21), (15, 17), (15.4, 13.6), (11, 12.4), (4, 14), (-3, 15)); // deer skull
                clay.Part(Black).Flat(-.4).Soft().Oval(4, 21.6, 2.8, 2.6).Grid(4, 23, "GG/GG").Grid(-3, 22, "KK/KK");
                clay.Grid(12, 16, "KK/.K").Grid(5, 15, "1.1.1.1.1/1.1.1.1..", Bone);
            },
        });
    }
}
