/*
 * Models a lion facing right, from tail to face. Later shapes cover earlier ones, so the mane goes
 * over the body and the face over the mane. The mane's spokes and the patch that fills its middle
 * share the centre (8, 19) and must move together.
 */
namespace Assets;

using static Material;

public static partial class Monsters
{
    [Fuses]
    public static void Lion(Clay clay)
    {
        clay.Part(Gold, -.1).Tube((-13, 13, 1.2), (-18, 13, 1.1), (-20, 18, 1)); // tail
        clay.Part(Orange).Oval(-20, 20, 2.2, 2.6); // tail tuft
        clay.FarLegs(Gold, x: (-7, 8), top: 8, radius: (2.9, 1.7));
        clay.Part(Gold).Blob((-14, 12), (-10, 16.5), (0, 16), (8, 18), (10, 12), (7, 7), (-1, 7.5), (-11, 7)); // body
        clay.NearLegs(Gold, x: (-10, 5.5), top: 9, radius: (3.5, 1.9));
        for (int i = 0; i < 11; i++)
        {
            // Eleven spokes 33 degrees apart run from 0 to 330, leaving 30 to close the ring.
            // Math.Cos wants radians; with i = 0 the spoke ends at (17.5, 19).
            double a = i * 33 * Math.PI / 180;
            clay.Part(Orange, i % 2 == 0 ? 0 : -.15).Soft().Limb((8, 19, 5), (8 + Math.Cos(a) * 9.5, 19 + Math.Sin(a) * 9.5, 1.6)); // mane
        }
        clay.Patch(Orange, .05).Oval(8, 19, 8, 8); // middle of the mane
        clay.Part(Gold, -.1).Oval(4, 25, 2, 2); // ear
        clay.Part(Gold, .15).Oval(10.5, 19.4, 7.4, 7); // face
        clay.Part(White, -.05).Soft().Oval(9.6, 16, 2.9, 2.5).Oval(14, 16, 2.9, 2.5); // muzzle
        clay.Grid(6, 23, "KK....KK/KW....KW/KK....KK"); // eyes
        clay.Grid(10, 19, "MMMM/.MM."); // nose
        clay.Grid(8, 16, "K..KK..K/.KK..KK."); // mouth
    }
}
