/*
 * Assembles a horned demon on clay.Person, holding a staff made of a spine with a skull on top.
 * FarItem builds the staff from the ground up and closes with the hand, Chest lays ribs over the
 * robe, and Hat adds the hood and horns.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void DemonBonemancer(Clay clay)
    {
        clay.Person(new()
        {
            Skin = Demon, Top = Black, Robe = true, Legs = 5, Torso = 9, Width = 5.4, FarHand = (11, 10), NearHand = (-7, 8),
            FarItem = () =>
            {
                // Nine vertebrae climb in steps of 2.7, from y = 2 to 2 + 8 * 2.7 = 23.6, leaving
                // room for the skull centred at y = 29.
                for (int i = 0; i < 9; i++) clay.Part(Bone, -.1).Soft().Oval(11.5, 2 + i * 2.7, 1.7, 1.5); // spine
                clay.Part(Bone, .1).Oval(12, 29, 4, 3.6).Limb((12, 26, 2), (13.5, 26, 2)); // skull
                clay.Grid(11, 30, "RK.RK/KK.KK/...../.K.K.");
                // Repeats the hand beside FarHand (11, 10) so that it closes around the spine;
                // move the two together.
                clay.Part(Demon).Oval(11.5, 10, 2.1, 2);
            },
            Chest = () => clay.Grid(-4, 14, """
                .444.444.
                ....4....
                444444444
                ....4....
                444444444
                ....4....
                .4444444.
                ....3....
                """, Bone, line: true), // rib cage
            Face = () => clay.Grid(0, 20, "000.000/.YK..YK/......./.KKKKK./..W.W..", Demon),
            Hat = () => clay
                .Part(Black, .1).Soft().Clip(bottom: 20.5).Oval(.6, 18.5, 7.2, 6.6).Clip(right: -2.5).Oval(-.5, 17, 6.4, 6)
                .Part(Bone).Tube((-3, 24, 1.7), (-6, 28, 1.5), (-3, 32, .6))
                .Part(Bone).Tube((5, 24, 1.7), (8, 28, 1.5), (6, 32, .6)),
        });
    }
}
