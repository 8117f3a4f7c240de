/*
 * Builds a witch with a long nose and a crooked hat on clay.Person, next to a steaming cauldron.
 * Lambdas hold the hair, robe trim, face, hat and cauldron.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    public static void Hag(Clay clay)
    {
        // The hat band is clipped to y 20.5 to 22.5, a strip two units high just above the brim at
        // y = 20. Move the brim and both limits together.
        clay.Person(new()
        {
            Skin = Olive, Top = Black, Robe = true,
            FarHand = (9, 11), NearHand = (-6, 7), HeadX = 2,
            Back = () => clay.Part(Gray, -.1).Tube((-3, 20, 2.6), (-7, 15, 2.2), (-8, 9, 1.2)), // hair
            Chest = () => clay.Tint(Purple).Oval(0, .5, 9, 1).Grid(-3, 8, "33/33", Purple),
            Face = () => clay
                .Grid(1, 18, "00..00/YK..YK/.K...K", Olive)
                .Part(Olive, .1).Soft().Tube((5, 15.6, 1.5), (9, 15, 1.3), (11.5, 12.8, .7)) // long nose
                .Grid(8, 17, "1", Leather)
                .Grid(2, 13, "KKKKK/.W..."),
            Hat = () => clay
                .Part(Black, .1).Clip(bottom: 20).Tube((2, 20, 5.6), (0, 26, 4), (-5, 29, 2.6), (-4, 34, 1.6), (-10, 35, .7)) // crooked hat
                .Patch(Purple).Clip(bottom: 20.5, top: 22.5).Oval(2, 21, 6, 4)
                .Part(Black, .15).Oval(2, 20, 10, 1.7, -4),
            NearItem = () =>
            {
                // The cauldron group spans about x 7 to 21, on the side of FarHand (9, 11),
                // although it is held in NearItem.
                clay.Part(Lime, .2).Glow().Tube((13, 12, 2), (16, 16, 2.2), (13, 20, 1.8), (16, 24, .7)); // steam
                clay.Part(Iron).Blob((8, 10), (7, 4), (11, .5), (17, .5), (21, 4), (20, 10)); // cauldron
                // The brew is centred at y = 10.2, level with the pot's upper corners at y = 10,
                // so its surface shows at the rim.
                clay.Part(Lime).Soft().Oval(14, 10.2, 6, 1.5);
                clay.Part(Iron, .2).Soft().Limb((7.6, 9, .9), (20.4, 9, .9));
            },
        });
    }
}
