/*
 * Describes a soldier in puffed sleeves and a flat-brimmed helmet, holding a halberd taller than
 * himself. The values shape the body through Person, and the lambdas add the weapon, sleeves and
 * trim.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Halberdier(Clay clay)
    {
        // FarItem is written before Back, but that order only assigns lambdas and draws nothing,
        // so rearranging these entries is no way to change what lies in front.
        clay.Person(new()
        {
            Top = Steel, Sleeve = Red, Trousers = Gold, Boots = Leather,
            FarHand = (10, 9), NearHand = (-6, 6), Arms = 2.3,
            FarItem = () =>
            {
                // The shaft runs up to y 40, well into the axe grid that hangs from 44, so no gap
                // opens between wood and blade.
                clay.Part(Wood).Limb((10.5, 1, .8), (10.5, 40, .8));
                clay.Grid(5, 44, """
                    .....44.....
                    .....44.....
                    .....43.....
                    .44..43.....
                    .444.43..4..
                    .4444432444.
                    .444443344..
                    .4444432....
                    .444.32.....
                    .33..32.....
                    """, Steel, line: true); // axe, hook and spike
                // Redraws the fist on the shaft at the height of FarHand (10, 9); move the hand,
                // shaft and grid together.
                clay.Part(Skin).Oval(10.5, 9, 2.1, 2);
            },
            Back = () => clay.Part(Red, -.1).Oval(7, 10.5, 3.2, 3).Tint(Gold).Limb((7, 13, .7), (7, 7, .7)),
            Chest = () => clay.Tint(Gold).Oval(0, 5, 7, .9),
            Head = 7, Face = () => clay.Grid(0, 18, "KK..KK/WK..WK/WK..WK/......./222222./2DDDD2.", Fur),
            Hat = () => clay
                .Part(Steel).Clip(bottom: 20.6).Oval(1, 20, 6.8, 5.6)
                .Part(Steel, .15).Oval(1, 20.8, 11, 1.8), // flat brim
            NearItem = () => clay
                .Part(Red).Join(-5, 10, 2).Oval(-6, 10, 3.4, 3.2) // puffed sleeve
                .Tint(Gold).Limb((-7.5, 13, .7), (-7.5, 7, .7)).Limb((-4.5, 13, .7), (-4.5, 7, .7)),
        });
    }
}
